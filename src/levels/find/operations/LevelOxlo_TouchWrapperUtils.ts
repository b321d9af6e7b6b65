import type { Node, TouchEvent } from '#engine';
import { Touch2DUtils } from '#framework';
import type {
  Drag,
  LevelQEL30ZhaoCha_MapOtherImgMgr_Parent as Verbs,
} from '../../base/verbs/LevelQEL30ZhaoCha_MapOtherImgMgr_Parent.ts';

type CloneHeard<Spot> = (event: TouchEvent, copy: Node, spot: Spot, source: Node) => void;
interface CloneOptions extends Omit<Parameters<Verbs['touchCloneDragArr']>[0], `${string}Cb`> {
  startCb?: CloneHeard<undefined>;
  successCb?: CloneHeard<Node>;
  failCb?: CloneHeard<undefined>;
}
type Provided<Options> = Options & { mapOtherImgMgr: Verbs };
type Phase = 'startCb' | 'successCb' | 'failCb';
type Told = [event: TouchEvent, node: Node, spot?: Node, source?: Node];
/** By name: of the spots for hits, else of the node itself. */
type Callbacks = Record<string, ((...told: Told) => unknown)[]>;

declare global {
  interface NodeData extends Partial<Record<`_touchDragArr3_${Phase}`, Callbacks>> {
    _touchDragArr3?: boolean;
    crashNodeArr?: Node[];
    _crashNodeArr_beiFen?: Node[];
  }
}

/** Once for each key, however many nodes share it: a drop must not count twice. */
const createMapCbByCrashNodeArr2 = <Callback>(
  holder: Record<string, any>,
  field: string,
  key: 'name',
  nodes: readonly Node[],
  callback?: Callback,
): Record<string, Callback[]> => {
  const map: Record<string, Callback[]> = (holder[field] ??= {});
  if (callback) for (const name of new Set(nodes.map(node => node[key]))) (map[name] ??= []).push(callback);
  return map;
};

/** Answers the node's live list of spots. That is its own: the given one may be shared, or a layer's children. */
const file = (options: Drag | CloneOptions): Node[] => {
  const { tNode, crashNodeArr } = options;
  for (const phase of ['startCb', 'successCb', 'failCb'] as const) {
    const nodes = phase === 'successCb' ? crashNodeArr : [tNode];
    createMapCbByCrashNodeArr2(tNode.data, `_touchDragArr3_${phase}`, 'name', nodes, options[phase]);
  }
  const live = (tNode.data.crashNodeArr ??= []);
  live.push(...crashNodeArr);
  return live;
};

const call = (node: Node, phase: Phase, { name }: Node, ...told: Told): void => {
  for (const callback of [...(node.data[`_touchDragArr3_${phase}`]?.[name] ?? [])]) callback(...told);
};

/** Lets one node be bound several times, each time with spots and callbacks of its own. */
export const LevelOxlo_TouchWrapperUtils = {
  createMapCbByCrashNodeArr2,

  touchDragArr3({ mapOtherImgMgr, ...drag }: Provided<Drag>): void {
    const { tNode: node } = drag;
    const crashNodeArr = file(drag);
    if (node.data._touchDragArr3) return;
    node.data._touchDragArr3 = true;
    mapOtherImgMgr.touchDragArr3({
      ...drag,
      crashNodeArr,
      startCb: event => call(node, 'startCb', node, event, node),
      successCb: (event, _, spot) => call(node, 'successCb', spot, event, node, spot),
      failCb: event => call(node, 'failCb', node, event, node),
    });
  },
  /** Each call adds a drag, and so a copy. */
  touchCloneDragArr({ mapOtherImgMgr, ...drag }: Provided<CloneOptions>): void {
    const { tNode: node } = drag;
    mapOtherImgMgr.touchCloneDragArr({
      ...drag,
      crashNodeArr: file(drag),
      startCb: (event, copy) => call(node, 'startCb', node, event, copy, undefined, node),
      successCb: (event, copy, spot) => call(node, 'successCb', spot, event, copy, spot, node),
      failCb: (event, copy) => call(node, 'failCb', node, event, copy, undefined, node),
    });
  },

  /** It can still be dragged, but hits nothing. */
  closeCrashByNode({ data }: Node): void {
    if (data.crashNodeArr) (data._crashNodeArr_beiFen ??= []).push(...data.crashNodeArr.splice(0));
  },
  openCrashByNode({ data }: Node): void {
    if (data._crashNodeArr_beiFen) data.crashNodeArr?.push(...data._crashNodeArr_beiFen.splice(0));
  },
  clearAllTouchByNode: (node: Node): void => Touch2DUtils.removeAllTouch(node),
};
