/*
 * Sets up the level: the wording becomes tips, answers and spoken lines, and the script class runs
 * the play.
 */
import { Office } from '../../base/picture/Office.ts';
import { tipsByKey } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk329 as Script } from './LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk329.ts';
import { places } from './places.ts';
import { lines, noises, tips } from './words.ts';

/** Office 3: eight doors, opened in turn, drain the quicksand that a tourist is stuck in. */
export class LevelVosk1_192 extends Office('LevelVosk1_192', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  createTips = () => tipsByKey(tips);
  /**
   * Answer keys are one below the tips' keys: tip 6 gives answer 5. There is no tip 5, so answer 4
   * does not exist.
   */
  answers = Object.fromEntries(Object.keys(tips).map(tipsKey => [+tipsKey - 1, { tipsKey }]));
  /**
   * Noises go in beside the spoken lines, but without a bubble.
   */
  createSayCfg = () => ({
    defaultBubbleNode: this.bubbleMan,
    sayCfg: [
      ...this.voiced(lines, ({ id }) => (id === 'end' ? this.bubbleN2 : this.bubbleN1)),
      ...Object.entries(noises).map(([id, name]) => ({ id, name, isBreak: false, needShowBubble: false })),
    ],
  });
  createMapOtherImg = () => new Script(this);
}
