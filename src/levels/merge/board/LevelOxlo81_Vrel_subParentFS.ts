/*
 * Ties a board to the player's stored progress and to the controls of the bar. Targets, the
 * numbers a deal draws from and the record of finished numbers come from the two qel managers,
 * while the base class runs the play itself. A new highest number goes through checkUnlockNewGrid,
 * which records it, asks for its reward and announces the change. The two Continue events lead to
 * the next stage or to a replay, and both end in playTargets with a freshly read target list.
 */
import { LabelUtils, qel } from '#framework';
import { AdConst, watchVideo } from '#host';
import { ComposeNumberEvent as Event } from '../ComposeNumberEvent.ts';
import { LVOxlo81_96_curLv_RewardFS } from '../panels/LVOxlo81_96_curLv_RewardFS.ts';
import type { LevelOxlo81_Vrel_GridItem } from '../slots/LevelOxlo81_Vrel_GridItem.ts';
import { prefabs } from './files.ts';
import { type Controls, LevelOxlo81_Vrel_subParent } from './LevelOxlo81_Vrel_subParent.ts';
import { LevelOxlo81_Vrel_TouchMgrFS } from './LevelOxlo81_Vrel_TouchMgrFS.ts';

/** A stage as the town plays it: its numbers are those of the player's progress, targets pay, and the bar has the buttons. */
export class LevelOxlo81_Vrel_subParentFS extends LevelOxlo81_Vrel_subParent {
  /** Whether a waiting slot says which number frees it. */
  protected showsConditions = true;

  get controls(): Controls {
    return this.container.bar!;
  }
  isNeedUsingLevelRecordVideo(): boolean {
    return false;
  }

  initGame(): void {
    super.initGame();
    this.ownButtons.active = false;
    this.eventOn(Event.ContinueComposeNumberGame, () => this.isPlaying && this.requirePlayNextLevel());
    this.eventOn(Event.ContinueComposeNumberReplayGame, () => this.isPlaying && this.requireReplayCurrLevel());
  }
  loadFinish(): void {
    // The base's finish waits for the bar, because the controls getter takes container.bar for
    // granted.
    this.container.whenBarIsUp(() => super.loadFinish());
  }
  protected getStartTargets(): number[] {
    return qel.ComposeNumberSingleton.getNewLvTargetList();
  }
  protected createTouchMgr(): LevelOxlo81_Vrel_TouchMgrFS {
    return new LevelOxlo81_Vrel_TouchMgrFS(this, this.game);
  }
  protected initGameEle(): void {
    const { game, lvStateNodeLayer, lvTargetList } = this;
    super.initGameEle();
    this.eventOn(Event.ComposeNumberOpenSlot, slot => game.grids[slot].lock.open());
    // Must run while goalNode is still the base's label: its parent is only made transparent, and
    // goalNode then moves to the label in the new panel.
    this.goalNode.parent!.opacity = 0;
    const panel = this.instantiate(prefabs.targets, lvStateNodeLayer).getComponent(LVOxlo81_96_curLv_RewardFS)!;
    panel.initCurrLvRewardData(this);
    this.goalNode = panel.KK.labNextTargetNum;
    game.gameM.getLvAreaArr = ({ curMaxLv }, count) => qel.ComposeNumberSingleton.getLvAreaArr(curMaxLv, count);
    if (!this.showsConditions) return;
    // Slots six to nine pair with the first four targets: for 5, 6, 7, 8, 10 the sixth slot says 5
    // and the ninth says 8.
    for (const [i, { KK }] of game.grids.slice(5, 9).entries()) {
      const condition = this.instantiate(prefabs.gridItemCondition, KK.lockBg);
      LabelUtils.setString(condition.find('labConditionDesc')!, `数字${lvTargetList[i]}可解锁`);
    }
  }
  protected startGuide(): void {
    if (!qel.ComposeNumberMgr.getIsNewHand()) return;
    qel.ComposeNumberMgr.setIsNewHand(false);
    super.startGuide();
  }

  /**
   * A number is marked as finished before its reward is requested, so calling this again with the
   * same highest number pays nothing more.
   */
  checkUnlockNewGrid(): void {
    const { curMaxLv } = this.game;
    if (this.gameOver) return;
    super.checkUnlockNewGrid();
    if (qel.ComposeNumberMgr.isFinishedLvNum(curMaxLv)) return;
    qel.ComposeNumberMgr.addFinshedLvNum(curMaxLv);
    qel.ComposeNumberSingleton.getTargetLevelNumReward(this.lvTargetList, curMaxLv);
    this.emit(Event.ComposeNumberUpdataProcessState);
  }
  askForSlot(grid: LevelOxlo81_Vrel_GridItem): void {
    const slot = this.game.grids.indexOf(grid);
    watchVideo(AdConst.Type.ComposeNumberLockTempGrid, () => qel.ComposeNumberMgr.requireOpenSlot(slot));
  }

  /**
   * The stage has to be raised before the replay, which reads the new targets from the progress;
   * the marks of finished numbers are cleared with it.
   */
  requirePlayNextLevel(): void {
    qel.ComposeNumberMgr.requireResetFinshedLvNum();
    qel.ComposeNumberMgr.requireAddSubLevel();
    this.cheer.active = true;
    this.requireReplayCurrLevel();
  }
  requireReplayCurrLevel(): void {
    this.playTargets(this.getStartTargets());
    this.emit(Event.ComposeNumberUpdateLevelState);
  }
}

/** The board that is played; the level's second one is never reached. */
export class LevelOxlo81_98_A extends LevelOxlo81_Vrel_subParentFS {}
export class LevelOxlo81_98_B extends LevelOxlo81_Vrel_subParentFS {
  protected showsConditions = false;
}
