/*
 * Connects the touch rules to the top bar by events in both directions: clicks come in as events,
 * and lock states go out as events instead of being set on nodes. It also replaces the test for a
 * full board, which moves the limit for the deal and the shuffle together.
 */
import { ComposeNumberEvent as Event } from '../ComposeNumberEvent.ts';
import { checkIsWillFullAllGird } from '../rules/slots.ts';
import { LevelOxlo81_Vrel_TouchMgr } from './LevelOxlo81_Vrel_TouchMgr.ts';

/** With the buttons of the top bar. As a deal costs Gold there, none is offered for the last few places. */
export class LevelOxlo81_Vrel_TouchMgrFS extends LevelOxlo81_Vrel_TouchMgr {
  protected bindButtons(): void {
    const { level } = this;
    level.eventOn(Event.ClickComposeNumberMergeBtn, () => this.clickMerge());
    level.eventOn(Event.ClickComposeNumberFaPaiBtn, () => this.clickFaPai());
    level.eventOn(Event.ClickComposeNumberFaPaiBtnWithMaxNumber, () => this.clickFaPai(true));
    level.eventOn(Event.ClickComposeNumberXiPaiBtn, isRewarded => this.clickXiPai(isRewarded));
  }
  protected get isFull(): boolean {
    return checkIsWillFullAllGird(this.game.gameM.gridList);
  }
  /**
   * Mind the senses: true locks the deal and the merge, but offers the shuffle.
   */
  updateFaPaiCanClickState(): void {
    const { level } = this;
    level.emit(Event.ComposeNumberShowHideFaPaiBtn, this.faPaiNotTouch);
    level.emit(Event.ComposeNumberShowHideXiPaiBtn, this.xiPaiBtnShow);
    level.emit(Event.ComposeNumberShowHideMergeBtn, this.mergeBtnNouTouch);
  }
}
