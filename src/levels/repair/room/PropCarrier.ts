import { animate, type Node, type Point, stopAnimations, type TouchEvent, to } from '#engine';
import { isCrossing, TouchUtils } from '#framework';
import { noteHome, placeAtHome, putHome } from '../../base/home.ts';
import { propOf } from './LevelQEL30PoWu_BGViewProp.ts';
import type { PropLevel } from './WithProps.ts';

/** Nothing can be touched until a rule has called it. */
export type Done = () => void;

export type PropRule =
  /** It follows the finger only while its node has `data.canMove`. */
  | 'notMove'
  | { clickCb(done: Done, event: TouchEvent): void }
  | {
      /** Of several the first that is touched counts. */
      aim: Node | readonly Node[];
      tiaoJianCb(): boolean;
      /** The thing still lies on the drag layer. */
      successCb(done: Done, event: TouchEvent, aim: Node): void;
    };

export const wayHome = Symbol();

export const isDraggable = (node: Node, rules: readonly PropRule[]): boolean =>
  node.data.canMove || !rules.includes('notMove');

/** Judges a prop where the finger leaves it, and brings it home. */
export class PropCarrier<Level extends PropLevel> {
  readonly level: Level;
  #canTouchViewProp = true;

  constructor(level: Level) {
    this.level = level;
  }

  canTouchViewProp(): boolean {
    return this.#canTouchViewProp;
  }
  openCanTouchViewProp(): void {
    this.#canTouchViewProp = true;
  }
  closeCanTouchViewProp(): void {
    this.#canTouchViewProp = false;
  }

  /** Answers whether a rule has taken the thing. */
  protected drop(node: Node, rules: readonly PropRule[], event: TouchEvent): boolean {
    const { level } = this;
    const begin = (): Done => {
      level.closeAllTouch();
      return level.ruleDone;
    };
    return rules.some(rule => {
      if (typeof rule === 'string') return false;
      if ('clickCb' in rule) {
        if (TouchUtils.isClick(event)) rule.clickCb(begin(), event);
        return false;
      }
      const hit = rule.tiaoJianCb() && [rule.aim].flat().find(aim => aim && this.isIntersection(node, aim));
      if (hit) rule.successCb(begin(), event, hit);
      return hit;
    });
  }

  isIntersection(node: Node, aim: Node): boolean {
    return isCrossing(node.worldBox, aim.worldBox);
  }

  /** The place counts in its home parent. All props are locked on its way. */
  moveTargetToPrePos(node: Node, place?: Point, then?: () => void, seconds = 0.12): void {
    const prop = propOf(node)!;
    if (!node.data.preParent) noteHome(node);
    prop.closeCanTouch();
    this.closeCanTouchViewProp();
    stopAnimations(node, wayHome);
    animate(node, to(seconds, { position: placeAtHome(node, place) }), () => {
      putHome(node, place);
      then?.();
    }).tag = wayHome;
    this.level.scheduleOnce(() => {
      prop.openCanTouch();
      this.openCanTouchViewProp();
    }, seconds - 0.01);
  }
}
