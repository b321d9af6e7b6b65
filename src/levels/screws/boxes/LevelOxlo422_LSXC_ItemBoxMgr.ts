import type { ItemBox } from './LevelOxlo422_LSXC_ItemBox.ts';

/** The boxes in play, from left to right. */
export class LevelOxlo422_LSXC_ItemBoxMgr {
  readonly itemBoxList: ItemBox[] = [];

  getItemBoxList = () => this.itemBoxList;
  addItemBox(box: ItemBox): void {
    this.itemBoxList.push(box);
  }
  /** Answers the index that it had. */
  removeItemBox(box: ItemBox): number | undefined {
    const index = this.itemBoxList.indexOf(box);
    if (index < 0) return;
    this.itemBoxList.splice(index, 1);
    return index;
  }
  inserItemBox(box: ItemBox, index: number): void {
    if (index >= 0) this.itemBoxList.splice(index, 0, box);
  }
  get isAnyMoving(): boolean {
    return this.itemBoxList.some(box => box.isMoveing());
  }
  get isAnyMovingOrArrived(): boolean {
    return this.isAnyMoving || this.itemBoxList.some(box => box.isMarkoveToViewFinish());
  }

  /** The fullest one that has room, and of two such the left one. */
  getCanPushItemBoxByColor(color: number | undefined): ItemBox | undefined {
    const room = (box: ItemBox) => box.holeMgr.getCanPushHoleNum();
    const fitting = this.itemBoxList.filter(box => color !== undefined && box.color === color && room(box));
    return fitting.sort((a, b) => room(a) - room(b))[0];
  }
}
