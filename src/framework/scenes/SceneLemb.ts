import { scenes } from '#engine';

const outside = ['', 'StartScene', 'Main2Scene', 'ChapterScene'];

export const SceneLemb = {
  /** Every scene but the hall counts, story scenes too. */
  isSceneInLevel: (): boolean => !outside.includes(scenes.current),
};
