/*
 * Runs the steps of the flight: dressing the two, handing over the scarf, stowing flowers, mending
 * a seat, clearing the camera and laying the cart. Drags and taps are wired in onMade or by an
 * earlier step, and the flags of TypeState remember what has been done. Finished steps meet in
 * handleOnce, which moves the bar and the light and brings in the second button at the end. Some
 * steps depend on others, as the locker can be tapped only once she is dressed.
 */
import { animate, type Node, type Point, Sprite, to } from '#engine';
import { bounce, hide, puffAt, swap } from '../../base/feel/changes.ts';
import { showWayBack } from '../../base/feel/holding.ts';
import { LevelQEL30ZhaoCha_MapOtherImgMgr_Parent } from '../../base/verbs/LevelQEL30ZhaoCha_MapOtherImgMgr_Parent.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelRusk30_120 } from './LevelRusk30_120.ts';
import { served } from './places.ts';

/**
 * The values are the names under which openV, closeV and getV keep the flags.
 */
export const TypeState = {
  PYiFuNv: '_pYiFuNv',
  PSiDai: '_pSiDai',
  PYiFuMan: '_pYiFuMan',
  /** These three are on while the door is open: locker, cockpit, toilet. */
  PGuiZiMen: '_pGuiZiMen',
  PJiaShiMen: '_pJiaShiMen',
  PCeSuoMen: '_pCeSuoMen',
  PJiuPing: '_pJiuPing',
  PGongZuoNv: '_pGongZuoNv',
  /** These four are on while the thing still lies about. */
  PHua: '_pHua',
  PMian: '_pMian',
  PLuoSiDao: '_pLuoSiDao',
  PZhaoPian: '_pZhaoPian',
} as const;
const Is = TypeState;

export class LevelQEL30PoWu_otherMgr_Fenk7079 extends LevelQEL30ZhaoCha_MapOtherImgMgr_Parent<LevelRusk30_120> {
  rouCount = 0;
  #stepsDone = 0;

  onMade(): void {
    const { level } = this;
    this.setDragParentTemp(level.tempLayer);
    // These four start switched on, and closeV later marks the thing as dealt with.
    for (const flag of [Is.PHua, Is.PMian, Is.PLuoSiDao, Is.PZhaoPian]) this.openV(flag);
    this.#drag(level.yiFuNv, level.boxGirl, () => this.#dressHer());
    this.#drag(level.yiFuMan, level.boxMan, () => this.#dressHim());
    this.#drag(level.hua, level.boxGuiZiMen, () => this.#stowFlowers());
    this.#drag(level.luoSiDao, level.boxHuaiYiZi, () => this.#screwSeat());
    this.#wireCamera();
    this.#wireCart();
    this.#wireScarf();
  }

  /** The two, asleep or on their feet. */
  get crew(): Node[] {
    const { skeGirl, skeGirlStand, skeMan, skeManStand } = this.level;
    return [skeGirl, skeGirlStand, skeMan, skeManStand].filter(figure => figure.activeInHierarchy);
  }
  /**
   * Counts the cups by the children of their layer, so moving a cup there is what counts it.
   */
  get beiZiCount(): number {
    return this.level.beiZiLayer.children.length;
  }
  isFullBeiZiCount(): boolean {
    return this.beiZiCount >= 2;
  }
  isFullRouCount(): boolean {
    return this.rouCount >= 2;
  }

  /** One step of the bar, and the cabin's lights come up with it. */
  handleOnce(): void {
    const { level } = this;
    // With nine entries in the list, for example, the first step gives 1/10 and the tenth gives 1.
    // Each step may therefore call this only once.
    const share = ++this.#stepsDone / (level._failParamList.length + 1);
    const bar = level.barLayer2?.find('barImg2')?.getComponent(Sprite);
    if (bar) bar.fillRange = share;
    // At a share of 1/10 the nap light goes to 229.5. It is held at 0 should the share pass 1.
    animate(level.napLight, to(0.6, { opacity: 255 * Math.max(0, 1 - share) }));
    if (share >= 1 && !level.isGameFinish()) swap(level.btnCommit, level.btnCommit2);
    this.#react();
  }
  /**
   * The full ending of a step, with sound and puff. The screwed seat and the shut locker call
   * onTipComplete and handleOnce themselves, because they go without these.
   */
  #complete(tip: number, where: Node): void {
    this.level.onTipComplete(tip);
    this.level.playSoundRight();
    puffAt(this.level.puff, where.worldPosition);
    this.handleOnce();
  }
  #react(): void {
    for (const figure of this.crew) bones.interject(figure, 'cheer', 2);
  }
  /**
   * Hidden targets are passed over, so a step can be held back by keeping its target inactive.
   */
  #drag(tNode: Node, target: Node, successCb: () => void): void {
    this.touchDragArr3({ tNode, crashNodeArr: [target], ignoreHideCrashNode: true, successCb });
  }
  /**
   * The touch is taken off, so a thing that has been set down cannot be dragged away again.
   */
  #setDown(thing: Node, position: Point): void {
    this.level.offTouch(thing);
    Object.assign(thing, { position, angle: 0, scale: 1 });
    bounce(thing);
  }

  #dressHer(): void {
    const { level } = this;
    hide(level.yiFuNv, level.shouBa);
    // The scarf can be dropped only on boxGirlStand, so she has to be dressed before she can take
    // it.
    swap(level.boxGirl, level.boxGirlStand);
    this.openV(Is.PYiFuNv);
    this.openV(Is.PGongZuoNv);
    this.#complete(1, level.boxGirl);
    level.wish.active = level.lockerCue.active = true;
    // Wired only now, so the locker does not answer taps before she is up.
    this.touchClick(level.boxGuiZiMen, () => this.#swingLocker());
  }
  #dressHim(): void {
    const { level } = this;
    const { boxYanZhao: scarf, boxYanZhaoStand: brow } = level;
    hide(level.yiFuMan, level.chuang);
    swap(level.boxMan, level.boxManStand);
    // The screwdriver's target boxHuaiYiZi is among these nodes and is switched on here at the
    // latest.
    for (const node of [level.skeYiZi, level.boxHuaiYiZi, level.boxCanZhuoTop]) node.active = true;
    // Must be set before #showScarfOnHim, which reads it to choose between eyes and brow.
    this.openV(Is.PYiFuMan);
    this.#complete(3, level.boxMan);
    // If she already has the scarf, he stands up without it.
    this.#showScarfOnHim(!this.getV(Is.PSiDai));
    // The handle for dragging the scarf moves to his brow and takes its size. The parent is
    // assigned first because the position is meant within that parent.
    Object.assign(scarf, { parent: brow.parent, position: brow.position, width: brow.width, height: brow.height });
    scarf.data.startPos = scarf.position;
  }

  /** Over his eyes, or pushed up once he is on his feet. */
  #showScarfOnHim(isShown: boolean): void {
    // Gives 0 while he lies, 1 once he is dressed, and -1 for no scarf. Both figures are set, so
    // the one that is not showing is right as well.
    const display = isShown ? +this.getV(Is.PYiFuMan) : -1;
    for (const figure of [this.level.skeMan, this.level.skeManStand])
      bones.changeSoltDisplayIndex(figure, 'yan', display);
  }
  #wireScarf(): void {
    const { level } = this;
    this.touchCloneDrag({
      tNode: level.boxYanZhao,
      cloneNode: level.yanZhao,
      cloneParent: level.tempLayer,
      crashNode: level.boxGirlStand,
      ignoreHideCrashNode: true,
      stopPropagation: true,
      // He loses the scarf as soon as the drag begins, so that it is not seen twice; a failed drop
      // gives it back to him.
      startCb: (_, scarf) => {
        scarf.active = true;
        this.#showScarfOnHim(false);
      },
      failCb: () => this.#showScarfOnHim(true),
      successCb: (_, scarf) => {
        // She takes the scarf once, so its handle goes dead here.
        level.offTouch(level.boxYanZhao);
        this.openV(Is.PSiDai);
        this.#complete(2, level.boxGirlStand);
        this.#showScarfOnHim(false);
        bones.changeSoltDisplayIndex(level.skeGirlStand, 'weibo', 0);
        hide(level.wish);
        scarf.destroy();
      },
    });
  }

  /** Answers whether the door is spent. */
  #swingLocker(): boolean {
    // The first tap opens the door and the next one shuts it. The flag is flipped before pFun3 is
    // asked, so the question is put about the door as it now stands.
    const { level } = this;
    const opens = !this.getV(Is.PGuiZiMen);
    this[opens ? 'openV' : 'closeV'](Is.PGuiZiMen);
    level.displayImg(opens ? 'guiZiMenOn' : 'guiZiMen', level.guiZiMen);
    const isSpent = level.pFun3();
    // The cue is off while the door has just been opened, and comes back when it is shut with
    // something still to do.
    level.lockerCue.active = !opens && !isSpent;
    if (!isSpent) level.getSoundMgr().playD2556();
    else {
      hide(level.huaOff);
      // Shutting the door for good is a step of its own, apart from stowing the flowers, and it
      // plays no door sound.
      level.onTipComplete(10);
      this.handleOnce();
    }
    return isSpent;
  }
  #stowFlowers(): void {
    const { level } = this;
    // A shut locker counts as a wrong move: the flowers go back and no flag changes.
    if (!this.getV(Is.PGuiZiMen)) {
      showWayBack(level.hua, () => this.moveToPreLayer(level.hua));
      return level.onCompleteMisdirect();
    }
    swap(level.hua, level.huaOff);
    this.closeV(Is.PHua);
    this.#complete(4, level.huaOff);
    // The door stands open at this point, so the cue now asks for the tap that shuts it.
    level.lockerCue.active = true;
  }

  #screwSeat(): void {
    const { level } = this;
    hide(level.luoSiDao);
    this.closeV(Is.PLuoSiDao);
    level.onTipComplete(7);
    this.handleOnce();
    level.skeLuoSiDao.active = true;
    bones.playOnceX(level.skeLuoSiDao, 'play_3');
    // When the screw's animation ends, it and the screwdriver are both put away.
    bones.playOnceX(level.skeDingZi, 'play', () => hide(level.skeLuoSiDao, level.skeDingZi));
    this.#raiseSeat();
    level.getSoundMgr().playN2559();
  }
  #raiseSeat(): void {
    bones.playMulAniAndLastLoop(this.level.skeYiZi, 'play_2', 'idle_2');
  }

  #wireCamera(): void {
    const { level } = this;
    // Returns a handler that shows or hides the photo. It answers false, so the photo can be
    // opened and closed repeatedly until it is deleted.
    const showPhoto = (isShown: boolean) => () => {
      level.zhaoPianView.active = isShown;
      return false;
    };
    this.touchClick(level.boxBiLu, showPhoto(true));
    this.touchClick(level.boxClose, showPhoto(false));
    this.touchClick(level.boxDel, () => {
      hide(level.zhaoPianView, level.snapshot, level.recording);
      // Without this a tap on the camera would open the deleted photo again.
      this.closeCanClick(level.boxBiLu);
      this.closeV(Is.PZhaoPian);
      this.#complete(8, level.snapshot);
    });
  }

  #wireCart(): void {
    const { level } = this;
    // The bottle and the two cups may come in any order; pFun4 is asked after each and decides
    // whether the cart is done.
    for (const name of ['jiuPing', 'beiZi', 'beiZi2'] as const)
      this.#drag(level[name], level.boxCanZhuoBottom, () => {
        if (name === 'jiuPing') this.openV(Is.PJiuPing);
        else level[name].parent = level.beiZiLayer;
        this.#setDown(level[name], served[name]);
        if (level.pFun4()) this.#complete(5, level.beiZi);
        else this.#react();
      });
  }

  // The meal, the cockpit and the toilet have no part in this flight: nothing calls what follows.

  dragRou(): void {
    const { level } = this;
    for (const [i, steak] of [level.rou, level.rou2].entries())
      this.#drag(steak, level.boxCanZhuoTop, () => {
        // The first steak lands at x 323 and the second at 390, whichever is served first.
        this.#setDown(steak, { x: [323, 390][i], y: -113 });
        this.rouCount++;
        this.#checkMeal();
      });
  }
  dragMian(): void {
    const { level } = this;
    // The noodles and the screwdriver share one target, and both end by raising the seat.
    this.#drag(level.mian, level.boxHuaiYiZi, () => {
      hide(level.mian);
      this.closeV(Is.PMian);
      this.#checkMeal();
      this.#raiseSeat();
      level.getSoundMgr().playT2558();
    });
  }
  #checkMeal(): void {
    if (this.level.pFun5()) this.#complete(6, this.level.boxCanZhuoTop);
  }
  closeJiaShiMen(): void {
    const { level } = this;
    this.closeV(Is.PJiaShiMen);
    level.displayImg('jiaShiMen', level.jiaShiMen);
    level.getSoundMgr().playD2556();
  }
  /** For a cup that was dropped on "boxMaTong". */
  flushBeiZi(cup: Node): void {
    const { level } = this;
    // With the door shut the cup goes back and nothing else changes.
    if (!this.getV(Is.PCeSuoMen)) return this.moveToPreLayer(cup);
    // Each cup has its own spot, so the two do not cover each other.
    const position = cup === level.beiZi ? { x: 473, y: -182 } : { x: 512, y: -200 };
    Object.assign(cup, { parent: level.beiZiMTLayer, position, opacity: 0 });
    level.getSoundMgr().playX2557();
    animate(cup, 1, to(0.3, { opacity: 255 }));
  }
}
