/*
 * Builds the level from one table, whose rows give an answer's key, the number of maids it is
 * worth and the node that flies when it is found. Answers and animation data both come from these
 * rows, so a new find needs a single entry. The script class handles the play itself.
 */
import { Office } from '../../base/picture/Office.ts';
import type { PictureEntry } from '../../mixins/nodes/PictureSetters.ts';
import { shortAndLong } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forScroll } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forScroll.ts';
import {
  letterSeconds,
  LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Orlik41 as Script,
} from './LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Orlik41.ts';
import { places } from './places.ts';
import { knock, lines, tips } from './words.ts';

// biome-ignore format: many on a line
const finds = [
  [0, 2, 'girl_2'], [2, 10, 'girl_4'], [3, 5, 'girl_7'], [4, 1, 'xin_2'], [6, 1, 'girl_11'],
  [7, 100, 'girl_9'], [8, 1, 'girl_14'], [9, 1, 'girl_13'], [10, 1, 'girl_8'], [11, 1, 'girl_6'],
] as const satisfies [key: number, maids: number, flies: string][];

/** Office 17: on a stage, a steward and a matron seek 123 maids who hide from the roll call. */
export class LevelVosk1_67 extends Office('LevelVosk1_67', LevelVosk1MoreSZhaoChaV3_Parent_forScroll, places) {
  static textData = { tips: shortAndLong(tips) };

  answers = Object.fromEntries(
    finds.map(([key, price]) => [key, { price, iconName: `dn1_${key}`, frameName: `×${price}`, soundID: `1-${key}` }]),
  );
  createAnimData = () => [
    Object.fromEntries(finds.map(([key, , flies]) => [key, { nodeOrSpr: this[flies], bigScale: 1 }])),
  ];
  createSayCfg = () => ({
    defaultBubbleNode: this.bubbleMan,
    sayCfg: [...this.voiced(lines), { id: 'knock', name: knock, isBreak: false, needShowBubble: false }],
  });
  createMapOtherImg = () => new Script(this);
  addEditorImage = (): PictureEntry[] => ['book_1', 'book_2'].map(book => ['book', book]);

  /**
   * Answer 4 speaks after the letter's close-up has gone; the other answers get no added delay.
   */
  showSayFun(scene: number, key: string): void {
    this.scheduleOnce(() => super.showSayFun(scene, key), key === '4' ? letterSeconds : 0);
  }
}
