import type { Node, TouchEvent } from '#engine';
import type { AnswerRecord } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import type { LevelQEL30MoreSZhaoChaV3_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_Parent.ts';
import type { LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2 as Manager } from './LevelOxlo81MoreSZhaoChaV3_EventOperationMgrV2.ts';

export type OperatedLevel = LevelQEL30MoreSZhaoChaV3_Parent & {
  /** By answer key, the name that was reported for it. */
  _oxlo_showRightCircle?: { _map: Record<string, string> };
  /** For a level that keeps no answers by scene. */
  createDaAnList?(): AnswerRecord[];
};

/** A value that is no number names what a `TrackSkeleton` shows; "off" is nothing. */
export type SlotRow = [skeleton?: Node | null, slot?: string, value?: number | string];
/** What a slot shows during a drag. The first drag notes what it showed before. */
export type HeldSlot = [slot: string, index: number, before?: number];

type DropFn = (event: TouchEvent, node: Node, data: Hit) => void;
/** By the name of a spot. Of a list, its first drop calls the first, its second the second … */
export type EventFnMap = Record<string, DropFn | DropFn[]>;

/** What a binding tells its operations; each form of binding sets what it needs. */
export interface EventData {
  crashNode?: Node;
  showNodeList?: readonly Node[];
  hideNodeList?: readonly Node[];
  /** Changes after a hit; or, beside a `skeNode`, a list of held slots for each drag until its hit. */
  slotNameArr?: SlotRow[] | HeldSlot[][];
  skeNode?: Node;
  /** What follows the finger. */
  cloneNodeTemp?: Node;
  eventFnMap?: EventFnMap;
  childNode?: Node;
}
export type Hit = EventData & { crashNode: Node };

export type OperationClass<T = Level_CCC_EventOperationBase> = new (
  ...made: ConstructorParameters<typeof Level_CCC_EventOperationBase>
) => T;

/** One small thing that happens when a node is picked up, misses or hits. A node's operations run in turn. */
export class Level_CCC_EventOperationBase {
  readonly level: OperatedLevel;
  readonly tNode: Node;
  /** Names are looked up below it. */
  readonly rootNode: Node | undefined;
  readonly eventOperationMgr: Manager;

  constructor(level: OperatedLevel, tNode: Node, rootNode: Node | undefined, eventOperationMgr: Manager) {
    this.level = level;
    this.tNode = tNode;
    this.rootNode = rootNode;
    this.eventOperationMgr = eventOperationMgr;
  }

  startCb(_event: TouchEvent, _node: Node, _data?: EventData): void {}
  moveCb(_event: TouchEvent, _node: Node, _data?: EventData): void {}
  endCb(_event: TouchEvent, _node: Node, _data?: EventData): void {}
  failCb(_event: TouchEvent, _node: Node, _data?: EventData): void {}
  successCb(_event: TouchEvent, _node: Node, _data: Hit): void {}

  /** Made as a field, it joins the node's list before this one does, and so runs first. */
  protected companion<T extends Level_CCC_EventOperationBase>(Operation: OperationClass<T>): T {
    return this.eventOperationMgr.createEventOperation(Operation, this.tNode)!;
  }
}

/** All below the root that bear one of the names, parents before children. */
export const nodesNamed = (root: Node | undefined, ...names: string[]): Node[] => {
  const found: Node[] = [];
  root?.walk(node => names.includes(node.name) && found.push(node));
  return found;
};

/** What is on both lists ends hidden. */
export const showThenHide = (shown: readonly Node[] = [], hidden: readonly Node[] = []): void => {
  for (const node of shown) node.active = true;
  for (const node of hidden) node.active = false;
};
