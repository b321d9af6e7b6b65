import { Button, type Node, type Point, type TouchEvent } from '#engine';
import { Log } from '#framework';
import { noteHome, putHome } from '../home.ts';
import type { PictureLevel } from '../picture/PictureLevel.ts';

declare global {
  interface NodeData {
    isCanClick?: boolean;
    manySlideCount?: number;
  }
}

/** Whoever answers exactly false may be called again. */
export type Fired = (event: TouchEvent, node: Node) => unknown;

export const who = 'LevelQEL30ZhaoCha_MapOtherImgMgr_Parent';

/** What the verbs of a scene's script keep: the steps of its story, which nodes may still fire, and where they belong. */
export class Targets<Level extends PictureLevel> {
  readonly level: Level;
  readonly _tNodeArr: Node[] = [];
  readonly #steps = new Map<string, boolean>();
  #dragLayer?: Node;

  constructor(level: Level) {
    this.level = level;
  }
  /** The level calls it right after `new`. */
  onMade(): void {}
  initData(): void {}

  openV(step: string): void {
    this.#steps.set(step, true);
  }
  closeV(step: string): void {
    this.#steps.set(step, false);
  }
  getV(step: string): boolean {
    return !!this.#steps.get(step);
  }
  /** A step that was never set is neither true nor false. */
  getV2(steps: readonly string[], value = true): boolean {
    return steps.every(step => this.#steps.get(step) === value);
  }

  /** All verbs on one node share its flag. */
  pushAndInitTNode(node?: Node | null): void {
    if (!node || this._tNodeArr.includes(node)) return;
    this._tNodeArr.push(node);
    node.data.isCanClick = true;
  }
  isCanClick(node?: Node | null): boolean {
    return !!node?.data.isCanClick;
  }
  openCanClick(node: Node): void {
    if ('isCanClick' in node.data) node.data.isCanClick = true;
  }
  closeCanClick(node: Node): void {
    if ('isCanClick' in node.data) node.data.isCanClick = false;
  }
  _judgeIsFailCb(node: Node, result: unknown): void {
    if (result === false) this.openCanClick(node);
  }
  /** On the next frame, when everybody has heard of the touch. */
  protected fire(node: Node, callback: () => unknown): void {
    this.closeCanClick(node);
    this.level.scheduleOnce(() => this._judgeIsFailCb(node, callback()));
  }
  removeButtonCom(node: Node): void {
    const button = node.getComponent(Button);
    if (button) node.removeComponent(button);
  }

  setDragParentTemp(layer: Node): void {
    this.#dragLayer = layer;
  }
  getDragParentTemp(): Node | undefined {
    if (!this.#dragLayer) Log.error(`${who} >> 拖动父节点为空，请设置setDragParentTemp`);
    return this.#dragLayer;
  }

  _markPreData = noteHome;
  canCallMoveToPreLayer(node: Node): boolean {
    return !!node.data.preParent;
  }
  moveToPreLayer(node: Node | null, position: Point = node?.data.prePosition ?? { x: 0, y: 0 }): void {
    if (!node?.isValid) return Log.warn(`${who} >>>>>>>> 738 node被destroy了`);
    putHome(node, position);
  }
  /** Home, with the numbers of its place on the drag layer. */
  keepPos(node: Node): void {
    this.moveToPreLayer(node, node.position);
  }
  _changeParent(node: Node, parent: Node): void {
    node.moveTo(parent);
  }
  _stopComeBackAction(node: Node): void {
    this.level.stopDefaultMoveAction(node);
  }
  _getChangeParentBeforeScale(node: Node): number {
    return node.scale * (node.parent ? this._getChangeParentBeforeScale(node.parent) : 1);
  }
}
