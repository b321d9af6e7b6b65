/*
 * Runs the bench where a bought base becomes a weapon and is sold. refresh_step opens a step, the
 * touch handlers move the loose piece, and #fit mounts it, sets the new worth and opens what
 * follows: the next step, the choice of a brand after the fourth part, or the closing panel after
 * the accessory. #turn gates the input: dragging, drawing a brand and selling each check it first
 * and change it when they are done. #value carries the current worth from #revalue to #sell, while
 * #price, what the base cost, stays fixed.
 */
import { animate, by, forever, guarded, Particles, Sprite, set, stopAnimations, type TouchEvent, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { AudioManager, BasePopup, GBigNum, LabelUtils, qel, RandomUtils, SpineUtils } from '#framework';
import { AdConst, ShowInterstitialAd2, watchVideo } from '#host';
import { CarModifyConst } from './CarModifyConst.ts';
import type { CarInfo } from './CarModifyMgr.ts';
import { showPicture } from './workshop.ts';

const { PartStart, Sound } = CarModifyConst;
const partNames = ['枪身', '枪托', '弹匣', '枪体', '挂件'];
/** The weapon's worth after each part, roughly, in prices of its base; after the accessory the brand decides. */
const ratios = [0.2, 0.8, 1.5, 2];
/**
 * Steps count from 0 and serve as indexes into partNames and into the children of icon_vehicle.
 * ratios covers steps 0 to 3 only, so the accessory must take its factor from the brand.
 */
const [bodyStep, accessoryStep] = [3, 4];
const drawings = [1, 2, 3, 4, 5, 6, 7];
const partBox = { width: 250, height: 160 };
const dropDistance = 300;

/**
 * Gives 1 to 7. A rand of 0.5 makes 499, the remainder by 7 is 2, and the result is 3.
 */
const anyDrawing = () => (Math.floor(998 * RandomUtils.rand()) % drawings.length) + 1;
const money = (value: number, groups = 2) => new GBigNum(value).formatString(groups);
const play = ({ bundleName, path, isLoop }: typeof Sound.hotrod_1) =>
  AudioManager.Instance.playEffectByBundle(bundleName, path, isLoop);

/** The workbench: four parts and an accessory are dragged onto a base, and the weapon is sold. */
export class CarModifyView extends BasePopup<CarInfo> {
  declare dd: Nodes<'CarModifyView'>;

  /** What the player can do now. A tap or a video that comes at another time counts for nothing. */
  #turn: 'wait' | 'drag' | 'brand' | 'sell' = 'wait';
  #step = 0;
  readonly #drawing = anyDrawing();
  /**
   * A random start, so that a brand is at hand even if #takeBrand finds no row for the drawn id.
   */
  #brandId = anyDrawing();
  /**
   * Names the plate picture. It reads #brandId, so it must be declared after it.
   */
  #plate = String(this.#brandId);
  #price = 0;
  #value = 0;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    // The closing panel covers the bench, and open_over later lifts the weapon to 4 beside that
    // panel, so that it stays visible on top.
    dd.group_refitted.zIndex = 1;
    dd.group_over.zIndex = 3;
    // The price comes as a number and a power of ten: 5 and 6 make 5,000,000. A plain number is
    // needed for the factors in #fit.
    this.#price = GBigNum.initWithMathPowNumber(this.args.price).getSimpleNumber();
    LabelUtils.setString(dd.label_buying_price, `成交价格：${money(this.#price)}`);
    // The first four children share one drawing, so that the parts match. The fifth shows the
    // plate and gets its picture by brand.
    for (const [i, piece] of dd.icon_vehicle.children.slice(0, accessoryStep).entries())
      showPicture(piece, `vehicle_${this.#drawing}/vehicle_part_${i + 1}`);
    showPicture(dd.sprPlan, `vehicle_${this.#drawing}/plan`);
    showPicture(dd.vehicle_part_5, `licence_plate/part_${qel.CarModifyMgr.getBrandIcon(this.#brandId)}`);

    dd.btn_part.on('touch-move', this.#drag, this);
    dd.btn_part.on('touch-end', this.#drop, this);
    // A cancelled touch counts as a release, or the piece would stay enlarged wherever the finger
    // lost it.
    dd.btn_part.on('touch-cancel', this.#drop, this);
    this.onClick(dd.btnGoon, () => this.#drawBrand('requireCommonBrand'));
    // The choice stays open while the video runs, so the plain button still works. Whichever
    // reaches #drawBrand first wins.
    this.onClick(dd.btnBigBrand, () =>
      watchVideo(AdConst.Type.CarModifyCarBigBrand, () => this.#drawBrand('requireBigBrand')),
    );
    this.onClick(dd.btn_buy, () => this.#sell(1));
    this.onClick(dd.btn_video2, () =>
      watchVideo(AdConst.Type.CarDoubleSell, () => guarded('CarModifyView', () => this.#sell(2))),
    );
    // A draw returns nothing to the view. The brand comes back through this event, and #takeBrand
    // then opens the last step.
    this.eventOn('CarModifyBigBrandSucc', this.#takeBrand);
    this.refresh_step(0);
  }

  /** The part of every drawing rattles by, until the right one stays. */
  refresh_step(step: number): void {
    const { btn_part, icon_part, label_type, guideHand } = this.dd;
    this.#step = step;
    // Locks the piece for the seven pictures of 0.2 s each, so it can be dragged after 1.4 s.
    this.#turn = 'wait';
    btn_part.active = icon_part.active = true;
    btn_part.position = PartStart;
    // Hidden until a picture has loaded; the callback in #showPart fades it in.
    icon_part.opacity = 0;
    LabelUtils.setString(label_type, partNames[step]);
    play(Sound.hotrod_1);
    animate(this.node, ...drawings.flatMap(drawing => [() => this.#showPart(drawing), 0.2]), () => {
      this.#showPart(step === accessoryStep ? this.#plate : this.#drawing);
      this.#turn = 'drag';
      guideHand.active = step === 0;
      animate(btn_part, set({ scale: 1.3 }), to(0.25, { scale: 1 }, 'backOut'));
    });
  }
  nextStep(): void {
    this.refresh_step(this.#step + 1);
  }
  /**
   * For step 1 and key 3 the path is vehicle_3/vehicle_part_2_, and for the accessory it is
   * licence_plate/3.
   */
  #showPart(key: number | string): void {
    const { icon_part } = this.dd;
    // the stock and the magazine look different while they are loose
    const piece = `vehicle_${key}/vehicle_part_${this.#step + 1}${[1, 2].includes(this.#step) ? '_' : ''}`;
    // The size is read in the callback because the new frame is there only once the picture has
    // loaded.
    showPicture(icon_part, this.#step === accessoryStep ? `licence_plate/${key}` : piece, () => {
      const { width, height } = icon_part.getComponent(Sprite)!.frame!;
      // The tighter side decides: a picture of 500 by 160 gets min(0.5, 1) = 0.5. Small pictures
      // are enlarged in the same way.
      icon_part.scale = Math.min(partBox.width / width, partBox.height / height);
      animate(icon_part, set({ x: 90, opacity: 120 }), to(0.12, { x: 0, opacity: 255 }, 'quadOut'));
    });
  }

  #drag({ touch: { delta } }: TouchEvent): void {
    if (this.#turn !== 'drag') return;
    const { btn_part, guideHand } = this.dd;
    btn_part.position = { x: btn_part.x + delta.x, y: btn_part.y + delta.y };
    btn_part.scale = 1.3;
    guideHand.active = false;
  }
  #drop(): void {
    if (this.#turn !== 'drag') return;
    const { btn_part, icon_vehicle } = this.dd;
    btn_part.scale = 1;
    // The limit itself is a miss: 299 fits, 300 sends the piece back to its start.
    if (Math.hypot(btn_part.x - icon_vehicle.x, btn_part.y - icon_vehicle.y) < dropDistance) this.#fit();
    else btn_part.position = PartStart;
  }
  #fit(): void {
    const { btn_part, icon_vehicle, sprPlan, burst, smith } = this.dd;
    const step = this.#step;
    const piece = icon_vehicle.children[step];
    // Leaving 'drag' at once keeps a second finger, released later, from fitting the same piece
    // again.
    this.#turn = 'wait';
    btn_part.active = false;
    piece.active = true;
    // The body takes the place of the plan and of the three parts fitted before it, so those are
    // hidden.
    if (step === bodyStep) for (const part of [sprPlan, ...icon_vehicle.children.slice(0, step)]) part.active = false;
    animate(piece, set({ scale: 1.25 }), to(0.25, { scale: 1 }, 'backOut'));
    // The burst has its own parent, so the world position of the piece is converted into that
    // parent's space.
    burst.position = burst.parent!.toLocal(piece.worldPosition);
    burst.getComponent(Particles)!.restart();
    smith.getComponent(TrackSkeleton)!.interject('work', 'watch');

    // A part's ratio is shifted by -0.5 to 0.05 and kept at 0.01 or more. For the first part that
    // gives 0.01 to 0.25, for the body 1.5 to 2.05.
    const factor =
      step === accessoryStep
        ? qel.CarModifyMgr.getBrandRadio(this.#brandId)!
        : Math.max(0.01, ratios[step] + 0.55 * RandomUtils.rand() - 0.5);
    // Each factor applies to the price of the base, not to the worth so far, so the last step
    // alone decides what the weapon brings.
    this.#revalue(this.#price * factor);
    this.scheduleOnce(() => {
      if (step < bodyStep) this.nextStep();
      else if (step === bodyStep) this.#setChoosing(true);
      else this.open_over();
    }, 0.8);
  }
  #revalue(value: number): void {
    const { label_now_price } = this.dd;
    const old = this.#value;
    const show = (shown: number) => () => LabelUtils.setString(label_now_price, money(shown));
    // Nine steps between the old and the new worth: from 0 to 1,000,000 the label shows 100,000 to
    // 900,000, then the exact value.
    const tenths = Array.from({ length: 9 }, (_, i) => old + ((value - old) * (i + 1)) / 10);
    // Set before the label has counted up, so that a sale never depends on the animation.
    this.#value = value;
    play(Sound.hotrod_2);
    animate(
      label_now_price,
      ...tenths.flatMap(shown => [show(shown), 0.05]),
      show(value),
      set({ scale: 1.25 }),
      to(0.2, { scale: 1 }, 'backOut'),
    );
  }

  #setChoosing(isOn: boolean): void {
    const { btnGoon, btnBigBrand, icon_part, nodePartName } = this.dd;
    this.#turn = isOn ? 'brand' : 'wait';
    btnGoon.active = btnBigBrand.active = isOn;
    icon_part.active = nodePartName.active = !isOn;
  }
  #drawBrand(draw: 'requireCommonBrand' | 'requireBigBrand'): void {
    if (!this.isValid || this.#turn !== 'brand') return;
    // Closing the choice before the request makes a second tap or a late video fail the check
    // above.
    this.#setChoosing(false);
    qel.CarModifyMgr[draw]();
  }
  #takeBrand(brandId: number): void {
    ShowInterstitialAd2();
    const brand = qel.CarModifyMgr.getBrandVO(brandId);
    // Without a row the earlier brand and plate stay, and the last step opens all the same.
    if (brand) {
      this.#brandId = brand.id;
      this.#plate = brand.icon;
      LabelUtils.setString(this.dd.labOverFinish, `组装成功，获得 ${brand.name}`);
      this.dd.nodeBrand.active = true;
      showPicture(this.dd.vehicle_part_5, `licence_plate/part_${brand.icon}`);
    }
    this.refresh_step(accessoryStep);
  }

  finishByVideo(): void {
    watchVideo(AdConst.Type.CarModifyRefresh, () => this.isValid && this.open_over());
  }
  open_over(): void {
    const { group_over, icon_vehicle, icon_part, nodePartName, label_buy, light, smith } = this.dd;
    // Two finishing videos may both answer. The second stops here, so the weapon is counted once.
    if (group_over.active) return;
    // a video may finish it in the middle of a step
    stopAnimations(this.node);
    // Drops the 0.8 s timer of #fit, which would otherwise open another step behind the closing
    // panel.
    this.unscheduleAll();
    // This sets #turn to 'wait' and shows the loose piece again, so the lines that allow the sale
    // and hide the piece must come after it.
    this.#setChoosing(false);
    this.#turn = 'sell';
    qel.CarModifyMgr.requireAddCarModifyTimes(1);
    icon_part.active = nodePartName.active = false;
    group_over.parent!.addChild(icon_vehicle).zIndex = 4;
    LabelUtils.setString(label_buy, `${money(this.#value, 1)}卖出`);
    group_over.active = true;
    play(Sound.hotrod_3);
    animate(light, forever(by(8, { angle: 360 })));
    animate(icon_vehicle, to(0.4, { angle: 7 }, 'backOut'));
    // Only a worth above the price earns the thumb; breaking even gets the shrug.
    SpineUtils.playLoop(smith, this.#value > this.#price ? 'thumb' : 'shrug');
  }
  /** While a video is on its way the weapon may be sold, or left behind. */
  #sell(times: number): void {
    if (!this.isValid || this.#turn !== 'sell') return;
    // Ends the sale before the request goes out, so a second answer cannot pay again.
    this.#turn = 'wait';
    qel.CarModifyMgr.requireSellWithPrice(new GBigNum(this.#value * times));
    this.closeSelf();
  }
}
