/*
 * Lets a finger drag nodes and judges at the release what they were dropped on. Move listeners add
 * each step to the node's position; the end listeners then test its box against the target's and
 * either call back or return the node. The place to return to is read when a helper is called, not
 * at the press, so the node has to stand there already.
 */
import type { Node, TouchEvent } from '#engine';
import { clickSound } from '../audio/clickSound.ts';
import { Log } from '../core/Log.ts';
import { plus } from '../geometry/mathCore.ts';
import { Node2DUtils } from '../nodes/Node2DUtils.ts';
import { isCrossing, LCollisionUtils } from '../physics/LCollisionUtils.ts';
import { TouchUtils } from './TouchUtils.ts';
import type { MaybeNode, TouchCallback } from './touchCore.ts';

const { beginTouch, endTouch, endTouchWithCancel, touchMove } = TouchUtils;

const addDeltaToNode = (node: Node, { touch }: TouchEvent): void => {
  // Adding the step, not taking the finger's place, keeps the node at the distance from the finger
  // at which it was grabbed.
  node.position = plus(node.position, touch.delta);
};

/** Tells at each release, a cancelled touch included, whether the node lies on the target. */
const touchMoveCollision = (node: Node, target: Node, onRelease: (isHit: boolean) => void): void => {
  beginTouch(node, clickSound);
  touchMove(node, event => addDeltaToNode(node, event));
  endTouch(node, () => onRelease(LCollisionUtils.isBoxCollision(node, target)));
  node.on('touch-cancel', () => {
    // Tested before `onRelease`, which may move the node; the sound depends on where it was let
    // go.
    const isHit = LCollisionUtils.isBoxCollision(node, target);
    onRelease(isHit);
    if (isHit) clickSound();
  });
};

const touchMoveCollisionWithOtherConditionIfNotAndResetPosition = (
  node: Node,
  target: Node,
  cond: () => boolean,
  onHit: () => void,
  onMiss?: () => void,
): void => {
  const { position } = node;
  touchMoveCollision(node, target, isHit => {
    // `cond` is asked only on a hit, and a hit that it turns down is handled as a miss.
    if (isHit && cond()) return onHit();
    node.position = position;
    onMiss?.();
  });
};

/** Things that are dragged onto others. */
export const LTouchUtils = {
  beginTouch,
  touchMove,
  endTouch,
  endTouchWithCancel,
  addDeltaToNode,
  touchMoveCollision,
  /** A miss puts the node back to where it stood when this was called. */
  touchMoveCollisionIfNotAndResetPosition: (node: Node, target: Node, onHit: () => void, onMiss?: () => void): void =>
    touchMoveCollisionWithOtherConditionIfNotAndResetPosition(node, target, () => true, onHit, onMiss),
  touchMoveCollisionWithOtherConditionIfNotAndResetPosition,
  /** Follows the finger both ways. */
  touchMoveX(node: MaybeNode, onMove?: TouchCallback, onEnd?: TouchCallback): void {
    if (!node) return Log.error('LTouchUtils touchMoveX node == null');
    touchMove(node, event => {
      addDeltaToNode(node, event);
      onMove?.(event);
    });
    // `onEnd` hears a cancelled touch as well.
    if (onEnd) endTouchWithCancel(node, onEnd);
  },
  /** Held it lies on the drag layer; dropped beside the target it goes back. */
  touchDragItem(
    node: Node,
    target: Node | null,
    dragLayer: Node | null = null,
    onDrop?: (node: Node, target: Node) => void,
  ): void {
    // The position is relative to this parent, so the two are kept together and a failed drop
    // restores both.
    const { parent, position } = node;
    beginTouch(node, () => {
      if (dragLayer) Node2DUtils.changeParentHoldWPos(node, dragLayer);
      Log.pLog('点击了拖拽节点');
      clickSound();
    });
    touchMove(node, event => {
      addDeltaToNode(node, event);
      Log.pLog('正在拖拽节点... 坐标：', node.position);
    });
    endTouchWithCancel(node, () => {
      // Without a target every release goes on to the return below. After a hit the node stays in
      // the drag layer unless `onDrop` moves it.
      if (target && isCrossing(node.worldBoxWithChildren, target.worldBoxWithChildren)) {
        onDrop?.(node, target);
        clickSound();
        return;
      }
      if (dragLayer) node.parent = parent;
      node.position = position;
      Log.pLog('解除了拖拽节点');
    });
  },
};
