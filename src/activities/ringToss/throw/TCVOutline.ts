import { Component, type Point, polygonsMeet, settings } from '#engine';

/** Where a ring or a box counts as being. It follows its node's place, not its turn or scale. */
export class TCVOutline extends Component {
  static settings = settings('points');

  points: Point[] = [];

  meets(other: TCVOutline): boolean {
    return polygonsMeet(this.#inWorld(), other.#inWorld());
  }
  #inWorld(): Point[] {
    const { x, y } = this.node.worldPosition;
    return this.points.map(point => ({ x: x + point.x, y: y + point.y }));
  }
}
