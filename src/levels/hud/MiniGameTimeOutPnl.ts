/*
 * Offers a video for more time; closing or cancelling fails the level.
 */
import { LabelUtils } from '#framework';
import { AdConst } from '#host';
import { MiniGameConst, type TimeCfg } from '../entry/MiniGameConst.ts';
import { LastChancePanel } from './LastChancePanel.ts';

export class MiniGameTimeOutPnl extends LastChancePanel<Partial<TimeCfg> | undefined> {
  declare dd: Nodes<'MiniGameTimeOutPnl'>;

  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labTime, `${this.args?.video ?? 0}s`);
    // The panel doesn't close itself here: MiniGameTimeCtrl hears AddTime and closes it.
    this.offer(AdConst.Type.OfficeLevelAddTime, () => this.emit(MiniGameConst.Event.AddTime));
    this.onClick(this.dd.btnCancel, this.giveUp);
  }
}
