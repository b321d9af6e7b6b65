import type { Made } from '#framework';

export { StoryPlotDataMgr } from './StoryPlotDataMgr.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
