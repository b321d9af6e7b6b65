/*
 * Turns taps on the bar into events for the board, and the board's lock events into the look of
 * the buttons. A deal is paid for here before it is announced, and a shuffle is announced once its
 * video has ended. The bar holds no game state of its own: a button's opacity is its lock.
 */
import type { Node } from '#engine';
import { ComFlyMoney, qel, WEvent } from '#framework';
import { AdConst } from '#host';
import { LevelTopBarBase } from '../../hud/LevelTopBarBase.ts';
import { MiniGameBtnCtrl } from '../../hud/MiniGameBtnCtrl.ts';
import { MiniGameStateCtrl } from '../../hud/MiniGameStateCtrl.ts';
import { ComposeNumberOpacityType, ComposeNumberEvent as Event, opacityOf } from '../ComposeNumberEvent.ts';

/** The buttons of the number-merge game. They follow what the board announces, and never touch it themselves. */
export class LevelTopBarComposeNumber extends LevelTopBarBase {
  declare dd: Nodes<'LevelTopBarComposeNumber'>;

  onStartFinished(): void {
    const { mergeBtn, faPaiBtn, xiPaiBtn, btnMaxCard, rewardStart } = this.dd;
    new MiniGameStateCtrl(this);
    new MiniGameBtnCtrl(this, this.dd);

    this.#bind(mergeBtn, Event.ComposeNumberShowHideMergeBtn, () => this.emit(Event.ClickComposeNumberMergeBtn));
    this.#bind(faPaiBtn, Event.ComposeNumberShowHideFaPaiBtn, () => this.#deal());
    this.#bind(btnMaxCard, Event.ComposeNumberShowHideFaPaiBtn, () =>
      this.emit(Event.ClickComposeNumberFaPaiBtnWithMaxNumber),
    );
    // The shuffle button is hidden rather than dimmed, so it needs no opacity test on a click.
    this.eventOn(Event.ComposeNumberShowHideXiPaiBtn, isOffered => (xiPaiBtn.active = isOffered));
    this.onClick(xiPaiBtn, this.#shuffle);

    const notes = this.getComponent(ComFlyMoney)!;
    this.eventOn(WEvent.ChatRewardItem, () =>
      notes.playFlyMoneyAnim(rewardStart.worldPosition, { totalMoneyNum: 14, radius: 90, maxRadius: 200 }),
    );
    this.scheduleOnce(() => this.emit(Event.ComposeNumberSetStartFaPaiPosNode, faPaiBtn), 0.2);
  }
  /** Dimmed until the board frees it; a dimmed button only clicks. */
  #bind(button: Node, lock: `ClickComposeNumberShowHide${'Merge' | 'FaPai'}Btn`, act: () => void): void {
    button.opacity = ComposeNumberOpacityType.Hide;
    this.eventOn(lock, isLocked => (button.opacity = opacityOf(isLocked)));
    // Opacity is compared exactly: 255 acts, 150 does nothing. A fade on one of these buttons
    // would lock it too.
    this.onClick(button, () => button.opacity === ComposeNumberOpacityType.Show && act());
  }

  /**
   * The price is taken first and the board sends no answer, so the lock on the button must be up
   * to date when this runs.
   */
  #deal(): void {
    const { id, price } = qel.ComposeNumberSingleton.getSubLevelCost();
    if (!qel.ComposeNumberMgr.isEnoughtItemToBuy(id, price)) return this.emit(WEvent.ItemNotEnough);
    qel.ComposeNumberMgr.requireUsedItem(id, price);
    this.emit(Event.ClickComposeNumberFaPaiBtn);
  }
  #shuffle(): void {
    qel.AdLemb.requireShowVideoAd({
      type: AdConst.Type.ComposeNumberMakeCard,
      showTips: false,
      // The bar may be gone when the video ends. A video without reward is passed on too, and the
      // board then refreshes its buttons.
      callback: isRewarded => this.isValid && this.emit(Event.ClickComposeNumberXiPaiBtn, isRewarded),
    });
  }
}
