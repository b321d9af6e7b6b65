import { animate, by, Component, type Point, to } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import type { Board } from '../pieces/Piece.ts';

/** How a box comes and goes. */
export class LevelOxlo422_LSXC_ItemBoxAim extends Component {
  declare minLevel: Board;
  moveing = false;
  /** It has arrived at its place. */
  moveToViewFinish = false;

  markoveToViewFinish(): void {
    this.moveToViewFinish = true;
  }

  /** From the side opposite to where it waited. */
  moveTo(place: Point, done?: () => void): void {
    this.moveing = true;
    this.node.position = { x: -this.node.x, y: place.y };
    animate(this.node, to(0.8, { position: place }, 'quintOut'), () => {
      this.moveing = false;
      this.markoveToViewFinish();
      done?.();
    });
  }
  lockAim(done: () => void): void {
    animate(this.node, by(0.4, { y: 500 }), done, () => this.node.destroy());
  }
  /** The lid shuts over its screws, and it flies off. */
  removeSelfAim(shut: () => void, gone: () => void): void {
    const { node } = this;
    const [box, lid] = ['aimNodeBox', 'aimNode_gaiZi'].map(name => node.find(name)!.getComponent(SlotSkeleton)!);
    this.moveing = true;
    lid.node.opacity = 255;
    for (const figure of [box, lid]) figure.play('play');
    box.on('complete', () => {
      this.moveing = false;
      gone();
      node.destroy();
    });
    const hideScrews = () => (node.child('holeLayer')!.active = false);
    animate(node, 0.3, hideScrews, shut, 0.2, () => this.minLevel.audioMgr.playAudio('7554_fly'));
  }
}
