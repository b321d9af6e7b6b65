/*
 * Puts the booth's screen together. fload builds the parts, which start listening as they are
 * made, and onDisplay adds TCVItemMgr, which loads the boxes; when these stand, ThrowCircleMgr
 * declares the game ready.
 */
import { BasePopup, qel } from '#framework';
import { TCVBtnBackMgr } from './booth/TCVBtnBackMgr.ts';
import { TCVItemMgr } from './booth/TCVItemMgr.ts';
import { TCVRewardMgr } from './booth/TCVRewardMgr.ts';
import { TCVSkeMgr } from './booth/TCVSkeMgr.ts';
import { TCVStartPnlMgr } from './booth/TCVStartPnlMgr.ts';
import { TCVTipsMgr } from './booth/TCVTipsMgr.ts';
import { ThrowCircleStatic } from './ThrowCircleStatic.ts';
import { TCVArrowMgr } from './throw/TCVArrowMgr.ts';
import { TCVCirCleMgr } from './throw/TCVCirCleMgr.ts';
import { TCVDirectionMgr } from './throw/TCVDirectionMgr.ts';
import { TCVPowerMgr } from './throw/TCVPowerMgr.ts';
import { TCVTouchMgr } from './throw/TCVTouchMgr.ts';

/** They hear an event in this order. */
const parts = {
  TCVTouchMgr,
  TCVCirCleMgr,
  TCVArrowMgr,
  TCVTipsMgr,
  TCVPowerMgr,
  TCVBtnBackMgr,
  TCVStartPnlMgr,
  TCVDirectionMgr,
  TCVRewardMgr,
  TCVSkeMgr,
};

/** The booth with its nine snowmen. Its parts know each other through events only. */
export class ThrowCircleView extends BasePopup {
  declare dd: Nodes<'ThrowCircleView'>;

  /**
   * The parts copy view.dd as they are built, so autoSearchNode has to run first.
   */
  fload(): void {
    this.autoSearchNode();
    for (const [name, Part] of Object.entries(parts)) ThrowCircleStatic[name] = new Part(this);
    this.eventOn('ThrowCircleItemLoadFinish', () => qel.ThrowCircleMgr.requireGameReady());
  }
  /**
   * With nothing to load, TCVItemMgr reports from within its constructor, so the listeners of
   * fload must be in place by then.
   */
  onDisplay(): void {
    ThrowCircleStatic.TCVItemMgr = new TCVItemMgr(this);
  }
}
