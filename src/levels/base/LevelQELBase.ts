import { type Node, Sprite } from '#engine';
import { Log } from '#framework';
import { LevelJeftBase } from './LevelJeftBase.ts';

/** For scenes whose sprites are called like their pictures: each gets its own when the level is ready. */
export class LevelQELBase extends LevelJeftBase {
  /** The last step of the start; the host's shell takes it. */
  initGameOnLoad(): void {}

  initGame(): void {
    super.initGame();
    this.initGameOnLoad();
  }
  showEditorImage(): void {
    this.autoSetMailLayerChildImg();
    this.initDefaultBg();
  }

  autoSetMailLayerChildImg(): void {
    this.autoSetChildrenNodeNameImg(this.level_mainLayer);
  }
  autoSetChildrenNodeNameImg(root: Node): void {
    root.walk(node => {
      const { name } = node;
      if (this.hadSpriteCom(node) && this.getResUrlByName(name))
        this.pushOnReadyFn(() => node.isValid && this.displayImg(name, node));
    });
  }
  hadSpriteCom(node: Node): Sprite | null {
    return node.getComponent(Sprite);
  }
  displayImg(key: string, node: Node): void {
    const url = this.getResUrlByName(key);
    if (url) this.displayNetWorkSpriteImageWithUrl(url, node);
    else Log.error(`res-${key}${key ? '' : 1}图片不存在，请检查是否需要`);
  }
}
