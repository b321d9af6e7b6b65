import { copy, type Node, type TouchEvent } from '#engine';
import { isCrossing, Log } from '#framework';
import { listen } from '../../mixins/gestures/touches.ts';
import { WriteLevel_Utils_Collider } from '../../mixins/physics/WriteLevel_Utils_Collider.ts';
import { pickUp, putDown, shakeHead, showWayBack } from '../feel/holding.ts';
import type { PictureLevel } from '../picture/PictureLevel.ts';
import { MoveVerbs } from './MoveVerbs.ts';
import { type Fired, who } from './Targets.ts';

const { isCrashByColliderOrRect } = WriteLevel_Utils_Collider;

type Hit = (event: TouchEvent, node: Node, target: Node) => unknown;

export interface Drag {
  tNode: Node;
  /** The first that is touched is hit. */
  crashNodeArr: readonly Node[];
  /** Otherwise hidden targets count too. */
  ignoreHideCrashNode?: boolean;
  /** Its box is tested instead of the thing's own. */
  tBoxNode?: Node;
  stopPropagation?: boolean;
  startCb?: Fired;
  successCb?: Hit;
  failCb?: Fired;
}

interface CloneDrag extends Omit<Drag, 'tBoxNode'> {
  cloneNode: Node;
  cloneParent?: Node;
  /** Otherwise the copy begins at the source's place. */
  cloneNodePosEqualsTouchPos?: boolean;
}

type OntoOne<Options> = Omit<Options, 'crashNodeArr' | 'successCb'> & { crashNode: Node; successCb?: Fired };

const hitOf = (
  { crashNodeArr, ignoreHideCrashNode, tNode, tBoxNode = tNode }: Drag,
  thing = tBoxNode,
  meets = (a: Node, b: Node) => isCrossing(a.worldBox, b.worldBox),
) => crashNodeArr.find(target => target.isValid && (target.active || !ignoreHideCrashNode) && meets(thing, target));

/**
 * The base of every scene's script: one verb binds one node to one gesture. Here stand those that end in a drop. Every
 * release is one, and a thing that has scored can score again, unless the script takes it or its target out of play.
 */
export class LevelQEL30ZhaoCha_MapOtherImgMgr_Parent<
  Level extends PictureLevel = PictureLevel,
> extends MoveVerbs<Level> {
  /** Those whose hit the script has yet to hear of: until then they can't hit again. */
  readonly #scoring = new Set<Node>();

  /** Within its own parent; after a miss it slides back to where it stood at first. */
  touchDragArr2(drag: Drag): void {
    const { tNode: node, stopPropagation, startCb, failCb } = drag;
    this.pushAndInitTNode(node);
    this.level.clickTarget({
      elementNode: node,
      stopPropagation,
      parentTransform: true,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      startCallback: event => {
        startCb?.(event, node);
        pickUp(node);
      },
      releaseCallback: () => putDown(node),
      homeCallback: event => shakeHead(node, event),
      moveCallback: () => this.level.closeIsManualTouchMove(),
      crashResultFun: event => this.#score(drag, event, node, hitOf(drag)),
      crashOtherEndCallback: event => {
        failCb?.(event, node);
        this.level.openIsManualTouchMove();
      },
    });
  }
  touchDrag(tNode: Node, crashNode: Node, successCb: Fired, tBoxNode?: Node): void {
    this.touchDrag2({ tNode, crashNode, successCb, tBoxNode });
  }
  touchDrag2(drag: OntoOne<Drag>): void {
    this.touchDragArr2({ ...drag, crashNodeArr: [drag.crashNode] });
  }
  touchDragArr(tNode: Node, crashNodeArr: readonly Node[], successCb: Hit, tBoxNode?: Node): void {
    this.touchDragArr2({ tNode, crashNodeArr, successCb, tBoxNode });
  }

  /** Over everything, on the drag layer. After a hit it stays there: `moveToPreLayer` sends it home. */
  touchDragArr3(drag: Drag): void {
    this.touchDragArr2({
      ...drag,
      startCb: (event, node) => {
        this.#lift(node);
        drag.startCb?.(event, node);
      },
      failCb: (event, node) => {
        this.#sendHome(node, event);
        drag.failCb?.(event, node);
      },
    });
  }
  /** In the hand it shows another picture of the level. */
  touchDragAndChangeTNodeSpr(drag: Drag & { changeSprName: string }): void {
    const showing =
      (key: string, next?: Fired): Fired =>
      (event, node) => {
        this.level.displayImg(key, node);
        next?.(event, node);
      };
    const { changeSprName, tNode, startCb, failCb } = drag;
    this.touchDragArr3({ ...drag, startCb: showing(changeSprName, startCb), failCb: showing(tNode.name, failCb) });
  }
  /** Only a press on its colliders takes it. */
  touchDragByCollider(drag: Drag): void {
    const { tNode: node, stopPropagation, startCb, failCb } = drag;
    this.pushAndInitTNode(node);
    let isGrabbed = false;
    listen(node, {
      isHeld: true,
      stopPropagation,
      start: event => {
        isGrabbed = this.level.hadCollider(node) && this.level.isTouchNode(event, node);
        if (!isGrabbed) return;
        this.#lift(node);
        startCb?.(event, node);
        pickUp(node);
      },
      move: event => isGrabbed && !this.level.gameOver && (node.position = this.pulled(node, event)),
      release: () => putDown(node),
      judge: event => this.#score(drag, event, node, isGrabbed && hitOf(drag)),
      missed: event => {
        failCb?.(event, node);
        if (!isGrabbed) return;
        this.#sendHome(node, event);
        this.level.openIsManualTouchMove();
      },
    });
  }

  /** The source stays; a copy is carried, which belongs to the script after a hit. */
  touchCloneDragArr(drag: CloneDrag): void {
    const { tNode: source, cloneNode, cloneParent = source, stopPropagation, startCb, failCb } = drag;
    this.pushAndInitTNode(source);
    let carried: Node | null = null;
    listen(source, {
      isHeld: true,
      stopPropagation,
      start: event => {
        carried = null;
        if (!this.level.isTouchNode(event, source)) return;
        carried = cloneParent.addChild(copy(cloneNode));
        carried.worldPosition = drag.cloneNodePosEqualsTouchPos ? event.touch.current : source.worldPosition;
        startCb?.(event, carried);
        pickUp(carried);
      },
      move: event => carried && (carried.position = this.pulled(carried, event)),
      release: () => carried && putDown(carried),
      judge: event =>
        carried &&
        this.#score(drag, event, carried, !this.#scoring.has(source) && hitOf(drag, carried, isCrashByColliderOrRect)),
      missed: event => {
        if (!carried) return;
        this.level.openIsManualTouchMove();
        Log.log(`${who} >> cloneNodeTemp 没有碰撞到`);
        failCb?.(event, carried);
        carried.destroy();
      },
    });
  }
  touchCloneDrag(drag: OntoOne<CloneDrag>): void {
    this.touchCloneDragArr({ ...drag, crashNodeArr: [drag.crashNode] });
  }

  #lift(node: Node): void {
    const layer = this.getDragParentTemp();
    if (node.parent !== layer) this._markPreData(node);
    if (layer) this._changeParent(node, layer);
    this.level.closeIsManualTouchMove();
  }
  #sendHome(node: Node, event: TouchEvent): void {
    this._stopComeBackAction(node);
    if (node.isValid) showWayBack(node, () => this.moveToPreLayer(node), event);
  }
  /** Answers whether it was no miss. */
  #score({ tNode, successCb }: Drag, event: TouchEvent, thing: Node, target?: Node | false): boolean {
    if (!target || this.level.gameOver) return this.level.gameOver;
    this.level.openIsManualTouchMove();
    if (this.#scoring.has(tNode)) return true;
    this.#scoring.add(tNode);
    this.fire(tNode, () => {
      this.#scoring.delete(tNode);
      return successCb?.(event, thing, target);
    });
    return true;
  }
}
