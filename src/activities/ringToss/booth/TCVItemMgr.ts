/*
 * Fills the places of the booth from ThrowCircleMgr's list and answers which boxes a ring touches.
 * Stocking clears the places, draws a prize for a box and loads its prefab;
 * ThrowCircleItemLoadFinish follows when the last box stands. A later restock takes over from one
 * that is still loading.
 */
import { make, type Node } from '#engine';
import { Array2DUtils, Log, qel, tbl } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import { ThrowCircleBoxNum, ThrowCircleContainerType } from '../ThrowCircleConst.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';
import { TCVOutline } from '../throw/TCVOutline.ts';
import { TCVContainerInfo } from './TCVContainerInfo.ts';

/** Sets the boxes on their places, and knows which of them a ring touches. */
export class TCVItemMgr extends TCVBaseMgr {
  #boxes: Node[] = [];

  constructor(view: ThrowCircleView) {
    super(view);
    this.on('ThrowCircleAddAwardSuc', this.#stock);
    this.on('ThrowCircleRemoveAward', this.#empty);
    this.#stock();
  }

  getColliderItemList(ring: TCVOutline): TCVOutline[] {
    // A box removed by #empty stays in the list as an invalid node and is passed over here.
    const standing = this.#boxes.filter(box => box.isValid);
    return standing.map(box => box.getComponent(TCVOutline)!).filter(outline => outline.meets(ring));
  }
  getContainerWeightList(ids: readonly number[]): number[] {
    return ids.flatMap(id => tbl.TCContainerTable.findById(id)?.weight ?? []);
  }

  #place(place: number): Node | null {
    return this.view.getC(`place${place}`);
  }
  #empty(place: number): void {
    this.#place(place)?.destroyAllChildren();
  }
  #load(look: number, done: (box: Node) => void): void {
    const path = `ThrowCircleRes/Prefab/RewardBox${look}`;
    qel.PrefabLoadAss.loadPrefabWithBlock('AllView', path, prefab => done(make(prefab.data)), this.view);
  }
  #stock(): void {
    for (let place = 1; place <= ThrowCircleBoxNum; place++) this.#empty(place);
    // A new array marks this stocking. A box that arrives after another restock finds a different
    // array in #boxes and is destroyed, so a place doesn't get two boxes.
    const boxes: Node[] = [];
    this.#boxes = boxes;
    const wanted = qel.ThrowCircleMgr.getAwardInfoList().flatMap(({ containterId, place, randomBoxId }) => {
      // The prize is drawn anew on each stocking, apart from the itemId in the list.
      const itemId = Array2DUtils.randomVal(qel.ThrowCircleMgr.getContainerPrizes(containterId, place));
      if (!itemId) return [];
      return { randomBoxId, info: { type: ThrowCircleContainerType.Box, containerId: containterId, itemId, place } };
    });
    // Without this an empty booth would load nothing and the game would never become ready.
    if (!wanted.length) this.view.emit('ThrowCircleItemLoadFinish');
    for (const { randomBoxId, info } of wanted)
      this.#load(randomBoxId, box => {
        const place = this.#place(info.place);
        if (!place) Log.error('TCVItemMgr 没有这个位置', info.place);
        if (!place || boxes !== this.#boxes) return box.destroy();
        box.addComponent(TCVContainerInfo, { info });
        place.addChild(box);
        if (boxes.push(box) === wanted.length) this.view.emit('ThrowCircleItemLoadFinish');
      });
  }
}
