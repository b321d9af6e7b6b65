/*
 * Runs scripted lines by id and shows texts in bubbles for a time. The text comes from the caller,
 * from the level or from an answer, and each of these ways ends in `_playWenZi`. That hands it to
 * the one `Bubbles` of this object, so lines that overlap in a bubble are counted together.
 */
import type { Node } from '#engine';
import { Bubbles } from './Bubbles.ts';
import { type SayId, type SpeakingLevel, type SpokenAnswer, usualSeconds } from './sayRows.ts';

/** Lines that are scripts, by their ids. */
export type ScriptedLines<Answer = SpokenAnswer> = Record<SayId, ((answer?: Answer) => void) | undefined>;

type Bubble = Node | null | undefined;

/** Shows texts in bubbles. A level with scripted lines extends it and fills `sayArr`. */
export class LevelQEL30MoreSZhaoChaV3_SayParent_Parent<SoundMgr = unknown> {
  readonly level: SpeakingLevel;
  readonly soundMgr: SoundMgr;
  sayArr: ScriptedLines = {};
  readonly #bubbles: Bubbles;

  /** A level makes its sound manager first. */
  constructor(level: SpeakingLevel & { getSoundMgr?(): SoundMgr }) {
    this.level = level;
    // Asked for just once, so a manager made later isn't noticed. A level without `getSoundMgr`
    // leaves this undefined, whatever the type says.
    this.soundMgr = level.getSoundMgr?.() as SoundMgr;
    this.#bubbles = new Bubbles(level);
  }

  addSayArr(lines: ScriptedLines): void {
    // A script under an id that is already there replaces the earlier one.
    Object.assign(this.sayArr, lines);
  }
  callSayFuncByKey(key: SayId): void {
    // A key without a script does nothing.
    this.sayArr[key]?.();
  }
  callSayFunc(answer: SpokenAnswer): void {
    this.sayArr[answer.getSoundID() ?? '']?.(answer);
  }
  callDefaultSayFunc(line: SayId | SpokenAnswer): void {
    if (typeof line === 'object') this.callSayFunc(line);
    else this.callSayFuncByKey(line);
  }

  /** 0 and −1 seconds are the usual time. */
  _playWenZi(bubble: Bubble, text = '', seconds = 0): void {
    // Without a bubble the text is dropped silently. A time left out arrives as 0 and so becomes
    // the usual one, while 2.5 stays 2.5.
    if (bubble) this.#bubbles.show(bubble, text, !seconds || seconds === -1 ? usualSeconds : seconds);
  }

  playWenZi(text: string, seconds?: number): void {
    this._playWenZi(this.level.bubble, text, seconds);
  }
  playWenZi2(text: string, seconds: number | undefined, bubble: Bubble): void {
    this._playWenZi(bubble, text, seconds);
  }
  playWenZiByOtherBubbleText(key: SayId, seconds?: number): void {
    this.playWenZiByOtherBubbleText2(key, seconds, this.level.bubble);
  }
  playWenZiByOtherBubbleText2(key: SayId, seconds: number | undefined, bubble: Bubble): void {
    this._playWenZi(bubble, this.level.getOtherBubbleText?.(key), seconds);
  }
  playWenZiByDaAnScri(answer: SpokenAnswer): void {
    this.playWenZiByDaAnScri2(answer, this.level.bubble);
  }
  playWenZiByDaAnScri2(answer: SpokenAnswer, bubble: Bubble): void {
    this.playWenZiByDaAnScri3(answer, bubble, answer.getSoundTime());
  }
  playWenZiByDaAnScri3(answer: SpokenAnswer, bubble: Bubble, seconds?: number): void {
    this._playWenZi(bubble, answer.getBubbleText(), seconds);
  }
}
