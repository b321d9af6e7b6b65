/*
 * Opens the game's standard notices by three routes. Confirmations and warnings are popups, shown
 * directly or through the popup queue; plain tips go straight to Toast; the notice about the bag
 * goes through the list in TipsUtils.
 */
import { qel } from '../core/qel.ts';
import { TipsUtils } from './TipsUtils.ts';
import { Toast } from './Toast.ts';
import { ViewInfo } from './ViewInfo.ts';

export interface ConfirmOptions {
  desc: string;
  yesCb?: () => void;
  noCb?: () => void;
  btnNoVisible?: boolean;
}

/** Notices that are screens of their own. */
export const TipsHelper = {
  showConfirmView: (opts: ConfirmOptions): void => qel.PopupLemb.showView(ViewInfo.ComfirmView, opts),
  showConfirmViewQueue: (opts: ConfirmOptions): void => qel.PopupQueueLemb.showView(ViewInfo.ComfirmView, opts),
  /** At once, in the middle, past the queue. */
  showTips: (text: string, seconds = 1): void => Toast.show(text, seconds),
  // Unlike showTips, this one waits its turn, and may be dropped when many are waiting.
  showTipsBlueItemIntoBag: (): void => TipsUtils.showTips('物品已放入背包', 1),
  showTipsBlue: (content: string, time = 1): void => qel.PopupLemb.showView(ViewInfo.TipsBlueView, { content, time }),
  showWarnView: (content: string, btnStr: string, cb?: () => void): void =>
    qel.PopupLemb.showView(ViewInfo.WarnView, { content, btnStr, cb }),
};
