import { animate, Node, type Point, stopAnimations, type TouchEvent, to } from '#engine';
import { Log, plus, TouchUtils } from '#framework';
import { isSpent } from '../../mixins/gestures/touches.ts';
import { highestZ } from '../../mixins/nodes/highestZ.ts';
import { WriteLevel_Utils_Collider } from '../../mixins/physics/WriteLevel_Utils_Collider.ts';
import { LevelQEL30PoWu_BGViewProp as Prop, propOf } from './LevelQEL30PoWu_BGViewProp.ts';
import type { RoomLevel } from './RoomLevel.ts';

/** Nothing can be touched until a rule has called it. */
type Done = () => void;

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

const wayHome = Symbol();

/** Makes the drag layer, and lets the level's props be lifted, tapped and dropped by their rules. */
export class LevelNeft34PoWuScale_BGViewPropMgr {
  readonly level: RoomLevel;
  #canTouchViewProp = true;

  constructor(level: RoomLevel) {
    this.level = level;
    const layer = Object.assign(new Node('tempLayer'), { scale: level.viewBG.scale, zIndex: highestZ - 100 });
    level.tempLayer = level.mapBg.addChild(layer);
    for (const node of level.getBgViewPropList()) {
      const [prop, rules] = [new Prop(level, node), level.getBGViewPropData(node.name)];
      if (rules) this.#bind(prop, rules);
      else Log.warn('LevelNeft34PoWuScale_BGViewPropMgr has no rules for', node.name);
    }
  }

  getTempLayer(): Node {
    return this.level.tempLayer;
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

  #bind(prop: Prop, rules: readonly PropRule[]): void {
    const { level } = this;
    const { node } = prop;
    let isLifted = false;
    level.clickTarget({
      elementNode: node,
      singlePoint: true,
      limitedRange: 'callback',
      endType: 'callback',
      startCallback: event => (isLifted = this.#lift(prop, event)),
      moveCallback: event => {
        if (!isLifted || !level.canAllTouch()) return level.openIsManualTouchMove();
        if (prop.canMove() && (node.data.canMove || !rules.includes('notMove')))
          node.position = plus(node.position, level.get_delta_refer_parent_transform(node, event));
      },
      endCallback: event => {
        if (isLifted && level.canAllTouch() && (isSpent(event) || !this.#drop(node, rules, event)))
          this.moveTargetToPrePos(node, prop.prePos);
        level.openIsManualTouchMove();
      },
    });
  }

  #lift(prop: Prop, event: TouchEvent): boolean {
    const { level } = this;
    const { node } = prop;
    if (!level.canAllTouch()) return false;
    const isFree = prop.canTouch() && this.#canTouchViewProp;
    if (!isFree) Log.log('LevelNeft34PoWuScale_BGViewPropMgr is locked:', node.name);
    if (!isFree || !level.isTouchNode(event, node)) return false;
    prop.rememberHome();
    node.moveTo(this.getTempLayer());
    node.angle = prop.getAngleInTemp();
    level.closeIsManualTouchMove();
    return true;
  }

  /** Answers whether a rule has taken the thing. */
  #drop(node: Node, rules: readonly PropRule[], event: TouchEvent): boolean {
    const { level } = this;
    const begin = (): Done => {
      level.closeAllTouch();
      return () => {
        level.openAllTouch();
        level.checkResult();
      };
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

  /** A child "checkColliderNode" stands for its parent. */
  isIntersection(node: Node, aim: Node): boolean {
    const [a, b] = [node, aim].map(side => side.child('checkColliderNode') ?? side);
    return WriteLevel_Utils_Collider.isCrashByColliderOrRect(a, b);
  }

  /** The place counts in its home parent. All props are locked on its way. */
  moveTargetToPrePos(node: Node, place?: Point, then?: () => void, seconds = 0.12): void {
    const prop = propOf(node)!;
    if (!prop.preParent) prop.rememberHome();
    const { preParent: home, preSiblingIndex, preZIndex: zIndex, preAngle: angle } = prop;
    const position = place ?? prop.preLPos;
    prop.closeCanTouch();
    this.closeCanTouchViewProp();
    stopAnimations(node, wayHome);
    animate(node, to(seconds, { position: node.parent!.toLocal(home!.toWorld(position)) }), () => {
      Object.assign(node, { position, zIndex, angle });
      home!.addChild(node, preSiblingIndex);
      then?.();
    }).tag = wayHome;
    this.level.scheduleOnce(() => {
      prop.openCanTouch();
      this.openCanTouchViewProp();
    }, seconds - 0.01);
  }
}
