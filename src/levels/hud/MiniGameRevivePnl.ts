import { LabelUtils } from '#framework';
import { AdConst } from '#host';
import { LastChancePanel } from './LastChancePanel.ts';

const offers: Record<string, string | undefined> = {
  LevelUnLockBoxRevive: '复活并解锁一个盒子',
  LevelClearTopHoleBoxRevive: '复活并清除当前的螺丝',
};

/** Opened with the name of the event by which a screw board asked for it. */
export class MiniGameRevivePnl extends LastChancePanel<{ type: string; callback?: () => void }> {
  declare dd: Nodes<'MiniGameRevivePnl'>;

  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labDesc, offers[this.args.type] ?? '');
    this.offer(AdConst.Type.MiniGameSoltRevive, () => {
      this.args.callback?.();
      this.closeSelf();
    });
  }
}
