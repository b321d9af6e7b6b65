import { type Box, type Point, screen } from '#engine';
import { Action2DUtils, BasePopup, Item2DUtils, ItemConst, Log, qel, TipsUtils } from '#framework';
import { type GuideArgs, GuideTaskBase } from './GuideTaskBase.ts';
import { type Aim, GuideTaskMap } from './GuideTaskMap.ts';
import { ComGuideArrow } from './widgets/ComGuideArrow.ts';
import { ComGuideMove } from './widgets/ComGuideMove.ts';

/** Units a second. */
const speed = 600;
/** So near an edge the hand comes from the other side, to stay on the screen. */
const reach = 170;
/** A good is seen with its name. */
const smallestHole = 230;
const origin = { x: 0, y: 0 };

const middle = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/** The guide's pointers and its dark cover, over all screens. */
export class GuideView extends BasePopup<GuideArgs> {
  declare dd: Nodes<'GuideView'>;
  #task: GuideTaskBase | null = null;

  onStart(): void {
    this.autoSearchNode();
    const { args } = this;
    if (!GuideTaskMap[args?.id]) {
      Log.error('GuideView task == null, id == ', args?.id);
      return this.hideGuide();
    }
    this.#task = new GuideTaskBase(this, args);
    qel.GuideCtrl.keepTask(this.#task);
    this.onClick(this.dd.sprTouchBlack, () =>
      TipsUtils.showTipsWithAnim(Item2DUtils.getTips(ItemConst.ItemId.LightGlass)),
    );
  }
  lateUpdate(): void {
    this.#task?.playGuide();
  }
  onDestroy(): void {
    this.#task?.hideGuide();
  }
  hideGuide(): void {
    this.closeSelf();
  }

  showPointer({ pointer, isForced }: Aim, target: Box): void {
    const { guideArrow, guideHand, guideMove } = this.dd;
    if (pointer === 'tappingHand') guideHand.active = true;
    else if (pointer === 'arrow') {
      guideArrow.active = true;
      guideArrow.getComponent(ComGuideArrow)!.playArrowAnim(origin, { x: 0, y: 120 });
    } else {
      const end = this.node.toLocal(middle(target));
      guideMove.active = true;
      guideMove.getComponent(ComGuideMove)!.playAnim(origin, end, Math.hypot(end.x, end.y) / speed, isForced);
    }
    if (isForced) this.#cutHole(Math.max(target.width + 64, target.height + 64, smallestHole));
  }
  /** Targets move: with a screen that comes in, and with the window's shape. */
  follow(target: Box): void {
    const { guideArrow, guideHand, guideMask, guideMove } = this.dd;
    const place = middle(target);
    for (const node of [guideArrow, guideHand, guideMask]) node.worldPosition = place;
    for (const hand of [guideHand, guideMove]) {
      hand.scaleX = place.x > screen.width - reach ? -1 : 1;
      // from above, since names and prices hang below and to the right of what they belong to
      hand.scaleY = place.y > screen.height - reach ? 1 : -1;
    }
  }

  #cutHole(side: number): void {
    const { guideHole, guideMask, guideRim } = this.dd;
    guideHole.setSize(side, side);
    guideRim.scale = side / guideRim.width;
    Action2DUtils.fadeIn(guideMask, 0.25);
  }
}
