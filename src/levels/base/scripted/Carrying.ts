import { copy, type Node, type TouchEvent, to } from '#engine';
import { isCrossing, Log, minus, plus } from '#framework';
import { listen } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';
import { highestZ } from '../../mixins/nodes/highestZ.ts';
import { pickUp, putDown, shakeHead } from '../feel/holding.ts';
import { noteHome, placeAtHome, putHome } from '../home.ts';
import { played } from './LevelPirn_animCtr.ts';
import type { ScriptTools } from './ScriptTools.ts';

type Told = (event: TouchEvent, item: Node) => void;

declare global {
  interface NodeData {
    /** It can be picked up. */
    _isDrag?: boolean;
    /** The copy that keeps its place. */
    newTnode?: Node | null;
    /** No target: for anything, or for things of that name. */
    [passedOver: `${string}_noJudge`]: boolean | undefined;
    /** The drops on it. */
    _collisionLen?: number;
    NoTouchSlide?: boolean;
  }
}

export interface CarryOptions {
  tNode: Node;
  /** Where it can be dropped. Not on one with `data._noJudge`, or with `data['<its name>_noJudge']`. */
  crashNodeArr?: readonly (Node | null)[];
  /** Where it lies while it is carried. */
  tParent?: Node;
  /** A copy keeps its place meanwhile. */
  copyNode?: boolean;
  failBackPos?: boolean;
  /** Home after a miss, it shows nothing more. */
  isCalm?: boolean;
  successBackPos?: boolean;
  successDel?: boolean;
  /** With it a target takes only `collisionLen` drops. */
  iscollisionLen?: boolean;
  collisionLen?: number;
  /** 1: it can be carried once. */
  on?: 0 | 1;
  startCb?: Told;
  moveCb?: Told;
  successCb?: (event: TouchEvent, item: Node, target: Node) => void;
  failCb?: Told;
}

/** Things that are carried onto others. One with `data._isDrag` off stays where it is. */
export const Carrying = <B extends Class<ScriptTools>>(Base: B) =>
  class extends Base {
    /** Nothing can be picked up, and what is held finds no target. */
    NoDrag = false;

    /** It is picked up by the touch. */
    Drag(options: CarryOptions): void {
      this.saveNodeDefaultData(options.tNode);
      const { iscollisionLen, collisionLen = 1 } = options;
      this.#bind(options, false, 0, ({ data }) => {
        if (!iscollisionLen) data._collisionLen = 0;
        return !data._noJudge && (data._collisionLen ?? 0) < collisionLen;
      });
    }
    /** For things in a strip that scrolls sideways: only a finger that goes up or down picks it up. */
    Drag2(options: Omit<CarryOptions, 'iscollisionLen' | 'collisionLen'> & { addY?: number }): void {
      this.#bind(options, true, options.addY ?? 0, () => true);
    }

    #bind(options: CarryOptions, waitsForWay: boolean, addY: number, accepts: (target: Node) => boolean): void {
      const { tNode: item } = options;
      const order = this.renderingLevel();
      let state: 'idle' | 'touched' | 'carried' | 'used' = 'idle';
      const lift = () => {
        state = 'carried';
        this.#lift(options);
      };
      const leave = (event: TouchEvent, targets: Node[]) => {
        if (state === 'touched') state = 'idle';
        if (state !== 'carried') return;
        state = options.on ? 'used' : 'idle';
        if (!item.data._isDrag) return;
        // of several the one that is drawn last
        const rank = ({ name }: Node) => order[name]?.index ?? -1;
        this.#drop(options, event, !waitsForWay, targets.sort((a, b) => rank(a) - rank(b)).at(-1));
      };
      item.data._isDrag = true;
      listen(item, {
        isHeld: true,
        start: event => {
          if (state === 'used' || !item.data._isDrag) return;
          if (this.NoDrag) return Log.log('PirnTEXT', '全部不可移动 ', this.NoDrag);
          state = 'touched';
          this.saveNodeDefaultData(item);
          if (!waitsForWay) lift();
          options.startCb?.(event, item);
          pickUp(item);
        },
        move: event => {
          if (this.NoDrag || !item.data._isDrag) return;
          const { start, current } = event.touch;
          const way = minus(current, start);
          if (state === 'touched' && Math.abs(way.x) > Math.abs(way.y)) state = 'idle';
          if (state === 'touched') lift();
          if (state !== 'carried') return;
          Object.assign(item, { zIndex: highestZ, worldPosition: plus(current, { x: 0, y: addY }) });
          options.moveCb?.(event, item);
        },
        release: () => putDown(item),
        judge: event => leave(event, this.NoDrag ? [] : this.#targetsUnder(options, accepts)),
        missed: event => leave(event, []),
      });
    }

    #lift({ tNode: item, copyNode, tParent }: CarryOptions): void {
      if (copyNode) item.data.newTnode = item.parent!.addChild(copy(item), item.siblingIndex);
      if (!tParent) return;
      this.setParent(item, tParent);
      item.zIndex = highestZ;
    }

    #targetsUnder({ tNode: item, crashNodeArr = [] }: CarryOptions, accepts: (target: Node) => boolean): Node[] {
      return crashNodeArr.filter((target): target is Node => {
        if (!target?.isValid) Log.log('PirnTEXT', '目标节点错误');
        if (!target?.activeInHierarchy || !target.opacity || target.data[`${item.name}_noJudge`]) return false;
        return accepts(target) && isCrossing(target.worldBox, item.worldBox);
      });
    }

    #drop(options: CarryOptions, event: TouchEvent, counts: boolean, target?: Node): void {
      const { tNode: item, failBackPos = true } = options;
      if (!target) {
        if (failBackPos) this.restoreNodeDefaultData(item).then(() => options.isCalm || shakeHead(item, event));
        else if (options.tParent) this.setParent(item, item.data.preParent!);
        return options.failCb?.(event, item);
      }
      if (options.successBackPos) this.restoreNodeDefaultData(item);
      if (options.successDel) for (const node of [item.data.newTnode, item]) node?.destroy();
      if (counts) target.data._collisionLen = (target.data._collisionLen ?? 0) + 1;
      options.successCb?.(event, item, target);
    }

    saveNodeDefaultData = noteHome;
    /** It can't be picked up on its way. */
    async restoreNodeDefaultData(node: Node): Promise<Node> {
      const { data } = node;
      const wasDraggable = data._isDrag;
      data._isDrag = false;
      await played(node, to(0.2, { position: placeAtHome(node) }), () => {
        putHome(node);
        data.newTnode?.destroy();
        data.newTnode = null;
        data._isDrag ||= wasDraggable;
      });
      return node;
    }
  };
