/*
 * Moves a node in two separate flights, first to the middle of the mask and then into a slot, both
 * through one private tween on the big layer. Neither flight starts the other: the caller chains
 * them in the callbacks.
 */
import { animate, middleOf, type Node, type Point, stopAnimations, to } from '#engine';

type Done = (node: Node) => void;

/** Flies what was found to the middle of the window, and from there into its slot. */
export class LevelNeft34MoreSZhaoCha_AnimMgr_Orlik5 {
  readonly level: { bgMaskNode: Node; showBigLayer: Node };
  _startToCenterTime = 0.75;
  _centerToAnswerTime = 0.75;

  constructor(level: { bgMaskNode: Node; showBigLayer: Node }) {
    this.level = level;
  }
  setAnimData(toCenter: number, toAnswer: number): void {
    [this._startToCenterTime, this._centerToAnswerTime] = [toCenter, toAnswer];
  }

  moveToStartAndCenter(node: Node, done: Done, bigScale = 1.5): void {
    node.active = true;
    this.#fly(node, this._startToCenterTime, middleOf(this.level.bgMaskNode), bigScale, done);
  }
  /** That is the end of the node. */
  moveToAnswer(node: Node, slot: Node, done: Done): void {
    const scale = (0.95 * slot.width) / (node.width * node.scale);
    // The node is destroyed before `done` hears of it, so the callback must not show or move it
    // again.
    this.#fly(node, this._centerToAnswerTime, slot.worldPosition, scale, () => {
      node.destroy();
      done(node);
    });
  }
  #fly(node: Node, seconds: number, world: Point, scale: number, done: Done): void {
    const layer = this.level.showBigLayer;
    stopAnimations(node);
    node.moveTo(layer);
    // The target comes in world coordinates, but a position counts from the parent, which is now
    // the layer.
    const aim = { position: layer.toLocal(world), scaleX: scale, scaleY: scale };
    animate(node, to(seconds, aim, 'quadOut'), () => done(node));
  }
}
