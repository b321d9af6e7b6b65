/*
 * Puts a dark sheet over a level and moves chosen nodes into the same layer, noting the parent
 * each came from. The layer starts hidden and without a parent; `initBlackNode` attaches it and
 * loads the picture of the sheet. Showing, lifting and resetting are separate calls, so a reset
 * gives the nodes back but leaves the dark as it is.
 */
import { Node, Sprite } from '#engine';
import type { LevelJeftBase } from '../LevelJeftBase.ts';
import { LevelCCC_BundleMgr } from '../loading/LevelCCC_BundleMgr.ts';
import { LevelCCC_BundleMgrWrapper } from '../loading/LevelCCC_BundleMgrWrapper.ts';
import { LevelOxlo_CCC_DataTypeMgr } from './LevelOxlo_CCC_DataTypeMgr.ts';

declare global {
  interface GameEvents {
    'LevelOxlo_CCC_HighlightLayerMgr.ResetNodeParent': [node: Node];
    'LevelOxlo_CCC_HighlightLayerMgr.CreateBefore': [ground: Node];
    'LevelOxlo_CCC_HighlightLayerMgr.CreateAfter': [ground: Node];
  }
}

type Lifted = LevelOxlo_CCC_DataTypeMgr<{ node: Node; oldParent: Node }>;

/** Dims the level, and lifts chosen nodes above the dark. It takes no touches by itself. */
export class LevelOxlo_CCC_HighlightLayerMgr {
  static readonly EventName = {
    ResetNodeParent: 'LevelOxlo_CCC_HighlightLayerMgr.ResetNodeParent',
    CreateBefore: 'LevelOxlo_CCC_HighlightLayerMgr.CreateBefore',
    CreateAfter: 'LevelOxlo_CCC_HighlightLayerMgr.CreateAfter',
  } as const;

  readonly level: LevelJeftBase;
  readonly blackNode = new Node('blackNode');
  readonly bgNode = this.blackNode.addChild(new Node('bgNode'));
  blackNodeParent: Node;
  readonly #lifted: Lifted;

  /**
   * A store that is handed in is emptied completely by `resetBlackNode`.
   */
  constructor(level: LevelJeftBase, lifted: Lifted = new LevelOxlo_CCC_DataTypeMgr()) {
    this.level = level;
    this.blackNodeParent = level.node;
    this.#lifted = lifted;
    this.blackNode.active = false;
  }

  setBlackNodeParent(parent: Node): void {
    // Only noted for `initBlackNode`; once the layer is attached, `changeParent` moves it.
    this.blackNodeParent = parent;
  }
  getBlackNodeParent(): Node {
    return this.blackNodeParent;
  }
  changeParent(parent: Node): void {
    this.blackNode.parent = this.blackNodeParent = parent;
  }
  initBlackNode(): void {
    const { CreateBefore, CreateAfter } = LevelOxlo_CCC_HighlightLayerMgr.EventName;
    const { level, bgNode } = this;
    Object.assign(bgNode, { color: 0, opacity: 150 });
    // Listeners get the sheet before it has a sprite, and again in the callback once it has its
    // picture and size.
    level.emit(CreateBefore, bgNode);
    new LevelCCC_BundleMgrWrapper(new LevelCCC_BundleMgr()).loadExReSpriteFrame(
      'image/default_sprite_splash',
      frame => {
        bgNode.addComponent(Sprite, { frame }).node.setSize(9999, 9999);
        level.emit(CreateAfter, bgNode);
      },
    );
    this.changeParent(this.blackNodeParent);
  }
  getBlackNode(): Node {
    return this.blackNode;
  }
  getBlackBgNode(): Node {
    return this.bgNode;
  }

  showBlackNode(): void {
    this.blackNode.active = true;
  }
  hideBlackNode(): void {
    this.blackNode.active = false;
  }
  isShow(): boolean {
    // The layer's own flag, which says nothing about whether its parents are active.
    return this.blackNode.active;
  }

  /** It stays where it is seen, and so it does when it is put back. */
  addNodeToBlackChildren(node: Node): void {
    // The old parent has to be noted before the move. Unnamed nodes go under "node", since the
    // store ignores an empty type. Lift a node once between resets: a second record would name the
    // dark layer as its old parent.
    this.#lifted.addData(node.name || 'node', { node, oldParent: node.parent! });
    node.moveTo(this.blackNode);
  }
  resetBlackNode(): void {
    this.#lifted.mapAllData(({ node, oldParent }) => {
      // A node may have been destroyed while it was lifted; it gets no event either.
      if (!node.isValid) return;
      node.moveTo(oldParent);
      this.level.emit(LevelOxlo_CCC_HighlightLayerMgr.EventName.ResetNodeParent, node);
    });
    // Cleared only after the walk, so that another reset moves nothing.
    this.#lifted.clearAllData();
  }
}
