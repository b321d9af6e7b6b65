import { Mask, Node, type TouchEvent } from '#engine';
import { MathUtils } from '#framework';
import { listen } from '../../mixins/gestures/touches.ts';
import type { LevelQEL30PoWu_Parent } from './LevelQEL30PoWu_Parent.ts';

/** Scrolls the room sideways behind its mask. One that is narrower than the mask slides within it. */
export class LevelQEL30PoWu_BGViewMgr {
  readonly level: LevelQEL30PoWu_Parent;
  readonly #width: number;
  /** How far the room goes to either side. */
  readonly #reach: number;
  readonly #borders: Node[];
  /** As before the last move: 1 at the left end, −1 at the right one. */
  #atEnd = 0;
  #canMove = true;
  #startCallback?: (event: TouchEvent) => void;

  constructor(level: LevelQEL30PoWu_Parent) {
    const { maskView, BGLayer, viewBG } = level;
    this.level = level;
    maskView.getComponent(Mask)!.enabled = true;
    maskView.width = this.#width = Math.min(level.node.width, 852);
    BGLayer.setSize(viewBG.width * viewBG.scaleX, maskView.height);
    this.#reach = Math.abs(BGLayer.width - this.#width) / 2;
    this.#borders = ['borderL', 'borderR'].map((name, i) =>
      maskView.addChild(
        Object.assign(new Node(name), { x: (i - 0.5) * this.#width, width: 180, height: maskView.height }),
      ),
    );
    listen(maskView, { move: ({ touch }) => level.canAllTouch() && this.#scroll(touch.delta.x, this.#canMove) });
    listen(maskView, { useCapture: true, start: event => this.#startCallback?.(event) });
  }

  /** It hears of every touch in the room, before any prop does. */
  setStartCallback(callback: (event: TouchEvent) => void): void {
    this.#startCallback = callback;
  }
  stopMoveBGView(): void {
    this.#canMove = false;
  }
  startMoveBGView(): void {
    this.#canMove = true;
  }
  getMaskViewWidth = (): number => this.#width;
  getBorderL = (): Node => this.#borders[0];
  getBorderR = (): Node => this.#borders[1];
  getInBorderL = (): boolean => this.#atEnd > 0;
  getInBorderR = (): boolean => this.#atEnd < 0;

  /** Also while fingers may not. */
  moveBGView(dx: number): void {
    this.#scroll(dx, true);
  }
  #scroll(dx: number, mayMove: boolean): void {
    const { BGLayer } = this.level;
    this.#atEnd = BGLayer.x <= -this.#reach ? -1 : Number(BGLayer.x >= this.#reach);
    if (mayMove) BGLayer.x = MathUtils.fixNumberInRange(BGLayer.x + dx, [-this.#reach, this.#reach]);
  }
}
