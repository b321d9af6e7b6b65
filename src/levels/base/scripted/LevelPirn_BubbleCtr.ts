import type { Node } from '#engine';
import { canvasOf, Log, looseEqual, UserUtils } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';
import { Bubbles } from '../voices/Bubbles.ts';
import { type SayId, usualSeconds } from '../voices/sayRows.ts';
import type { ScriptTools } from './ScriptTools.ts';

export interface BubbleLine {
  key: SayId;
  txt?: string;
  bubbleNode?: Node | null;
  sound?: string;
  /** The clip before plays on. */
  isStop?: boolean;
  /** Seconds, instead of the clip's; and some more on top. */
  time?: number;
  addTime?: number;
  playNum?: number;
}

/** For testers: with "true" under this key lines take no time. */
const hurryKey = 'Pirn对话加速按钮';

/** Lines and clips that a script can wait for. */
export const LevelPirn_BubbleCtr = <B extends Class<ScriptTools>>(Base: B) =>
  class extends Base {
    _BubbleData: BubbleLine[] = [];
    readonly #bubbles = new Bubbles(this.level);
    readonly #backgrounds: number[] = [];

    getAudio(): WriteLevel_Utils_Audio | null {
      return canvasOf()?.getComponent(WriteLevel_Utils_Audio) ?? null;
    }
    initBubbleData(lines: BubbleLine[]): void {
      this._BubbleData = lines;
    }

    /** A line that can't be spoken is logged, and over at once. */
    async palyBubble(wanted: SayId | BubbleLine): Promise<void> {
      const line = typeof wanted === 'object' ? wanted : this._BubbleData.find(({ key }) => looseEqual(key, wanted));
      if (!line) return Log.error('PirnTEXT', wanted, '数据不存在');
      const { bubbleNode, txt = '', sound = '', playNum = 1, addTime = 0 } = line;
      if (!bubbleNode) return Log.error('PirnTEXT', line.key, 'bubbleNode 不存在');
      const clipSeconds = this.getAudio()?.getDurationByName(sound);
      const seconds = UserUtils.getVal(hurryKey) === 'true' ? 0.05 : line.time || clipSeconds || usualSeconds;
      const times = Math.max(1, playNum);
      if (clipSeconds) {
        const play = () => this.playAudio(sound, line.isStop);
        play();
        if (times > 1) this.level.schedule(play, seconds, times - 2);
      }
      await new Promise<void>(over => this.#bubbles.show(bubbleNode, txt, seconds * times + addTime + 0.2, over)).catch(
        error => Log.error('PirnTEXT', error),
      );
    }

    /** It cuts off the clip before, unless that is to be kept. */
    async playAudio(name: string, keep = false): Promise<void> {
      const audio = this.getAudio();
      const clip = audio?.getClipByName(name);
      if (!audio || !clip) return Log.log('PirnTEXT', name, '音效不存在');
      if (!keep) audio.pause_or_stopCurrentAudio(true);
      audio.playAudio(name);
      await this.sleep(clip.seconds + 0.1);
    }
    getDuration(name: string, override = 0): number {
      const seconds = this.getAudio()?.getDurationByName(name);
      return seconds ? override || seconds : 2;
    }

    playBg(name: string, loop = true): number {
      const id = this.getAudio()?.playAudio(name, loop) ?? -1;
      this.#backgrounds.push(id);
      return id;
    }
    /** Without an id, all. */
    stopBg(id?: number): void {
      for (const one of id === undefined ? this.#backgrounds : [id]) this.getAudio()?.stop(one);
    }
  };
