/*
 * Wires up the bar once its start is finished. Requests that come from the board as events become
 * videos or a revive panel, and each prop node gets its own button component. Each component is
 * handed this bar, through which it can reach the bar's nodes.
 */
import { ComUtils, qel } from '#framework';
import { AdConst } from '#host';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { MiniPanleConfig } from '../../entry/MiniGameConfig.ts';
import { LevelTopBarBase } from '../../hud/LevelTopBarBase.ts';
import { MiniGameBtnCtrl } from '../../hud/MiniGameBtnCtrl.ts';
import { MiniGameStateCtrl } from '../../hud/MiniGameStateCtrl.ts';
import { NingLuoSiBtnAddHole, NingLuoSiBtnBrokenGlass, NingLuoSiBtnRemoveNail } from './propButtons.ts';

/** Over a screw board: its three props, and the videos that the board asks for. */
export class LevelTopBarSolt extends LevelTopBarBase {
  declare dd: Nodes<'LevelTopBarSolt'>;

  onStartFinished(): void {
    const { btnAddHole, btnBrokenGlass, btnRemoveNail } = this.dd;
    new MiniGameStateCtrl(this);
    new MiniGameBtnCtrl(this, this.dd);
    this.eventOn(LOEventName.LevelUnLockBox, unlock =>
      qel.LevelGameMgr.watchVideo(AdConst.Type.MiniGameSoltUnLockBox, unlock),
    );
    // Both events share one panel, which gets the event's type to tell them apart and the callback
    // to continue with.
    for (const type of [LOEventName.LevelUnLockBoxRevive, LOEventName.LevelClearTopHoleBoxRevive])
      this.eventOn(type, callback => {
        // Once `isDecided` is set the request is dropped: no panel opens and the callback goes
        // nowhere.
        if (!this.isDecided) qel.MiniGameMgr.OpenPanle(MiniPanleConfig.MiniGameRevivePnl, { type, callback });
      });
    ComUtils.touch(btnAddHole, NingLuoSiBtnAddHole).initialize(this);
    ComUtils.touch(btnBrokenGlass, NingLuoSiBtnBrokenGlass).initialize(this);
    ComUtils.touch(btnRemoveNail, NingLuoSiBtnRemoveNail).initialize(this);
  }
}
