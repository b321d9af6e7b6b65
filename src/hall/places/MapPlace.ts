import type { DoorId } from '#data';
import { type Node, Particles } from '#engine';
import { BasePopup, type GBigNum, LabelUtils, qel, WEvent } from '#framework';

/** Money that waits over a place until it is tapped. */
export interface Bubble {
  /** "Fish" for the button "btnFishSecIncome". */
  of: string;
  pot: () => GBigNum;
  collect: () => void;
  /** What isn't the player's shows nothing. */
  isOwned?: () => boolean;
}

const looks = ['stateOpen', 'stateBuy', 'stateLocked'] as const;

/** A map of the hall: doors that lead into features, and the money that they earned. */
export abstract class MapPlace extends BasePopup {
  #doors = new Map<Node, DoorId>();
  #bubbles: (Bubble & { button: Node; hold: number })[] = [];

  abstract bindDoors(): void;
  abstract bubbles(): Bubble[];

  onStart(): void {
    this.autoSearchNode();
    this.bindDoors();
    const holdTime = qel.PublicMgr.getConfigParam1WithIndex('OSSecSpaceTime', 0, 5);
    for (const bubble of this.bubbles()) {
      const entry = { ...bubble, button: this.getC(`btn${bubble.of}SecIncome`)!, hold: 0 };
      this.#bubbles.push(entry);
      this.onClick(entry.button, () => {
        entry.hold = holdTime;
        entry.button.active = false;
        entry.collect();
      });
    }
    this.refreshBubbles();
    this.schedule(this.refreshBubbles, 1);
    for (const name of [WEvent.ConditionChange, WEvent.BagItemBNChange, 'MainTaskNextTask'] as const)
      this.eventOn(name, this.#showLooks);
    // the contract lies over it until then
    this.eventOn('BuyCompanySignSuc', id => this.scheduleOnce(() => this.#welcome(id), 0.3));
  }

  /** Counts the holds down: after a tap a bubble stays away for so many calls. */
  refreshBubbles(): void {
    for (const bubble of this.#bubbles) {
      const { button, isOwned, of, pot } = bubble;
      bubble.hold--;
      const money = bubble.hold <= 0 && (!isOwned || isOwned()) ? pot() : null;
      button.active = !!money && money.sign() > 0;
      if (button.active) LabelUtils.setString(this.getC(`lab${of}SecIncome`)!, money!.formatString2(1));
    }
  }

  /** A door behind a gate; the gate decides who sees it and who gets in. */
  bindDoor(door: Node, key: DoorId, open: () => void): void {
    qel.FunctionStatusMgr.onClick(this, door, key, open);
    this.#doors.set(door, key);
    this.#showLook(door, key);
  }
  #showLooks(): void {
    for (const [door, key] of this.#doors) this.#showLook(door, key);
  }
  /** The lights go on in what has just become the player's. */
  #welcome(company: number): void {
    this.#showLooks();
    const viewName = qel.BuyCompanyMgr.getSystemNameById(company);
    for (const [door, key] of this.#doors) if (key === viewName) door.find('burst')!.getComponent(Particles)!.restart();
    qel.AudioCtrl.playSound('LevelUp355');
  }
  #showLook(door: Node, key: DoorId): void {
    const look = qel.BuyCompanyMgr.isForSale(key)
      ? 'stateBuy'
      : qel.BuyCompanyMgr.hadBuyCompany(key) || qel.FunctionStatusMgr.isFunctionOpenWithCondition(key)
        ? 'stateOpen'
        : 'stateLocked';
    for (const name of looks) {
      const state = door.child(name);
      if (state) state.active = name === look;
    }
  }
}
