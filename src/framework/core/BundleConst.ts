/** The bundles that levels are made of, and the one that is there from the start. */
export const BundleConst = {
  Name: {
    RESOURCES: 'resources',
    LevelsDataExt: 'LevelsDataExt',
    LevelsExtRes: 'levels_ext_res',
    LevelMixinClass: 'level_mixin_class',
    LevelsSupport: 'levels_support',
    LevelsSupport2: 'levels_support_2',
  },
  State: { UnLoaded: null, Loading: 'Loading', LoadFinish: 'LoadFinish' },
} as const;
