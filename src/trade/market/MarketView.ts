/*
 * Shows the market stalls and lets the player open them and collect what they earned. `onStart`
 * ties each table row to its button and its money pile; after that `MarketGridStateChange` redraws
 * the stalls, and the manager's watcher call redraws the piles about once a second. A tap on a
 * closed stall leads through the unlock panel to `#startUp`, and a tap on a pile to `#collect`.
 * The view holds no income itself, only how long each pile stays hidden.
 */
import type { MarketRow } from '#data';
import { animate, type Node, Particles, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopupView, ComFlyMoney, GBigNum, LabelUtils, nodeMap, qel, ViewInfo } from '#framework';
import type { ComGuideClickExtendPos } from '#story/guide/widgets/ComGuideClick.ts';

const MarketPnlInfo = {
  UnlockGridPnl: { name: 'UnlockGridPnl', bundleName: 'AllView', path: 'MarketRes/Prefab/UnlockGridPnl' },
};

interface Stall {
  row: MarketRow;
  button: Node;
  pile: Node;
  /** Refreshes for which its pile stays away. */
  delay: number;
}

const isOpen = ({ row }: Stall): boolean => qel.MarketMgr.isUnlockGridById(row.id);

/** The factory floor: machines that wait for their batteries, and the money that the running ones turn out. */
export class MarketView extends BasePopupView {
  declare dd: Nodes<'MarketView'>;
  #stalls: Stall[] = [];

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    // Pairs by position: row 0 belongs to `btnGrid1` and to the first child of `gridMoneyLayer`.
    // The scene has to keep the order of the table.
    this.#stalls = qel.MarketMgr.getMarketGridListArr().map((row, i) => ({
      row,
      button: this.getC(`btnGrid${i + 1}`)!,
      pile: dd.gridMoneyLayer.children[i],
      delay: 0,
    }));
    for (const stall of this.#stalls) {
      qel.IconMgr.loadItemIcon(stall.button.find('sprBattery')!, stall.row.unlockList[0]);
      this.onClick(stall.button, () => this.#offer(stall));
      this.onClick(stall.pile, this.#collect);
    }
    this.onClick(dd.btnPrestige, () => qel.PopupLemb.showView(ViewInfo.PrestigeIncomeView, { viewMgr: 'MarketMgr' }));
    this.eventOn('MarketGridStateChange', this.#drawStalls);
    // The same function and target are needed again in `onDestroy`, because removal compares both.
    qel.MarketMgr.registerCalculateSecIncomeList(this.#drawPiles, this);
    this.#drawStalls();
    this.#drawPiles();
    // What follows is for a player without any open stall: the hand points at the first one and
    // the foreman waits.
    if (!qel.MarketMgr.isNoUnLockAnyOne()) return;
    this.#hand.playGuideAnimWithWorldPos(this.#stalls[0].button.child('sprAdd')!.worldPosition);
    this.#foreman.setAnimation('wait', true);
  }
  onDestroy(): void {
    qel.MarketMgr.removeCalculateSecIncomeList(this.#drawPiles, this);
  }
  get #hand(): ComGuideClickExtendPos {
    // Looked up by name, since the type import leaves nothing at run time; the string has to match
    // the registered component.
    return this.dd.guideLayer.getComponent('ComGuideClickExtendPos') as ComGuideClickExtendPos;
  }
  get #foreman(): TrackSkeleton {
    return this.dd.skeForeman.getComponent(TrackSkeleton)!;
  }

  #drawStalls(): void {
    for (const stall of this.#stalls) {
      const { sprIcon, sprFrozen, sprAdd, sprReady } = nodeMap(stall.button);
      sprIcon.active = isOpen(stall);
      sprFrozen.active = sprAdd.active = !isOpen(stall);
      sprReady.active = qel.MarketMgr.isEngouhtResUnlockGrid(stall.row);
    }
    LabelUtils.setString(this.dd.labTopSecIncome, `收益:${qel.MarketMgr.getTotalSecIncomeSec().formatString(1)}/秒`);
  }
  #drawPiles(): void {
    // Counts down on each refresh, also for closed stalls, and may run below zero. With a delay of
    // 5 the next four refreshes leave 4, 3, 2 and 1, and the fifth shows the pile. A stall just
    // opened has no delay, so its pile comes with the next refresh.
    for (const stall of this.#stalls) stall.pile.active = --stall.delay <= 0 && isOpen(stall);
  }

  #offer(stall: Stall): void {
    // An open stall takes no second battery, so its button does nothing more.
    if (isOpen(stall)) return;
    const [itemId, count = 1] = stall.row.unlockList;
    this.showPnl(MarketPnlInfo.UnlockGridPnl, {
      gridId: stall.row.id,
      itemId,
      itemNum: new GBigNum(count),
      unLockFinishedCb: () => this.#startUp(stall.button),
    });
  }
  #startUp(button: Node): void {
    this.#hand.hideGuideAnim();
    animate(button.child('sprIcon')!, to(0.12, { scale: 1.2 }, 'sineOut'), to(0.3, { scale: 1 }, 'backOut'));
    button.child('burst')!.getComponent(Particles)!.restart();
    qel.AudioCtrl.playSound('LevelUp355');
    // Turns him to the side of the machine: x = -200 gives -1. At x = 0 the sign is 0, which would
    // squash him to nothing, hence the 1.
    this.dd.foreman.scaleX = Math.sign(button.x) || 1;
    this.#foreman.interject('cheer');
  }
  /** Any pile brings the whole pot. */
  #collect(): void {
    qel.SecIncomeMgr.requireAcceptTotalSecIncome('MarketView');
    for (const [i, stall] of this.#stalls.filter(({ pile }) => pile.active).entries()) {
      // Set after the payment, because that can refresh the piles at once, and such a refresh
      // would already use up one of the counts.
      stall.delay = qel.PublicMgr.getConfigParam1WithIndex('OSSecSpaceTime', 0, 5);
      stall.pile.active = false;
      // `i` counts the piles that were showing, not the stalls, so exactly one burst isn't silent,
      // even if the first stall is closed.
      const burst = { totalMoneyNum: 5, radius: 40, maxRadius: 70, isSilent: i > 0 };
      this.getComponent(ComFlyMoney)!.playFlyMoneyAnim(stall.pile.worldPosition, burst);
    }
    this.#foreman.interject('cheer');
  }
}
