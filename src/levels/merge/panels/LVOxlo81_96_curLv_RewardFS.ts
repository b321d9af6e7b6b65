/*
 * Shows how far the player has come in a stage and refreshes when the board announces a new
 * process state. initCurrLvRewardData keeps the target list and gives each card its target before
 * the first, quiet draw; later draws come with cheers. Cells, cards and targets are matched by
 * position alone, so their order must agree.
 */
import { animate, Particles, to } from '#engine';
import { Item2DUtils, LabelUtils, nodeMap, qel } from '#framework';
import { LevelOxloBase_CommonTemplates_Comp } from '../../base/LevelOxloBase_CommonTemplates_Comp.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';
import { ComposeNumberEvent } from '../ComposeNumberEvent.ts';
import { LVOxlo81_96_curLv_jinduItem } from './LVOxlo81_96_curLv_jinduItem.ts';

/** The score, the five targets of the stage, and what the next one pays. */
export class LVOxlo81_96_curLv_RewardFS extends LevelOxloBase_CommonTemplates_Comp {
  declare KK: Nodes<'LVOxlo81_96_curLv_RewardFS'>;
  #targets: readonly number[] = [];

  initCurrLvRewardData(board: Board): void {
    this.#targets = board.lvTargetList;
    for (const [i, card] of this.node.getComponentsInChildren(LVOxlo81_96_curLv_jinduItem).entries())
      card.setLv(board, this.#targets[i]);
    board.eventOn(ComposeNumberEvent.ComposeNumberUpdataProcessState, () => this.updateUi(true));
    this.updateUi(false);
  }

  updateUi(cheers: boolean): void {
    const { ComposeNumberMgr: progress, ComposeNumberSingleton: stage } = qel;
    const { labScore, labNextTargetNum, layout3, layout4, sprItemIcon, labItemReward } = this.KK;
    const next = progress.requireGetNextTargetLvNum(this.#targets);
    LabelUtils.setString(labScore, `${progress.getScore()}`);
    LabelUtils.setString(labNextTargetNum, `${next}`);

    for (const [i, cell] of layout4.children.entries()) {
      const { sprProBar, sprLight, lvCard, lvSprRight, burst } = nodeMap<string>(cell);
      const isDone = progress.isFinishedLvNum(this.#targets[i]);
      // The active flag of lvSprRight doubles as memory: it is still off only on the refresh that
      // first finds the target met, so this test must run before the flag is set below. Without
      // that order the bounce and the burst would never play.
      if (cheers && isDone && !lvSprRight.active) {
        lvSprRight.scale = 2.2;
        animate(lvSprRight, to(0.45, { scale: 1 }, 'bounceOut'));
        burst.getComponent(Particles)!.restart();
      }
      if (sprProBar) sprProBar.active = isDone;
      lvSprRight.active = isDone;
      lvCard.active = !isDone;
      sprLight.active = !isDone;
      sprLight.scale = lvCard.scale = this.#targets[i] === next ? 1 : 0.86;
    }

    const { id, amount } = stage.getItemRewardNum(stage.getTargetLevelNumList(this.#targets, next)!);
    // An amount of zero or less only hides layout3; icon and label are filled in regardless.
    layout3.active = amount.sign() > 0;
    qel.IconMgr.loadItemIcon(sprItemIcon, id);
    LabelUtils.setString(labItemReward, `${Item2DUtils.getName(id)}*${amount.formatString()}`);
  }
}
