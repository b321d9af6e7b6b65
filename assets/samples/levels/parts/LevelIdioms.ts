/*
 * Builds the idiom grid on load and, once ready, opens it to clicks and starts the clock. Pause
 * and resume events remove and restart that clock. The colours are made by tinting one shared
 * picture.
 */
import type { Node } from '#engine';
import { picturesOf } from '#levels/entry/levelFiles.ts';
import { colorKeys, WriteLevel_Neft_YuJuZhaoQiQuan } from '#levels/kits/words/WriteLevel_Neft_YuJuZhaoQiQuan.ts';
import { PlainLevel } from './PlainLevel.ts';

const { boundBox } = picturesOf('_LevelCommon/WriteLevel_ImageTipPeripheral', ['boundBox']);
const tints = [
  ...[0xffb0a0, 0x9fd8ff, 0xffe070, 0xa8e890, 0xe0b8ff, 0xffc080, 0x88e8e0, 0xffb8dc],
  ...[0xd0e860, 0xb0bcff, 0xe8c8a0, 0x78d8a8, 0xff9880, 0x80c0e8, 0xf0b840, 0xc8a0e0],
];

/** Sixteen idioms fill the grid. */
export class LevelIdioms extends WriteLevel_Neft_YuJuZhaoQiQuan(PlainLevel) {
  /**
   * Maps every colour key to the same picture, so the keys still work as picture names.
   */
  static resUtils = Object.fromEntries(colorKeys.map(key => [key, boundBox]));

  initGameOnLoad(): void {
    this.initData();
    this.createGridBorad();
    this.setTimeTitle(this.titleTime);
    this.isShowTestBtn();
  }
  init_onReady(): void {
    this.clickGrid();
    this.runTitleTime();
    this.clickTestBtn();
    this.eventOn('LevelRequirePause', this.removeTitleTime);
    this.eventOn('LevelRequireGoOn', this.runTitleTime);
    // The 60 is added to titleTime itself before it is shown, so later counting goes on from the
    // new value.
    this.eventOn('LevelRequireAddTime', () => this.setTimeTitle((this.titleTime += 60)));
  }
  /** One pale picture serves for all colours. */
  setSpriteFrameByResUtilsName(ground: Node, key: string): void {
    super.setSpriteFrameByResUtilsName(ground, key);
    ground.setSize(this.gridWidth, this.gridHeight);
    // The key's place in colorKeys picks the tint: the third key gets 0xffe070. A key without a
    // tint at its index would get undefined.
    ground.color = tints[colorKeys.indexOf(key)];
  }
}
