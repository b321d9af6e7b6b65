import { animate, forever, type Node, settings, stopAnimations, to } from '#engine';
import { BaseComponent } from '#framework';

const headings = ['topCar', 'downCar', 'leftCar', 'rightCar'] as const;

/** A car that drives its round for ever, day and night. */
export class HallItemCar extends BaseComponent {
  static settings = settings('moveSpeed', {
    pathLayer: 'node',
    topCar: 'node',
    downCar: 'node',
    leftCar: 'node',
    rightCar: 'node',
  });
  /** Units in a second. */
  moveSpeed = 100;
  topCar: Node | null = null;
  downCar: Node | null = null;
  leftCar: Node | null = null;
  rightCar: Node | null = null;
  /**
   * Its children are the corners. The car takes on the scale of each, and the name of what stands in it tells which way
   * the car looks from there on.
   */
  pathLayer: Node | null = null;
  #rest: Partial<Node> = {};

  onStart(): void {
    const { node } = this;
    this.#rest = { x: node.x, y: node.y, scale: node.scale };
    const corners = this.pathLayer?.children ?? [];
    if (corners.length < 2) return;
    const points = corners.map(corner => node.parent!.toLocal(corner.worldPosition));
    const legs = points.slice(1).flatMap((end, i) => {
      const start = points[i];
      return [
        () => this.#look(corners[i].children[0]?.name),
        to(Math.hypot(end.x - start.x, end.y - start.y) / this.moveSpeed, {
          position: end,
          scale: corners[i + 1].scale,
        }),
      ];
    });
    const begin = () => {
      node.position = points[0];
      node.scale = corners[0].scale;
    };
    animate(node, forever(begin, ...legs, 0.12));
  }
  /** Back to where it stood before its first round. */
  stopCar(): void {
    stopAnimations(this.node);
    Object.assign(this.node, this.#rest);
  }
  #look(heading?: string): void {
    if (!headings.some(name => name === heading)) return;
    for (const name of headings) if (this[name]) this[name].active = name === heading;
  }
}
