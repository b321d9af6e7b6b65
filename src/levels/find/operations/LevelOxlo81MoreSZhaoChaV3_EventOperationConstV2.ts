/*
 * Pairs the name of each kind of drag with the class that does its work, so the manager can make
 * an operation from a kind and later find it on a node by the same class.
 */
import * as drags from './drags.ts';
import type { OperationClass } from './Level_CCC_EventOperationBase.ts';

export const OperationNodeType = {
  drag: 'OperationNodeType.drag',
  drag_tq: 'OperationNodeType.drag_tq',
  drag_tq2: 'OperationNodeType.drag_tq2',
  dragHideSlot: 'OperationNodeType.dragHideSlot',
  dragHideSlot2: 'OperationNodeType.dragHideSlot2',
  drag_hideChild: 'OperationNodeType.drag_hideChild',
} as const;
export type OperationKind = (typeof OperationNodeType)[keyof typeof OperationNodeType];

/**
 * `Record` demands a class for each kind, so a new kind without a row here doesn't compile.
 */
export const EventOperationClassMap: Record<OperationKind, OperationClass> = {
  [OperationNodeType.drag]: drags.Level_CCC_EventOperationBase_drag,
  [OperationNodeType.drag_tq]: drags.Level_CCC_EventOperationBase_tq,
  [OperationNodeType.drag_tq2]: drags.Level_CCC_EventOperationBase_tq2,
  [OperationNodeType.dragHideSlot]: drags.Level_CCC_EventOperationBase_dragHideSlot,
  [OperationNodeType.dragHideSlot2]: drags.Level_CCC_EventOperationBase_dragHideSlot2,
  [OperationNodeType.drag_hideChild]: drags.Level_CCC_EventOperationBase_dragHideChildNode,
};
