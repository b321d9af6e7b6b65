/*
 * Shows two kinds of tip over the middle of the board through one shared wrapper: a short notice
 * naming the next target, and guide text that stays. Both pass through #say, which sets prefab and
 * settings before it calls show.
 */
import type { Point } from '#engine';
import type { ShownTip } from '../../base/tools/LevelOxlo_CCC_showTipsMgr.ts';
import { LevelOxlo_CCC_showTipsMgrWrapper } from '../../base/tools/LevelOxlo_CCC_showTipsMgrWrapper.ts';
import { prefabs } from '../board/files.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';

/** What a board says: why a slot stays shut, and the words of the tutorial. */
export class LevelOxlo81_Vrel_TipsInit extends LevelOxlo_CCC_showTipsMgrWrapper {
  readonly #board: Board;

  constructor(board: Board) {
    super(board);
    this.#board = board;
  }

  showNotUnlockNewGridTips(lv: number): void {
    this.setUiConfig({ isSetBgSize: false });
    this.#say(prefabs.lvShowTips, `下一个目标 <color=#ffffff>${lv}</color> 解锁新槽位`, 1.4, { x: 0, y: 330 });
  }
  /** It stays until it is hidden. */
  showGuideTips(text: string, world: Point): ShownTip {
    this.setUiConfig({ bg_w: 56, bg_h: 40, moveY: 0 });
    // The guide hands over a world point, but the tip is a child of nodeMiddle, so the point is
    // converted to that node's coordinates.
    return this.#say(prefabs.guideShowTips, text, 9999, this.#board.controls.nodeMiddle.toLocal(world));
  }
  /**
   * The prefab is taken from the cache without waiting, so it must have been loaded beforehand.
   */
  #say(path: string, text: string, duration: number, position: Point): ShownTip {
    this.setPrefab(this.#board.getAssetsCacheMgr().getAsset(path)!);
    this.setConfig({ text, duration, position, parent: this.#board.controls.nodeMiddle });
    return this.show();
  }
}
