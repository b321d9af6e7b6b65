/** The scenes around a chapter's levels. */
export const NodeManager = { StartSceneName: 'BeginScene', LevelSelectSceneName: 'ChapterScene' };
