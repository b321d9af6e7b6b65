declare module 'virtual:bundles' {
  const bundles: import('./engine/manifest.ts').Bundles;
  export default bundles;
}
