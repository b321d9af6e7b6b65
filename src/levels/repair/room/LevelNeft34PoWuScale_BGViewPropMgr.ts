/*
 * Turns the room's listed nodes into props and ties each to the finger. A touch lifts the prop
 * from its home to the drag layer, moves shift it there, and letting go hands it to its rules. If
 * no rule takes it, it flies home. Whether the lift succeeded is remembered for each prop, and the
 * later callbacks depend on it.
 */
import { Node, type TouchEvent } from '#engine';
import { Log, plus } from '#framework';
import { noteHome } from '../../base/home.ts';
import { highestZ } from '../../mixins/nodes/highestZ.ts';
import { WriteLevel_Utils_Collider } from '../../mixins/physics/WriteLevel_Utils_Collider.ts';
import { LevelQEL30PoWu_BGViewProp as Prop } from './LevelQEL30PoWu_BGViewProp.ts';
import { isDraggable, PropCarrier, type PropRule } from './PropCarrier.ts';
import type { RoomLevel } from './RoomLevel.ts';

/** Makes the drag layer, and lets the level's props be lifted, tapped and dropped by their rules. */
export class LevelNeft34PoWuScale_BGViewPropMgr extends PropCarrier<RoomLevel> {
  constructor(level: RoomLevel) {
    super(level);
    // The layer shares the room's scale, so that a prop keeps its size when it changes parent.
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

  #bind(prop: Prop, rules: readonly PropRule[]): void {
    const { level } = this;
    const { node } = prop;
    let isLifted = false;
    level.traceFinger({
      elementNode: node,
      endType: 'crashCallbackNotClickAndBack',
      startCallback: event => (isLifted = this.#lift(prop, event)),
      moveCallback: event => {
        // A touch that lifted nothing, or one overtaken by a general lock, gives manual movement
        // back instead of moving the prop.
        if (!isLifted || !level.canAllTouch()) return level.openIsManualTouchMove();
        if (prop.canMove() && isDraggable(node, rules))
          node.position = plus(node.position, level.get_delta_refer_parent_transform(node, event));
      },
      releaseCallback: () => level.openIsManualTouchMove(),
      // Without a lift, or with touches closed, this answers true like a drop that was taken, and
      // no rule is tried.
      crashResultFun: event => !isLifted || !level.canAllTouch() || this.drop(node, rules, event),
      crashOtherEndCallback: () => isLifted && this.moveTargetToPrePos(node, prop.prePos),
    });
  }

  #lift(prop: Prop, event: TouchEvent): boolean {
    const { level } = this;
    const { node } = prop;
    if (!level.canAllTouch()) return false;
    // Two locks count: the prop's own, and the shared one that stays closed while another prop
    // flies home.
    const isFree = prop.canTouch() && this.canTouchViewProp();
    if (!isFree) Log.log('LevelNeft34PoWuScale_BGViewPropMgr is locked:', node.name);
    if (!isFree || !level.isTouchNode(event, node)) return false;
    // Home has to be noted before the move, while the node still hangs on its old parent.
    noteHome(node);
    node.moveTo(this.getTempLayer());
    node.angle = prop.getAngleInTemp();
    // Stays closed while the prop is held; the release opens it again.
    level.closeIsManualTouchMove();
    return true;
  }

  /** A child "checkColliderNode" stands for its parent. */
  isIntersection(node: Node, aim: Node): boolean {
    const [a, b] = [node, aim].map(side => side.child('checkColliderNode') ?? side);
    return WriteLevel_Utils_Collider.isCrashByColliderOrRect(a, b);
  }
}
