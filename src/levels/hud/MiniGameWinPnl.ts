/*
 * Shows the win text and the reward, then leads to the next level or, when there is none, out of
 * the game.
 */
import { LabelUtils, qel } from '#framework';
import { ResultPanel } from './ResultPanel.ts';

/** Pays as it opens, whichever button follows. */
export class MiniGameWinPnl extends ResultPanel {
  declare dd: Nodes<'MiniGameWinPnl'>;

  onStart(): void {
    super.onStart();
    const { labWinDesc, labPrestigeNum, btnNext, pnlMain } = this.dd;
    const level = qel.LevelGameMgr.getLevelName();
    const { winDesc } = qel.LevelGameMgr.getLevelStateInfo();
    LabelUtils.setString(labWinDesc, winDesc);
    // Hidden when winDesc is empty, though the reward is taken all the same.
    labPrestigeNum.active = !!winDesc;
    qel.LevelStateMgr.acceptReward(level, ({ prestigeNum }) => LabelUtils.setString(labPrestigeNum, `+${prestigeNum}`));
    this.onClick(btnNext, () => {
      // Hidden while the next level is on its way; LevelIsLate brings it back.
      pnlMain.active = false;
      qel.LevelStateMgr.nextGame(level, hasNext => hasNext || this.leave());
    });
    // he may ask again, or go home
    this.eventOn('LevelIsLate', () => {
      qel.MiniGameMgr.stopOpening();
      pnlMain.active = true;
    });
  }
}
