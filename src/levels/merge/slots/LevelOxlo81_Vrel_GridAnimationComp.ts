import { animate, Component, type EasingName, set, to } from '#engine';
import { type Card, topRunOf } from '../rules/slots.ts';
import type { LevelOxlo81_Vrel_GridItem } from './LevelOxlo81_Vrel_GridItem.ts';
import { cardStep } from './measures.ts';

export interface Timing {
  /** From one card to the next. */
  delayTime: number;
  moveTime: number;
  easing: EasingName;
}

/** For cards that the player moves. */
export const moveToOtherGridTimeConfig: Timing = { delayTime: 0.03, moveTime: 0.15, easing: 'quintOut' };
/** For cards that are dealt or shuffled. */
export const faPai_moveToOtherGridTimeConfig: Timing = { delayTime: 0.04, moveTime: 0.6, easing: 'expoInOut' };
/** For the ten of a merge. */
export const upgridleGridTimeConfig: Timing = { delayTime: 0.05, moveTime: 0.1, easing: 'linear' };

export const secondsOf = ({ delayTime, moveTime }: Timing, count: number): number => (count - 1) * delayTime + moveTime;

/** Cards lie over each other by their place in the stack, and over all stacks when they are lifted or fly. */
const layers = { lifted: 20, flying: 40 };

/** Brings the pictures of a slot's cards to where the rules have put them. */
export class LevelOxlo81_Vrel_GridAnimationComp extends Component {
  declare grid: LevelOxlo81_Vrel_GridItem;

  #placed(cards: readonly Card[]) {
    const { game, slot } = this.grid;
    return cards.map((card, turn) => {
      const index = slot.cards.indexOf(card);
      return { item: game.moveItemOf(card), turn, index, position: this.grid.getPosByIndex(index) };
    });
  }

  paint(): void {
    const { cards } = this.grid.slot;
    for (const { item, index } of this.#placed(cards)) item.paint(item.card.lv !== cards[index + 1]?.lv);
    this.grid.updateSigns();
  }
  /** Lays the whole stack straight. */
  updateMoveItemPos_animation(): void {
    for (const { item, index, position } of this.#placed(this.grid.slot.cards)) item.settle(position, index);
    this.grid.KK.picked.active = false;
    this.paint();
  }
  /** The top run rises and fans out. */
  playSelectGridAnimation(): void {
    this.updateMoveItemPos_animation();
    this.grid.KK.picked.active = true;
    const run = this.#placed(topRunOf(this.grid.slot));
    for (const { item, turn, index, position } of run) {
      const lean = turn - (run.length - 1) / 2;
      item.lift({ x: position.x + lean, y: position.y + 2 * cardStep }, layers.lifted + index, -1.3 * lean);
    }
  }
  lvNotSameAnimation(): void {
    for (const { item, index, position } of this.#placed(topRunOf(this.grid.slot))) item.shake(position, index);
    this.grid.KK.picked.active = false;
    this.grid.holdFor(0.6);
  }

  /** These cards of the slot fly to their places, one after another. */
  moveToOtherGridMoveItemPos_animation(cards: readonly Card[], timing: Timing): void {
    const { delayTime, moveTime, easing } = timing;
    for (const { item, turn, index, position } of this.#placed(cards)) {
      item.paint();
      item.node.zIndex = layers.flying + index;
      item.play(
        turn * delayTime,
        () => timing === moveToOtherGridTimeConfig && item.hop(1.6 * moveTime),
        to(moveTime, { position, angle: 0, scale: 1 }, easing),
        () => this.grid.game.playLanding(),
        // until the hop is over
        0.1,
        set({ zIndex: index }),
      );
    }
  }

  /** The ten of a merge sink into the lowest, and are gone. */
  removeOldFastListNodeAnimation(cards: readonly Card[]): void {
    const { game, node } = this.grid;
    const { delayTime, moveTime } = upgridleGridTimeConfig;
    const items = cards.map(card => game.moveItemOf(card));
    for (const [i, item] of items.entries())
      item.play(i * delayTime, to(moveTime, { position: this.grid.getPosByIndex(0), angle: 0, scale: 1 }));
    animate(node, secondsOf(upgridleGridTimeConfig, cards.length), () => {
      for (const card of cards) game.release(card);
    });
  }
  playGridUpgradleAnim(): void {
    for (const { item, index, position } of this.#placed(this.grid.slot.cards)) {
      Object.assign(item.node, { position, zIndex: index, scale: 0 });
      item.play(to(0.3, { scale: 1 }, 'backOut'));
    }
    this.paint();
  }
}
