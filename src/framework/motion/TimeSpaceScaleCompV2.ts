/*
 * Pulses as its base class does and fills the bubble's text with a value from `PublicTable`.
 * `init` sets the rest and starts the animation, and `playAnim` then looks the value up and writes
 * it into the label.
 */
import type { TunableId } from '#data';
import { settings } from '#engine';
import { Log } from '../core/Log.ts';
import { tbl } from '../core/tbl.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { TimeSpaceScaleCompWithBubble } from './TimeSpaceScaleComp.ts';

/** Its bubble tells one of the game's tunables. */
export class TimeSpaceScaleCompV2 extends TimeSpaceScaleCompWithBubble {
  static settings = settings('bubbleKeyString', 'bubbleParamIndex', 'bubbleParamId');

  /** The tunable's row, the number of its column and the place in that. */
  bubbleKeyString: TunableId | '' = '';
  bubbleParamIndex = 0;
  bubbleParamId = 0;

  init(timeSpace = 22): void {
    // Set before `playAnim`, which copies the number into the steps it builds.
    this.timeSpace = timeSpace;
    this.playAnim();
  }
  playAnim(): void {
    super.playAnim();
    if (this.isShowBubble && this.bubbleLabStr) this.replayOutAndShowBubbleLabStr();
  }
  replayOutAndShowBubbleLabStr(): void {
    this.say(this.getBubbleValue(), LabelUtils.setString);
  }
  getBubbleValue(): string {
    if (!this.bubbleKeyString) return '';
    const row = tbl.PublicTable.findById(this.bubbleKeyString);
    if (!row) Log.error('TimeSpaceScaleCompV2 config == null,找不到 ', this.bubbleKeyString);
    // Index 2 and id 1 read `param2[1]`. An absent row or column ends as an empty text, and so
    // does a value of 0.
    const column = (row as Record<string, any> | undefined)?.[`param${this.bubbleParamIndex}`];
    return String(column?.[this.bubbleParamId] || '');
  }
}
