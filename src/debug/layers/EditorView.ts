import { Component, loop, type Node, Sprite } from '#engine';
import { LoaderUtils, Log } from '#framework';

type LevelScript = Component & { initEditorPirn?(): void };

/** Helps to preview a level's pictures. */
export class EditorView extends Component {
  resetInEditor(): void {
    this.showImg();
  }
  /** The preview is switched off. */
  showImg(): void {}

  /** Ends whether or not the picture came. */
  getImg(url: string, node: Node): Promise<void> {
    return new Promise(done =>
      LoaderUtils.loadRemote(url, 'frame', (error, frame) => {
        const sprite = node.getComponent(Sprite);
        if (error) Log.error('PirnTEXT 图片加载出现错误', error);
        else if (sprite) sprite.frame = frame;
        else Log.error('PirnTEXT 不是一个图片节点', node.name);
        done();
      }),
    );
  }

  /** Lets the script that is named like the scene prepare itself. */
  initEditorPirn(): void {
    const level: LevelScript | null | undefined = loop.scene?.getComponentInChildren(loop.scene.name);
    if (!level?.initEditorPirn) return;
    Log.log('PirnTEXT', '编辑器初始化');
    try {
      this.nodeMount(level);
      level.initEditorPirn();
    } catch (error) {
      Log.error('PirnTEXT', error);
    }
  }
  nodeMount(component: Component): void {
    component.node.walk(node => Object.assign(component, { [node.name]: node }));
  }
  findNodes(name: string): Node[] {
    const found: Node[] = [];
    loop.scene?.walk(node => node.name === name && found.push(node));
    return found;
  }
}
