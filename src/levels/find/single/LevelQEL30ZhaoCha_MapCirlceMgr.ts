/*
 * Turns a tap on the picture into a find and marks it. The constructor makes a spot of each child
 * of the touch layer and listens on the mask; a tap goes to `clickCircle`, which closes the spot,
 * draws its circle, emits the find event for the bar of answers and hides the spot's tip. Scripts
 * enter the same path through the `autoClickCircle` methods. A spot's index ties it to its answer
 * and its tip.
 */
import { copy, type Node, type TouchEvent } from '#engine';
import { TouchUtils } from '#framework';
import { reveal } from '../../base/feel/changes.ts';
import { listen } from '../../mixins/gestures/touches.ts';
import { LevelQEL30ZhaoCha_Const } from './LevelQEL30ZhaoCha_Const.ts';
import { LevelQEL30ZhaoCha_MapCirlce as Spot } from './LevelQEL30ZhaoCha_MapCirlce.ts';
import type { LevelQEL30ZhaoCha_Parent } from './LevelQEL30ZhaoCha_Parent.ts';

/** Finds the hot spot under a tap, and draws the circles of finds and tips. */
export class LevelQEL30ZhaoCha_MapCirlceMgr {
  readonly level: LevelQEL30ZhaoCha_Parent;
  readonly #spots: Spot[];
  readonly #rightCircles: Node[] = [];
  #tipped: readonly number[] = [];
  #isClickTips = false;

  constructor(level: LevelQEL30ZhaoCha_Parent) {
    this.level = level;
    this.#spots = level.circleTouchLayer.children.map(node => new Spot(node));
    for (const [index, spot] of this.#spots.entries()) spot.setLocIdx(index);
    listen(level.bgMaskNode, {
      judge: event => {
        if (!TouchUtils.isClick(event)) return false;
        const touched = this.#spots.filter(({ node }) => level.isTouchNode(event, node));
        // Where spots overlap, the first in layer order that may still be found is taken, so a
        // second tap at the same place can find the next one.
        const spot = touched.find(spot => spot.getIsCanClick());
        if (spot) this.clickCircle(event, spot);
        // It answers whether a spot was touched, not whether one was found: a tap on a spot
        // already found gives true as well.
        return touched.length > 0;
      },
    });
  }

  getCircleTouchArr = (): Node[] => this.#spots.map(({ node }) => node);
  getCircleTouch = (index: number): Node | undefined => this.#spots[index]?.node;
  /** In the order of finding. */
  getCircleRightArr = (): Node[] => this.#rightCircles;
  getMapBgTouchScaleCom = () => this.level.getMapMgr().mapBgTouchScaleCom;
  isClickTips = (): boolean => this.#isClickTips;

  /** Only these get a tip that is seen; none means all. */
  setTipCircleIdxArr(indexes: readonly number[]): void {
    this.#tipped = indexes;
  }
  openCanClick(index: number): void {
    this.#spots[index]?.setIsCanClick(true);
  }
  closeCanClick(index: number): void {
    this.#spots[index]?.setIsCanClick(false);
  }
  /** Those that are still to find. */
  filterAllHadClickCircle(indexes: readonly number[]): number[] {
    // An index without a spot is kept, and opening or closing it then does nothing.
    return indexes.filter(index => !this.#spots[index]?.getIsUserClick());
  }

  /** It doesn't ask whether the spot may be found: a script calls it once for each. */
  clickCircle(_event: TouchEvent | null, spot: Spot): void {
    if (this.level.isGameFinish()) return;
    spot.flagIsNotCanClick();
    this.level.playSoundRight();
    this.showCircleRight(spot);
    this.hideOneCircleTip(spot.getLocIdx());
  }
  autoClickCircle(node: Node): void {
    // The node must be a child of the touch layer, whose spots put themselves into this field.
    this.clickCircle(null, node.data.circleCom!);
  }
  autoClickCircleByIdx(index: number): void {
    this.clickCircle(null, this.#spots[index]);
  }

  showCircleRight(spot: Spot): void {
    const { level } = this;
    // The spot is marked before the event goes out, so whoever hears it already sees the spot as
    // found.
    spot.setIsUserClick(true);
    this.#rightCircles.push(this.#encircle(spot, level.circleRight, level.circleRightLayer));
    level.emit(LevelQEL30ZhaoCha_Const.EventName.FrameRight, spot);
  }
  showCircleTip(): void {
    const { circleTip, circleTipLayer } = this.level;
    this.#isClickTips = true;
    // Every spot gets a circle, though a hidden one if it isn't among the chosen, because
    // `hideOneCircleTip` takes the tip at the spot's own index. Starting after the existing
    // circles means that a second call adds none.
    for (const spot of this.#spots.slice(circleTipLayer.children.length))
      this.#encircle(spot, circleTip, circleTipLayer).active =
        !this.#tipped.length || this.#tipped.includes(spot.getLocIdx());
  }
  hideOneCircleTip(index: number): void {
    const tip = this.level.circleTipLayer.children[index];
    if (tip) tip.active = false;
  }
  #encircle({ node }: Spot, model: Node, layer: Node): Node {
    const circle = layer.addChild(copy(model));
    circle.worldPosition = node.worldPosition;
    reveal(circle);
    return circle;
  }
}
