/*
 * Puts the level together: the places, answers, tips and voiced lines go to the base class, and
 * `Script` gets the level itself to run what happens in the scenes.
 */
import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Orlik110 as Script } from './LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Orlik110.ts';
import { places } from './places.ts';
import { lines, misdirect, tips } from './words.ts';

// biome-ignore format: a chapter a line
const spots = [
  'manBox',
  '3524_boy_skeBox', '3524_boy_skeBox2', '3524_boy_skeBox_left_1_4',
  '3521_woman_skeBox2', '3521_woman_skeBox3', '3521_woman_skeBox4', '3521_woman_skeBox5', '3521_woman_skeBox_right_1',
  'level110_background_811', '3521_woman_ske11', 'level110_desk_511', 'level110_chair_411', 'level110_cabinet_11',
];

/** Office 20: twins grow up apart, one with money and one with a broom, until their father brings them together. */
export class LevelOxlo81_133 extends Office('LevelOxlo81_133', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  createTips = () => tipsAndHints(tips, [misdirect]);
  /**
   * The order of `spots` must follow that of `tips`: `manBox` has key 0 and tip `1`, and the
   * broom's spot has key 4 and tip `5`.
   */
  answers = spots.map((nodeName, key) => ({ nodeName, soundID: '-1', tipsKey: `${key + 1}` }));
  /**
   * `line.bubble` is the name of a node on the level, so a line appears in its speaker's own
   * bubble.
   */
  createSayCfg = () => ({ defaultBubbleNode: this.bubble, sayCfg: this.voiced(lines, line => this[line.bubble]) });
  createMapOtherImg = () => new Script(this);
}
