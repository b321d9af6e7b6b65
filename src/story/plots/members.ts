import type { Brought, Made } from '#framework';
import { StoryPlotDataMgr } from './StoryPlotDataMgr.ts';

export const members = { StoryPlotDataMgr } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
