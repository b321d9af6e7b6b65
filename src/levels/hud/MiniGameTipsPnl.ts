/*
 * Pauses the clock on loading and resumes it on hiding, and in between fills itself with one kind
 * of tip.
 */
import { Sprite } from '#engine';
import { BasePopup, ImageManager, LabelUtils, qel } from '#framework';
import { MiniGameConst } from '../entry/MiniGameConst.ts';
import { noTip } from '../entry/TextData.ts';

const { PauseTime, ResumeTime, LevelDynamicTipsAllTexts } = MiniGameConst.Event;

/** The level's picture tip, else its steps, else its written tip; its clock stands still meanwhile. */
export class MiniGameTipsPnl extends BasePopup {
  declare dd: Nodes<'MiniGameTipsPnl'>;

  fload(): void {
    this.autoSearchNode();
    this.emit(PauseTime);
  }
  onHide(): void {
    this.emit(ResumeTime);
  }

  onDisplay(): void {
    const texts = qel.LevelTipsMgr.getOriginLevelData();
    if (!texts) return this.closeSelf();
    const url = qel.LevelTipsMgr.getTmpTipsImageUrl();
    if (url) return this.#showPicture(url);
    let text: string | undefined;
    // A listener must answer before emit returns, as text is read straight after.
    this.emit(LevelDynamicTipsAllTexts, steps => (text = steps));
    if (!text) {
      this.emit('LevelShowAnswerTips');
      // Searched from the end: a later tip wins over an earlier one unless it is noTip.
      text = texts.tips?.findLast(tip => tip !== noTip);
    }
    this.dd.labDesc.active = !!text;
    LabelUtils.setString(this.dd.labDesc, text ?? '');
  }

  #showPicture(url: string): void {
    const { sprItem, nodeImageLimit: limit } = this.dd;
    ImageManager.instance.setNetWorkTexture2D(url, sprItem.getComponent(Sprite), (_, { width, height }) => {
      if (!sprItem.isValid) return;
      // The smaller ratio fits both sides: 800 × 400 in a limit of 400 × 300 gives min(0.5, 0.75)
      // = 0.5, so 400 × 200.
      sprItem.scale = Math.min(limit.width / width, limit.height / height);
      sprItem.active = true;
    });
  }
}
