/*
 * Pairs the woman's bubble texts with her voice clips. Keys such as 1-0 are the soundID values
 * that the level builds from its answers; the other four are lines that belong to no answer. The
 * two helpers return closures, so nothing is shown or heard until the function under a key is
 * called.
 */
import {
  LevelQEL30MoreSZhaoChaV3_SayParent_Parent,
  type ScriptedLines,
} from '../../base/voices/LevelQEL30MoreSZhaoChaV3_SayParent_Parent.ts';
import type { SpokenAnswer } from '../../base/voices/sayRows.ts';
import type { LevelQEL30MoreSZhaoChaV3_SoundMgr_Fenk7040 as Sounds } from './LevelQEL30MoreSZhaoChaV3_SoundMgr_Fenk7040.ts';

export class LevelQEL30MoreSZhaoChaV3_SayParent_Fenk7040 extends LevelQEL30MoreSZhaoChaV3_SayParent_Parent<Sounds> {
  /**
   * These initializers read soundMgr while the object is being constructed, so the level has to
   * create its sounds before it creates this.
   */
  sayArr: ScriptedLines = {
    '1-0': this.#answer(this.soundMgr.playNan1713),
    '1-1': this.#answer(this.soundMgr.playJie1714),
    '1-2': answer => {
      // This clip starts at once, and bubble and voice follow together 4 seconds later.
      this.soundMgr.playBen1726();
      this.level.scheduleOnce(() => this.#answer(this.soundMgr.playBen1715)(answer), 4);
    },
    '1-3': this.#answer(this.soundMgr.playRen1716),
    '1-4': this.#answer(this.soundMgr.playTi1717),
    '1-5': answer => this.level.scheduleOnce(() => this.#answer(this.soundMgr.playMei1718)(answer), 2),
    '1-6': this.#answer(this.soundMgr.playHe1719),
    '1-7': this.#answer(this.soundMgr.playLing1720),
    '1-8': this.#answer(this.soundMgr.playcuo1721),
    '1-20': this.#answer(),
    '1-21': this.#answer(),
    '1-22': this.#answer(),
    KC: this.#other('kc', this.soundMgr.playNan1710, 5),
    paiDu: this.#other('paiDu'),
    qunZi: this.#other('qunZi', this.soundMgr.playDa1723),
    qunZiBad: this.#other('qunZiBad', this.soundMgr.playA1724),
  };

  #answer(voice?: () => void) {
    return (answer?: SpokenAnswer) => {
      this.playWenZiByDaAnScri(answer!);
      voice?.();
    };
  }
  #other(key: string, voice?: () => void, seconds?: number) {
    return () => {
      this.playWenZiByOtherBubbleText(key, seconds);
      voice?.();
    };
  }
}
