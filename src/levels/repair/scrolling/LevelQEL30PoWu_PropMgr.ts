/*
 * Lets a finger scroll a bar of props or pull a copy of one into the room. The first move of a
 * touch decides which: a pull freezes the bar until release, and the copy then follows the finger.
 * On release the copy is either used up by a matching rule or glides back to its prop and is
 * destroyed.
 */
import { animate, Mask, type Node, stopAnimations, type TouchEvent, to } from '#engine';
import { plus } from '#framework';
import type { Done } from '../room/PropCarrier.ts';
import { follow } from './follow.ts';
import type { LevelQEL30PoWu_Parent } from './LevelQEL30PoWu_Parent.ts';

export interface BarRule {
  aim: Node;
  tiaoJianCb(copy: Node): boolean;
  /** The copy is gone by then, and touches are still open. */
  successCb(done: Done): void;
}

/** The bar of props: a finger that sets out sideways scrolls it, one that sets out upwards pulls a copy out. */
export class LevelQEL30PoWu_PropMgr {
  readonly level: LevelQEL30PoWu_Parent;
  #canMove = true;
  #isFirstMove = true;

  constructor(level: LevelQEL30PoWu_Parent) {
    const { maskProp, propLayer } = level;
    this.level = level;
    maskProp.getComponent(Mask)!.enabled = true;
    follow(level, maskProp, {
      moveCallback: ({ touch }) => {
        const x = propLayer.x + touch.delta.x;
        // A step past either end is dropped whole, not shortened: with a mask of 600 and a layer
        // of 1000, x stays within −400 and 0, and −20 from −390 changes nothing. A layer narrower
        // than the mask does not move.
        if (this.#canMove && x >= maskProp.width - propLayer.width && x <= 0) propLayer.x = x;
      },
    });
    for (const prop of propLayer.children) this.#bind(prop);
  }

  stopMovePropLayer(): void {
    this.#canMove = false;
  }
  startMovePropLayer(): void {
    this.#canMove = true;
  }

  #bind(prop: Node): void {
    // The variable outlives the node it refers to, hence the `isValid` test before each use.
    let copy: Node | undefined;
    follow(this.level, prop, {
      startCallback: () => (this.#isFirstMove = true),
      moveCallback: event => {
        this.judgeCreateOrMove(event, () => {
          this.stopMovePropLayer();
          // one on its way back is caught again
          if (copy?.isValid) stopAnimations(copy);
          else copy = this.createPropTemp(prop);
        });
        if (copy?.isValid) this.movePropTemp(copy, event);
      },
      releaseCallback: () => this.startMovePropLayer(),
      // Without a live copy this answers true, as for a hit, since there is nothing to send back.
      crashResultFun: () => !copy?.isValid || this.#drop(copy, prop),
      crashOtherEndCallback: () => copy?.isValid && this.moveToPropLayer(copy, prop, () => copy!.destroy()),
    });
  }
  #drop(copy: Node, prop: Node): boolean {
    const { level } = this;
    // Strings among the rules are skipped, and the first rule that both agrees and overlaps wins.
    // A prop without data has no rules and goes back.
    const rule = (level.getPropData(prop.name) ?? [])
      .filter(rule => typeof rule !== 'string')
      .find(rule => rule.tiaoJianCb(copy) && level.checkCollider(copy, rule.aim));
    if (!rule) return false;
    copy.destroy();
    rule.successCb(level.ruleDone);
    return true;
  }

  judgeCreateOrMove(event: TouchEvent, pulled: () => void): void {
    if (this.#isFirstMove && this.level.judgeMoveXOrY(event) === 'Y') pulled();
    this.#isFirstMove = false;
  }
  createPropTemp(prop: Node): Node {
    return this.level.createNodeTemp(prop, this.level.propTempLayer, prop);
  }
  movePropTemp(copy: Node, { touch }: TouchEvent): void {
    copy.position = plus(copy.position, touch.delta);
  }
  moveToPropLayer(copy: Node, prop: Node, then: () => void): void {
    stopAnimations(copy);
    // The target is worked out at this moment, so it allows for how far the bar has been scrolled.
    animate(copy, to(0.15, { position: this.level.convertToNodeAR(prop, copy.parent!) }), then);
  }
}
