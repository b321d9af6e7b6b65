export { StoryPlotDataMgr } from './StoryPlotDataMgr.ts';
