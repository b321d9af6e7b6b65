import type { Node, TouchEvent } from '#engine';
import type { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent as SceneScript } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type {
  EventData,
  Hit,
  OperatedLevel,
  Level_CCC_EventOperationBase as Operation,
  OperationClass,
} from './Level_CCC_EventOperationBase.ts';
import { EventOperationClassMap, type OperationKind } from './LevelOxlo81MoreSZhaoChaV3_EventOperationConstV2.ts';

type Touched = [event: TouchEvent, node: Node, data?: EventData];
type Dropped = [event: TouchEvent, node: Node, data: Hit];

/** A copy: an operation may bind its node anew, and that binding is for the next touch. */
const operationsOf = (node: Node): Operation[] => [...(node.data._oxlo_eventOperationList ?? [])];

/** Hangs operations on nodes and runs them in the order of their making. */
export class LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2 {
  readonly level: OperatedLevel;
  readonly mapOtherImgMgr: SceneScript;
  rootNode?: Node;

  /** A script puts its story here: before the operations of a hit, and after them. */
  successCbBefore: (...drop: Dropped) => void = () => {};
  successCbAfter: (...drop: Dropped) => void = () => {};
  /** The operations wait for `next`. */
  successCbBefore2: (...drop: [...Dropped, next: () => void]) => void = (_event, _node, _data, next) => next();

  constructor(level: OperatedLevel, script: SceneScript) {
    this.level = level;
    this.mapOtherImgMgr = script;
  }

  /** For the operations that are made from now on. */
  setRootNode(root: Node): void {
    this.rootNode = root;
  }
  getRootNode(): Node | undefined {
    return this.rootNode;
  }

  createEventOperationByType(kind: OperationKind, node: Node): Operation | undefined {
    return this.createEventOperation(EventOperationClassMap[kind], node);
  }
  createEventOperation<T extends Operation>(Class: OperationClass<T> | undefined, node: Node): T | undefined {
    if (!Class) return;
    const operation = new Class(this.level, node, this.rootNode, this);
    node.data._oxlo_eventOperationList = [...operationsOf(node), operation];
    return operation;
  }
  getEventOperationByNode(node: Node, kind: OperationKind): Operation | null {
    return this.getEventOperationByNodeClass(node, EventOperationClassMap[kind]);
  }
  /** The last of just that class. */
  getEventOperationByNodeClass<T extends Operation>(node: Node, Class: OperationClass<T>): T | null {
    return operationsOf(node).findLast((operation): operation is T => operation.constructor === Class) ?? null;
  }

  startCb(...touched: Touched): void {
    this.#tell('startCb', touched);
  }
  moveCb(...touched: Touched): void {
    this.#tell('moveCb', touched);
  }
  endCb(...touched: Touched): void {
    this.#tell('endCb', touched);
  }
  failCb(...touched: Touched): void {
    this.#tell('failCb', touched);
  }
  successCb(...drop: Dropped): void {
    this.successCbBefore(...drop);
    this.#succeed(drop);
    this.successCbAfter(...drop);
  }
  successCb2(...drop: Dropped): void {
    this.successCbBefore2(...drop, () => this.#succeed(drop));
  }

  #tell(hook: 'startCb' | 'moveCb' | 'endCb' | 'failCb', touched: Touched): void {
    for (const operation of operationsOf(touched[1])) operation[hook](...touched);
  }
  #succeed(drop: Dropped): void {
    for (const operation of operationsOf(drop[1])) operation.successCb(...drop);
  }
}
