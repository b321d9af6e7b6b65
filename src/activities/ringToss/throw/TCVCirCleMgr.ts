/*
 * Keeps the rings of the current play from when they are laid until a finish or a new start clears
 * them. Angle and power come in by events and are merely remembered; the throw event hands both to
 * the rings, which then move by themselves and report when they stop.
 */
import { type AssetTypes, animate, make } from '#engine';
import { Loader2DUtils, Log, qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import { ThrowCirclePlayType, ThrowCirclePrefab } from '../ThrowCircleConst.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';
import { TCVCircle } from './TCVCircle.ts';

/** Degrees between two rings of five. */
const fan = 10;

/** Lays the rings ready, lets them fly and clears them away. */
export class TCVCirCleMgr extends TCVBaseMgr {
  #rings: TCVCircle[] = [];
  #angle = 90;
  #power = 10;

  constructor(view: ThrowCircleView) {
    super(view);
    this.on('ThrowCircleAngleChange', angle => (this.#angle = angle));
    this.on('ThrowCirclePowerChange', power => (this.#power = power));
    this.on('ThrowCircleThrowCircleSuc', () => {
      // For five rings the middle is 2, so an aim of 90 gives 70, 80, 90, 100 and 110; a single
      // ring keeps the aim.
      const middle = (this.#rings.length - 1) / 2;
      for (const [i, ring] of this.#rings.entries()) ring.fly(this.#angle + (i - middle) * fan, this.#power);
      qel.AudioCtrl.playSound('RingThrow');
    });
    this.on('ThrowCircleCircleStop', (hits, { node }) => {
      // the box wears it from now on; one that missed lies under the snowmen
      if (hits.length) animate(node, 1 / 30, () => node.destroy());
      else node.moveTo(this.dd.nodeFloor);
      qel.AudioCtrl.playSound(hits.length ? 'RingHit' : 'RingMiss');
    });
    this.on('ThrowCirclePlayFinish', () => {
      const mgr = qel.ThrowCircleMgr;
      this.#clear();
      // After a play of five none is laid, even if free plays are left.
      if (!mgr.isFivePlay() && mgr.getFreePlayTimes() > 0) this.#ready(1);
    });
  }
  handlerThrowCircleGameStart(playType: number): void {
    this.#clear();
    if (playType === ThrowCirclePlayType.PlayWithCircle1) this.#ready(1);
    else if (playType === ThrowCirclePlayType.PlayWithCircle5) this.#ready(5);
    else Log.error('TCVCirCleMgr 不支持的玩法', playType);
  }

  #clear(): void {
    // A ring that hit may have destroyed its node already.
    for (const ring of this.#rings) if (ring.isValid) ring.node.destroy();
    // It must be a new array, not the old one emptied: a load still under way compares its own
    // array with this one to see that it came too late.
    this.#rings = [];
  }
  #ready(count: number): void {
    const { bundle, path } = ThrowCirclePrefab.Circle;
    const rings = this.#rings;
    const lay = ({ data }: AssetTypes['prefab']) => {
      // they may have been cleared away before they came
      while (rings === this.#rings && rings.length < count) {
        const node = make(data);
        this.dd.nodeCircleLayer.addChild(node);
        node.worldPosition = this.dd.nodeCircleBeginPos.worldPosition;
        const ring = node.getComponent(TCVCircle)!;
        ring.layOn(rings.length, this.dd.nodeBackWall.y);
        rings.push(ring);
      }
    };
    Loader2DUtils.loadPrefabSuc(bundle, path, lay, this.view);
    this.view.emit('ThrowCircleEventReadyCircle', count);
  }
}
