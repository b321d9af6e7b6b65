import { type AssetTypes, make, Node } from '#engine';
import { Log, NodeUtils } from '#framework';
import { Collisions } from './classic/Collisions.ts';
import { Figures } from './classic/Figures.ts';
import { ShortCountdown } from './classic/ShortCountdown.ts';
import { centre, LevelJeftBase } from './LevelJeftBase.ts';

declare global {
  interface NodeData {
    /** The key of its picture. */
    spriteFrame_name?: string;
    playDragonBones_config?: { animationName: string; playing: boolean };
  }
}

/** For levels of boards and pieces, which come and go: any node can be given a picture at any time. */
export class LevelOxloBase extends Figures(Collisions(ShortCountdown(LevelJeftBase))) {
  autoSetNodeNameImgLayer: Node | null = null;
  onReady_state_finish = false;

  initGame(): void {
    super.initGame();
    this.initDefaultBg();
    this.initAutoSetNodeNameImgLayer();
  }
  /** The nodes don't become members yet. */
  _initNode_(): void {
    this.layer = this.level_mainLayer = NodeUtils.seekC(this.node, 'level_mainLayer')!;
  }
  initAutoSetNodeNameImgLayer(): void {
    this.autoSetNodeNameImgLayer = this.find_node('autoSetNodeNameImgLayer', this.layer, false);
    if (this.autoSetNodeNameImgLayer) this.autoSetChildrenNodeNameImg(this.autoSetNodeNameImgLayer);
  }

  onReady(): void {
    this.callOnReadyCb();
    this.renderSprite();
    this.displayImage(this.className, this.imageList);
    this.init_onReady();
    this.onReady_state_finish = true;
  }
  isCallOnReadyFnFinish(): boolean {
    return this.onReady_state_finish;
  }
  /** Finds or makes the node of each entry of `imageList`; the one at the path "a/b" becomes the member "a_b". */
  renderSprite(): void {
    for (const entry of this.imageList) {
      const path = [entry].flat().at(-1)!.split('/');
      const node = path.reduce((parent, nodeName) => this.getNode({ nodeName, parent }), this.layer);
      Reflect.set(this, path.join('_'), node);
      if (path.length > 1) node.active = true;
      if (typeof entry === 'string') continue;
      entry[1] = path.join('_');
      node.data.spriteFrame_name = entry[0];
    }
  }

  /** When the level is ready. */
  setImg(key: string, node: Node, done?: () => void): void {
    const url = this.getResUrlByName(key);
    if (!url) return Log.log('ResUtils 中并没有这个key的图片链接 key:', key);
    this.pushOnReadyFn(() => {
      if (!node.isValid) return;
      node.data.spriteFrame_name = key;
      this.displayNetWorkSpriteImageWithUrl(url, node);
      done?.();
    });
  }
  autoSetChildrenNodeNameImg(root: Node): void {
    root.walk(node => this.getResUrlByName(node.name) && this.setImg(node.name, node));
  }
  autoSetChildrenNodeSameImg_allNode(root: Node): void {
    for (const marker of this.find_nodes('allChildrenSetImgName', root)) this.autoSetChildrenNodeSameImg(marker);
  }
  /** The marker's siblings get the picture that its child is called after. */
  autoSetChildrenNodeSameImg(marker: Node): void {
    const key = marker.children[0].name;
    marker.active = false;
    if (!this.getResUrlByName(key)) return;
    for (const node of marker.parent!.children) if (node !== marker) this.setImg(key, node, () => marker.destroy());
  }

  /** One more picture for the level, which waits for it. */
  addLoadImg(key: string, url?: string, done?: () => void): void {
    if (!url) return;
    this.addResUtilsKeyValue(key, url);
    this.loadImg(url, done);
  }
  addResUtilsKeyValue(key: string, url: string): void {
    (this.resUtils[this.className] ??= {})[key] = url;
  }
  loadImg(url: string, done?: () => void): void {
    this.setNetWorkFrameTexture(url, done);
  }

  check_win(): void {
    this.gameFail();
  }
  gameWin(position = centre, delay = 1): void {
    this.hide_countdown_times_label();
    this.winOverEvent(delay, position);
  }
  gameFail(position = centre, delay = 1): void {
    this.replayLevel_icon(delay, position);
  }
  countdown_times_label_endFn(): void {
    this.gameFail();
  }

  /** Doesn't look inside those that it finds. */
  find_nodes(name: string, root?: Node | null): Node[] {
    if (!root) return [];
    return root.name === name ? [root] : root.children.flatMap(child => this.find_nodes(name, child));
  }
  /** Makes an empty one if there is none. */
  getNode({ nodeName, parent }: { nodeName: string; parent: Node }): Node {
    return this.find_node(nodeName, parent, false) ?? parent.addChild(new Node(nodeName));
  }
  createNode({ nodeName, prefab, parent }: { nodeName: string; prefab: AssetTypes['prefab']; parent: Node }): Node {
    return this.find_node(nodeName, parent, false) ?? parent.addChild(make({ ...prefab.data, name: nodeName }));
  }
  setZIndexMax(node: Node, extra = 0): void {
    node.zIndex = node.parent!.children.length - 1 + extra;
  }
}
