/*
 * Shows the level's failDesc and offers a replay, on top of the closing and sharing that
 * ResultPanel sets up in its onStart.
 */
import { LabelUtils, qel } from '#framework';
import { ResultPanel } from './ResultPanel.ts';

export class MiniGameFailPnl extends ResultPanel {
  declare dd: Nodes<'MiniGameFailPnl'>;

  onStart(): void {
    super.onStart();
    LabelUtils.setString(this.dd.labFailDesc, qel.LevelGameMgr.getLevelStateInfo().failDesc);
    this.onClick(this.dd.btnReplace, () => {
      this.dismiss();
      qel.LevelGameMgr.requireReplayGame();
    });
  }
}
