import type { Component, Node } from '#engine';
import type { Clip } from '#framework';

/** Ids compare loosely: 3 finds "3". */
export type SayId = string | number;

/** One spoken line. */
export interface SayRow {
  id?: SayId | null;
  /** The clip: digits, and then no digit. */
  name?: string;
  bubbleText?: string;
  /** Seconds of the bubble; −1 is the usual time, −2 the clip's length. */
  soundTime?: number;
  delay?: number;
  needShowBubble?: boolean;
  isLoop?: boolean;
  /** It cuts off the line before. */
  isBreak?: boolean;
  bubble?: Node | null;
  /** Is set to `bubble` or the default bubble, if there is one; an override of it moves a line. */
  bubbleNode?: Node | null;
}

export const usualSeconds = 2.2;

/** A thing that was found, as far as it speaks. */
export interface SpokenAnswer {
  getSoundID(): SayId | null | undefined;
  getBubbleText(): string;
  getSoundTime(): number;
}

/** What voices need of their level; its node carries the clips. */
export interface SpeakingLevel extends Component {
  /** For lines that name none. */
  bubble?: Node | null;
  getOtherBubbleText?(key: SayId): string | undefined;
  getMusicSwitch(): boolean;
  playDefaultBG(): void;
  playBGByClip(clip: Clip | null): void;
}
