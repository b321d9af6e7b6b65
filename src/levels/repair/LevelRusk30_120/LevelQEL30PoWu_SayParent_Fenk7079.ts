/*
 * Ties the level's scripted lines to their sounds and bubbles. A win shows its text and plays its
 * clip in one go.
 */
import type { Node } from '#engine';
import {
  LevelQEL30MoreSZhaoChaV3_SayParent_Parent,
  type ScriptedLines,
} from '../../base/voices/LevelQEL30MoreSZhaoChaV3_SayParent_Parent.ts';
import type { LevelQEL30PoWu_AudioMgr_Fenk7079 as Sounds } from './LevelQEL30PoWu_AudioMgr_Fenk7079.ts';

export class LevelQEL30PoWu_SayParent_Fenk7079 extends LevelQEL30MoreSZhaoChaV3_SayParent_Parent<Sounds> {
  sayArr: ScriptedLines = {
    KCB: () => this.soundMgr.playX2560(),
    win: () => {
      this.playWenZiByOtherBubbleText('win', 99);
      this.soundMgr.playG2555();
    },
  };

  playWZOther2 = this.#inBubble('bubbleN2');
  playWZOther3 = this.#inBubble('bubbleN3');
  playWZOther4 = this.#inBubble('bubbleN4');

  /**
   * The bubble is looked up by name at each call, so it need not exist yet when these fields are
   * set.
   */
  #inBubble(name: string) {
    return (key: string, seconds?: number): void =>
      this.playWenZiByOtherBubbleText2(key, seconds, Reflect.get(this.level, name) as Node | undefined);
  }
}
