/*
 * Turns a scene's declarations into working drags: the manager hangs operations on a node, and the
 * touch callbacks bound here lead back to the manager, which runs them. Plain forms move the node
 * itself through `touchDragArr3`; the others carry a copy that `#copyDrag` prepares. Where
 * `#dispatch` makes the callbacks, one data object serves every drag of a binding, so what an
 * operation notes at the start is still there at the miss or hit.
 */
import type { Node, TouchEvent } from '#engine';
import type { Drag } from '../../base/verbs/LevelQEL30ZhaoCha_MapOtherImgMgr_Parent.ts';
import type { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent as SceneScript } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import { Level_CCC_EventOperationBase_changeSlotIndex, Level_CCC_EventOperationBase_countFnMap } from './companions.ts';
import { Level_CCC_EventOperationBase_dragClone } from './drags.ts';
import type { EventData, EventFnMap, HeldSlot, OperatedLevel, SlotRow } from './Level_CCC_EventOperationBase.ts';
import { LevelOxlo_TouchWrapperUtils as wrapper } from './LevelOxlo_TouchWrapperUtils.ts';
import { type OperationKind, OperationNodeType } from './LevelOxlo81MoreSZhaoChaV3_EventOperationConstV2.ts';
import type { LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2 as Manager } from './LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2.ts';

type Spots = readonly Node[];
type Effects = [spots?: Spots, shown?: readonly Node[], hidden?: readonly Node[], slots?: SlotRow[]];
type DragRow = [node: Node, ...Effects];
type CloneRow = [node: Node, source: Node, ...Effects];

/** Lets a scene's script declare its drags: each form hangs operations on a node and binds its touch. Hidden spots are never hit. */
export class LevelOxlo81MoreSZhaoChaV3_eventBindV2 {
  readonly level: OperatedLevel;
  readonly mapOtherImgMgr: SceneScript;
  readonly eventOperationMgr: Manager;

  constructor(level: OperatedLevel, script: SceneScript, manager: Manager) {
    this.level = level;
    this.mapOtherImgMgr = script;
    this.eventOperationMgr = manager;
  }

  /**
   * Comes before the binds: an operation keeps the root it was made with, and without one its
   * lookups by name find nothing.
   */
  setRootNode(root: Node): void {
    this.eventOperationMgr.setRootNode(root);
  }

  /** After a hit the thing is home again. What was hidden in the frame between doesn't score. */
  touchDragArr3(
    tNode: Node,
    crashNodeArr: Spots,
    startCb?: Drag['startCb'],
    successCb?: Drag['successCb'],
    failCb?: Drag['failCb'],
  ): void {
    const { mapOtherImgMgr } = this;
    wrapper.touchDragArr3({
      ...{ mapOtherImgMgr, tNode, crashNodeArr, startCb, failCb },
      ignoreHideCrashNode: true,
      successCb: (event, node, spot) => {
        mapOtherImgMgr.moveToPreLayer(node);
        if (node.active && spot.active) successCb?.(event, node, spot);
      },
    });
  }
  /**
   * Makes no operations itself. Those on the node are looked up at each touch, so it serves
   * whatever list the node has by then.
   */
  bindDrag(node: Node, spots: Spots, data: EventData = {}): void {
    const { startCb, successCb, failCb } = this.#dispatch(node, data);
    this.touchDragArr3(node, spots, startCb, successCb, failCb);
  }

  bindDrag_tq(node: Node, spots: Spots): void {
    this.eventOperationMgr.createEventOperationByType(OperationNodeType.drag_tq, node);
    this.bindDrag(node, spots);
  }
  bindDrag_tq2(node: Node, spots: Spots, eventFnMap: EventFnMap = {}): void {
    this.#bindCounted(OperationNodeType.drag_tq2, node, spots, eventFnMap);
  }
  bindDrag_hideSkeSlot(node: Node, spots: Spots, eventFnMap: EventFnMap = {}): void {
    this.#bindCounted(OperationNodeType.dragHideSlot, node, spots, eventFnMap);
  }

  /**
   * With two lists in `slotNameArr`, drags use list 0 until the first hit, list 1 until the
   * second, and none after that. The rows are written to: the first drag notes the slot's earlier
   * display in the third place, so two figures can't share them.
   */
  bindDrag_hideSkeSlot2(node: Node, skeNode: Node, source: Node, spots: Spots, slotNameArr: HeldSlot[][]): void {
    this.eventOperationMgr.createEventOperationByType(OperationNodeType.dragHideSlot2, node);
    this.mapOtherImgMgr.touchCloneDragArr(this.#copyDrag(node, source, spots, { skeNode, slotNameArr }));
  }
  bindDrag_hideChildNode(node: Node, source: Node, spots: Spots): void {
    this.eventOperationMgr.createEventOperationByType(OperationNodeType.drag_hideChild, node);
    this.mapOtherImgMgr.touchCloneDragArr(this.#copyDrag(node, source, spots, {}));
  }
  bindDrag_dragClone(rows: readonly CloneRow[], eventFnMap: EventFnMap = {}): void {
    const { eventOperationMgr: manager, mapOtherImgMgr } = this;
    for (const [node, source, spots = [], showNodeList = [], hideNodeList = [], slotNameArr = []] of rows) {
      // The order counts: the function for the drop runs before `dragClone` clears up. If it sets
      // the node's opacity back to 255, thing and copy both stay.
      manager.createEventOperation(Level_CCC_EventOperationBase_countFnMap, node)!.eventFnMap = eventFnMap;
      manager.createEventOperation(Level_CCC_EventOperationBase_dragClone, node);
      manager.createEventOperation(Level_CCC_EventOperationBase_changeSlotIndex, node);
      // The source only holds the place until a drag starts; `#copyDrag` then puts the copy there.
      const data = { showNodeList, hideNodeList, slotNameArr, cloneNodeTemp: source };
      wrapper.touchCloneDragArr({ mapOtherImgMgr, ...this.#copyDrag(node, source, spots, data) });
    }
  }

  bindDrag_drag(rows: readonly DragRow[]): void {
    this.#bindRows(rows, 'successCb');
  }
  /** Its operations wait for the manager's `successCbBefore2`. */
  bindDrag_drag2(rows: readonly DragRow[]): void {
    this.#bindRows(rows, 'successCb2');
  }

  /**
   * Start and miss pass no data, and each hit gets a fresh object, so operations bound this way
   * can't hand notes from one phase to the next through it.
   */
  #bindRows(rows: readonly DragRow[], success: 'successCb' | 'successCb2'): void {
    const { eventOperationMgr: manager } = this;
    for (const [node, spots = [], showNodeList = [], hideNodeList = [], slotNameArr = []] of rows) {
      manager.createEventOperationByType(OperationNodeType.drag, node);
      this.touchDragArr3(
        node,
        spots,
        event => manager.startCb(event, node),
        (event, _, crashNode) => manager[success](event, node, { crashNode, showNodeList, hideNodeList, slotNameArr }),
        event => manager.failCb(event, node),
      );
    }
  }
  #bindCounted(kind: OperationKind, node: Node, spots: Spots, eventFnMap: EventFnMap): void {
    const { eventOperationMgr: manager } = this;
    manager.createEventOperationByType(kind, node);
    // The kind's class must have a `countFnMap` companion, as `tq2` and its subclass
    // `dragHideSlot` do; otherwise this throws. The last one on the node is the one just made, so
    // an earlier binding keeps its own map.
    manager.getEventOperationByNodeClass(node, Level_CCC_EventOperationBase_countFnMap)!.eventFnMap = eventFnMap;
    this.bindDrag(node, spots);
  }
  #dispatch(node: Node, data: EventData) {
    const { eventOperationMgr: manager } = this;
    return {
      startCb: (event: TouchEvent) => manager.startCb(event, node, data),
      // The manager finds operations through the node it is given, so it gets the bound node and
      // not the carried copy.
      successCb: (event: TouchEvent, _carried: Node, crashNode: Node) =>
        manager.successCb(event, node, Object.assign(data, { crashNode })),
      failCb: (event: TouchEvent) => manager.failCb(event, node, data),
    };
  }
  #copyDrag(tNode: Node, cloneNode: Node, crashNodeArr: Spots, data: EventData) {
    const heard = this.#dispatch(tNode, data);
    return {
      ...{ tNode, cloneNode, crashNodeArr, ...heard },
      cloneParent: cloneNode.parent!,
      ignoreHideCrashNode: true,
      stopPropagation: true,
      startCb: (event: TouchEvent, copy: Node) => {
        // Has to come before the operations start: one of them moves this copy to the finger, and
        // `dragClone` takes its name for the answer.
        data.cloneNodeTemp = copy;
        heard.startCb(event);
      },
    };
  }
}
