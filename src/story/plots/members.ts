import type { Brought, Made } from '#framework';

export const members = {
  // stands in until it is written
  StoryPlotDataMgr: { isFinishPlot: (plot: number): boolean => plot === 1 },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
