/*
 * Makes the props in a room respond to touch. The base class binds each listed node to its rules
 * and ties a gesture to the finger that took the prop; its subclasses decide how a prop is taken
 * and carried. One moves props within their parents, the other lifts them into a layer above the
 * room and scrolls the room from the level's `update`. While a prop is being carried the room's
 * own scrolling is stopped, and release starts it again.
 */
import { animate, Node, type Point, stopAnimations, type Touch, type TouchEvent, to } from '#engine';
import { Log, plus } from '#framework';
import { noteHome } from '../../base/home.ts';
import { highestZ } from '../../mixins/nodes/highestZ.ts';
import { LevelQEL30PoWu_BGViewProp as Prop, propOf } from '../room/LevelQEL30PoWu_BGViewProp.ts';
import { isDraggable, PropCarrier, wayHome } from '../room/PropCarrier.ts';
import { follow } from './follow.ts';
import type { LevelQEL30PoWu_Parent } from './LevelQEL30PoWu_Parent.ts';

export const TouchPropEventName = { TouchPropChangeSkeSkin: 'TouchPropChangeSkeSkin' } as const;

declare global {
  interface GameEvents {
    TouchPropChangeSkeSkin: [prop: Node, isHeld: boolean];
  }
}

/** The things that stand in the room. A finger on one that doesn't move scrolls the room instead. */
export abstract class SceneProps extends PropCarrier<LevelQEL30PoWu_Parent> {
  constructor(level: LevelQEL30PoWu_Parent) {
    super(level);
    // The level's list and rules have to be filled before this runs, since nodes added later are
    // not bound.
    for (const node of level.getBgViewPropList()) this.#bind(new Prop(level, node));
  }

  /** These answer whether the prop was taken, and whether it has moved. */
  protected abstract take(prop: Prop): boolean;
  protected abstract carry(prop: Prop, event: TouchEvent): boolean;

  #bind(prop: Prop): void {
    const { level } = this;
    const { node } = prop;
    const rules = level.getBGViewPropData(node.name);
    // A node without an entry is reported and left unbound; an empty list of rules still binds it.
    if (!rules) return Log.warn(`${this.constructor.name} >> ${node.name}缺失，请检查_bgViewPropData的值 `);
    // The touch that took the prop, or null if it was refused. The later callbacks compare against
    // it, so a second finger can neither move nor drop the prop.
    let holder: Touch | null = null;
    follow(level, node, {
      startCallback: ({ touch }) => (holder = this.take(prop) ? touch : null),
      moveCallback: event => {
        if (event.touch === holder && isDraggable(node, rules) && this.carry(prop, event))
          level.getBgViewMgr().stopMoveBGView();
      },
      releaseCallback: ({ touch }) =>
        touch === holder && isDraggable(node, rules) && level.getBgViewMgr().startMoveBGView(),
      // For any other finger this answers true, so the prop is not sent home on its account.
      crashResultFun: event => event.touch !== holder || this.drop(node, rules, event),
      crashOtherEndCallback: ({ touch }) => touch === holder && this.moveTargetToPrePos(node, prop.prePos),
    });
  }
}

/** Props are dragged within their parents, and go back to where they stood at first. */
export class LevelQEL30PoWu_BGViewPropMgr extends SceneProps {
  protected take(prop: Prop): boolean {
    // A prop on its way back is locked, so a spot halfway is not noted as its home.
    if (prop.canTouch()) noteHome(prop.node);
    return prop.canTouch();
  }
  protected carry({ node }: Prop, { touch }: TouchEvent): boolean {
    node.position = plus(node.position, touch.delta);
    return true;
  }

  /**
   * An undefined `position` falls back to `startPos`. The prop stays locked for the 0.12 seconds
   * of the journey, and the tag lets a newer journey stop this one without ending other
   * animations.
   */
  moveTargetToPrePos(node: Node, position: Point = node.data.startPos!, then?: () => void): void {
    const prop = propOf(node)!;
    prop.closeCanTouch();
    stopAnimations(node, wayHome);
    animate(node, to(0.12, { position }), () => {
      prop.openCanTouch();
      then?.();
    }).tag = wayHome;
  }
}

/** Props are lifted over the room, scroll it at its edges, and go back to where they were taken. */
export class LevelQEL30PoWu_BGViewPropMgr_V2 extends SceneProps {
  /**
   * Has the room's scale, so that a prop keeps its size when it changes parent.
   */
  readonly tempLayer = Object.assign(new Node('tempLayer'), { scale: this.level.viewBG.scale, zIndex: highestZ - 100 });
  /** Units a second. */
  #speed = 450;
  /** The prop in the hand, and the side to which it moved last. */
  #held: { node: Node; side: number; finger: Touch } | null = null;

  constructor(level: LevelQEL30PoWu_Parent) {
    super(level);
    level.BGLayer.addChild(this.tempLayer);
    // Replaces the level's empty hook, through which `update` passes each frame's time.
    level.updateInBGViewPropMgrV2 = dt => this.updateInBGViewPropMgrV2(dt);
  }

  getTempLayer(): Node {
    return this.tempLayer;
  }
  setMoveSpeed(speed: number): void {
    this.#speed = speed;
  }

  protected take(prop: Prop): boolean {
    const { node } = prop;
    if (!prop.canTouch() || !this.canTouchViewProp()) {
      Log.pLog('LevelQEL30PoWu_BGViewPropMgr_V2 is locked:', node.name);
      return false;
    }
    noteHome(node);
    // `worldPosition` is read while the literal is built, before the parent changes, and written
    // back after it, so the prop does not jump. The order of the keys matters.
    Object.assign(node, { parent: this.tempLayer, worldPosition: node.worldPosition, angle: prop.getAngleInTemp() });
    this.level.emit(TouchPropEventName.TouchPropChangeSkeSkin, node, true);
    return true;
  }
  protected carry(prop: Prop, event: TouchEvent): boolean {
    const { node } = prop;
    if (!prop.canMove()) return false;
    // A purely vertical move gives side 0, which pauses the scrolling at the edge until the finger
    // moves sideways again.
    this.#held = { node, side: Math.sign(event.touch.delta.x), finger: event.touch };
    node.position = plus(node.position, this.level.get_delta_refer_parent_transform(node, event));
    return true;
  }
  moveTargetToPrePos(node: Node, place?: Point, then?: () => void, seconds?: number): void {
    this.level.emit(TouchPropEventName.TouchPropChangeSkeSkin, node, false);
    super.moveTargetToPrePos(node, place, then, seconds);
  }

  updateInBGViewPropMgrV2(dt: number): void {
    // `#held` is not cleared on release; `isDown` is what ends the scrolling.
    if (!this.#held?.side || !this.#held.finger.isDown) return;
    const { node, side } = this.#held;
    const room = this.level.getBgViewMgr();
    const [edge, isAtEnd] =
      side < 0 ? [room.getBorderL(), room.getInBorderL()] : [room.getBorderR(), room.getInBorderR()];
    if (isAtEnd || !this.isIntersection(node, edge)) return;
    // it stays under the finger
    const { worldPosition } = node;
    // Held at the left edge, side is −1, and a frame of 0.02 seconds at speed 450 shifts the room
    // 9 units to the right. The prop's layer is a child of `BGLayer` and shifts along, so its
    // world position is put back afterwards.
    room.moveBGView(-side * dt * this.#speed);
    node.worldPosition = worldPosition;
  }
}
