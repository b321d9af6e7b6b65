import type { Node } from '#engine';
import { canvasOf, Log, showFrameRate } from '#framework';
import { AppConst } from '#host';
import { lacks } from '../lacks.ts';

export const DebugUtils = {
  /** Stands in the condition of code that must not be shipped, and makes a noise there. */
  isDebug(text = ''): true {
    Log.error(`DebugUtils 测试代码 ${text}`);
    return true;
  },
  openGameAllLevel: (_gameId: number, _count: number): void => lacks('chapters to unlock'),
};

export const Debug2DUtils = {
  /** The same, too loud to miss. */
  isDebug(text = ''): true {
    for (let i = 0; i < 11; i++) DebugUtils.isDebug(text);
    return true;
  },
  openAllGameAllLevel: (): void => Log.error('DebugUtils openAllGameAllLevel 未完成'),
  isUseManMakeUrl(): boolean {
    const product: { IsLocalClientLoadRemoteResource?: number; ManMakePlatformStr?: string } = AppConst as object;
    return product.IsLocalClientLoadRemoteResource !== 0 && !!product.ManMakePlatformStr;
  },
  getManMakeUrl: (): void => Log.error('DebugUtils getManMakeUrl 未完成'),

  /** A node's id is its place in the tree: "0.2" is the third child of the first. */
  printNameAndUUID(root: Node, above = ''): void {
    for (const [i, child] of root.children.entries()) {
      Log.info('DebugUtils >>>>>>>> 58 ', child.name, `${above}${i}`);
      Debug2DUtils.printNameAndUUID(child, `${above}${i}.`);
    }
  },
  printAllNodeNameTree: (): void => lacks('tree printer'),
  printCanvas: (): void => Log.log('DebugUtils canvas ', canvasOf()),

  showDebugStats: showFrameRate,
};
