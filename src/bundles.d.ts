declare module 'virtual:bundles' {
  const bundles: import('#engine').Bundles;
  export default bundles;
}
