/*
 * Puts a chapter level's win or over text into a label, fades the node in, and hides it about 4 s
 * later. TextManager picks the text by level index; an index that has none leaves the label empty.
 */
import { animate, to } from '#engine';
import { BasePrefaber, LabelUtils, Log } from '#framework';
import type { LevelPlayedResultType } from '../base/Level.ts';
import { TextManager } from '../entry/chapters/TextManager.ts';

/** A chapter level's line for its result, for some seconds. */
export class LevelLoseTipsPrefaber extends BasePrefaber {
  declare dd: Nodes<'LevelLoseTipsPrefaber'>;

  initialize(resultType: LevelPlayedResultType, levelIndex: number): void {
    const { winText, overText } = TextManager.instance;
    if (resultType === 'Playing') Log.log('出错了,这个地方不应该调到');
    else LabelUtils.setString(this.dd.text, (resultType === 'Win' ? winText : overText)(levelIndex) ?? '');
    this.node.opacity = 0;
    animate(this.node, to(0.25, { opacity: 255 }), 3.5, to(0.25, { opacity: 0 }), () => this.hide());
  }
}
