/*
 * Shows a hint in a popup; missing or empty text is only logged.
 */
import { Log, qel, ViewInfo } from '#framework';

export const showTips = (text?: string): void => {
  if (text) qel.PopupLemb.showView(ViewInfo.StoryTipView, text);
  else Log.warn('这个房间现在没有提示');
};
