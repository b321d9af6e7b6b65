import { Component, Label, Node, Widget } from '#engine';
import { canvasOf, Log } from '#framework';
import { AppConst } from '#host';
import { lacks } from '../lacks.ts';

/** Frames a second, in its node's label. */
class FrameRate extends Component {
  #frames = 0;

  start(): void {
    this.schedule(seconds => {
      this.getComponent(Label)!.text = `${Math.round(this.#frames / seconds)} fps`;
      this.#frames = 0;
    }, 1);
  }
  update(): void {
    this.#frames++;
  }
}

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

  /** Until the scene changes. */
  showDebugStats(): void {
    const canvas = canvasOf();
    if (!canvas || canvas.child('stats')) return;
    const stats = new Node('stats');
    stats.setSize(160, 40);
    stats.zIndex = Number.MAX_SAFE_INTEGER;
    stats.addComponent(Label, { outline: 0x16223a });
    stats.addComponent(Widget, { left: 0, bottom: 0 });
    stats.addComponent(FrameRate);
    canvas.addChild(stats);
  },
};
