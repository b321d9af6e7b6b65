/** The index of a scene within its plot. */
export const SceneID = { S1: 0, S2: 1, S3: 2, S4: 3, S5: 4, S6: 5, S7: 6, S8: 7, S9: 8, S10: 9 } as const;

export const PlotBundleName = { Resources: 'resources' } as const;

const panel = (name: string, componentName: string) => ({
  name,
  bundleName: PlotBundleName.Resources,
  path: `Prefab/${name}`,
  componentName,
});

export const StoryPlotPnlInfo = {
  BlackPagePnl: panel('BlackPagePnl', 'ComAnimBlackFadeInOut'),
  BlackHolePnl: panel('BlackHolePnl', 'ComAnimBlackHole'),
  StoryTipPnl: panel('StoryTipPnl', 'StoryTipPnl'),
};

/** What a line's `soundTime` may say; any other number is no time at all. */
export const SoundTime = { Usual: -1, OfClip: -2 } as const;
