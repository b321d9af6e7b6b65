/*
 * Connects a button to the labels that number the screws, and keeps the choice in the user's
 * stored settings. initialize applies the stored choice first and then asks who is playing; a
 * frame later the button is shown or hidden accordingly. Every change goes through one private
 * setter, which keeps the button's two pictures and the labels in step.
 */
import { Widget } from '#engine';
import { UserUtils } from '#framework';
import { PlatformUtils } from '#host';
import { LevelOxloBase_CommonTemplates_Comp } from '../../base/LevelOxloBase_CommonTemplates_Comp.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { OlderBoard } from './LevelOxlo42_Parent_veRuvArGame001.ts';
import type { LVOxlo42_veRuvAr_NailNumberMgr } from './LVOxlo42_veRuvAr_NailNumberMgr.ts';

const key = 'LVOxlo42_veRuvAr_switchNailNumber_isOpen';

/** Turns the screws' numbers on and off, for the whole device. Only the web page, presenters and testers get it. */
export class LVOxlo42_veRuvAr_switchNailNumber extends LevelOxloBase_CommonTemplates_Comp {
  declare minLevel: OlderBoard;
  declare switchNailNumberMgr: LVOxlo42_veRuvAr_NailNumberMgr;
  IsDaRenWeb = false;
  IsTester = false;

  initialize(board: OlderBoard, labels: LVOxlo42_veRuvAr_NailNumberMgr): void {
    this.minLevel = board;
    this.switchNailNumberMgr = labels;
    this.KK.btn.on('touch-end', () => this.changeShow());
    Object.assign(this.getComponent(Widget)!, { target: board.level.level_mainLayer }).align();
    this.checkOpen();
    this.checkShow();
  }
  checkOpen(): void {
    this.#set(UserUtils.getBool(key, false));
  }
  checkShow(): void {
    const board = this.minLevel;
    board.emit(LOEventName.IsDaRenWeb, answer => (this.IsDaRenWeb = answer));
    board.emit(LOEventName.IsTester, answer => (this.IsTester = answer));
    // The answers come through callbacks, so they are read later and not straight after asking.
    board.scheduleOnce(() => {
      this.node.active = PlatformUtils.isWebMobile() || this.IsDaRenWeb || this.IsTester;
      // A stored "on" must not leave numbers on a board whose button is hidden. The stored choice
      // itself stays, since only changeShow writes it.
      if (!this.node.active) this.hide();
    });
  }

  isShow(): boolean {
    return this.KK.open.active;
  }
  changeShow(): void {
    this.#set(!this.isShow());
    UserUtils.setBool(key, this.isShow());
  }
  show = () => this.#set(true);
  hide = () => this.#set(false);
  #set(isOn: boolean): void {
    this.KK.open.active = isOn;
    this.KK.close.active = !isOn;
    this.switchNailNumberMgr[isOn ? 'show' : 'hide']();
  }
}
