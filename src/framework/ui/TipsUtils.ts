/*
 * Spaces out toasts so that they do not all appear together. Requests go into one list, and a busy
 * flag with a timer lets out one at a time through Toast; the exported functions are short ways to
 * the single controller.
 */
import type { TipId } from '#data';
import { animate, by, clock, type Node } from '#engine';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { tbl } from '../core/tbl.ts';
import { Adapt2DUtils } from './Adapt2DUtils.ts';
import { Toast } from './Toast.ts';

interface Waiting {
  text: string;
  seconds: number;
  shown?: (toast: Node) => void;
}

/** The toasts of the whole game: the newest first, one after another, and of a crowd only the latest. */
export class TipsCtrl extends Singleton {
  #list: Waiting[] = [];
  #isBusy = false;

  showTips(text = '', seconds = 1, shown?: (toast: Node) => void): void {
    this.#list.push({ text, seconds, shown });
    this.#check();
  }
  /** The toast rises by `dy`. */
  showTipsWithAnim(text: string, seconds = 1, moveSeconds = 1, dy = 120): void {
    // The animation starts in the callback because the toast may not exist until its prefab has
    // loaded.
    this.showTips(text, seconds, toast => animate(toast, by(moveSeconds, { y: dy })));
  }
  onAdapterUI(node: Node): void {
    if (!Adapt2DUtils.isIPadScreen()) Adapt2DUtils.adaptNodeUseMaxScaleToFullToScreen(node);
  }

  #check(): void {
    // Gives false while busy and undefined when the list is empty; either way the timer or the
    // next request checks again.
    const next = !this.#isBusy && this.#list.pop();
    if (!next) return;
    this.#isBusy = true;
    // The oldest stand in front. With five waiting, pop leaves four and this drops two, so two
    // remain.
    if (this.#list.length > 2) this.#list.splice(0, 2);
    // The next may start after three quarters of the time: a toast of 2 seconds makes way after
    // 1500 ms and overlaps its successor.
    clock.after(750 * next.seconds, () => {
      this.#isBusy = false;
      this.#check();
    });
    // last: one that fails must not hold up the others
    Toast.show(next.text, next.seconds, undefined, qel.PopupLemb?.getParentLayer('Tips'), undefined, next.shown);
  }
}

export const TipsUtils = {
  showTips: (text: string, seconds = 1): void => TipsCtrl.getInstance().showTips(text, seconds),
  showTipsWithAnim: (text: string, seconds?: number, moveSeconds?: number, dy?: number): void =>
    TipsCtrl.getInstance().showTipsWithAnim(text, seconds, moveSeconds, dy),
  /** A word of the tips table. */
  showTipsFromTipsConfig(key: TipId, seconds = 1): void {
    const row = tbl.TipsTable.findById(key);
    if (row) TipsUtils.showTips(row.word, seconds);
    else Log.error('TipsUtils VO == null,key=', key);
  },
  showTipsByConfigKey: (key: TipId, seconds?: number): void => TipsUtils.showTipsFromTipsConfig(key, seconds),
};
