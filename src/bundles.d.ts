/**
 * Types the virtual bundle modules; inline `import()` keeps the declarations ambient, not
 * augmentations.
 */
declare module 'virtual:bundle/*' {
  const manifest: import('#engine').Manifest;
  export default manifest;
}
declare module 'virtual:bundles' {
  const bundles: import('#engine').Bundles;
  export default bundles;
}
declare module 'pixi.js/unsafe-eval';
