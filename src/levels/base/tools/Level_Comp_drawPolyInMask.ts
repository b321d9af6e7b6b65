import { Component, Mask, type Point } from '#engine';
import { Collider } from '#engine/physics';
import { Shapes } from '../../mixins/nodes/Shapes.ts';

/** Gives its node's mask the shape of a polygon, at first that of the node's collider. */
export class Level_Comp_drawPolyInMask extends Shapes(Component) {
  /** In the node's own space. */
  points: Point[] = [];
  #isDrawn = false;

  onLoad(): void {
    this.initPoints();
  }
  start(): void {
    // what was drawn since it woke is newer
    if (!this.#isDrawn) this.updateDrawPolyInMask(true);
  }

  initPoints(): void {
    this.setPoints(this.getComponent(Collider)?.outlines[0]);
  }
  setPoints(points?: Point[]): void {
    if (points?.length) this.points = points;
  }
  setPointsByWPos(world?: readonly Point[]): void {
    this.setPoints(world?.map(point => this.node.toLocal(point)));
  }

  clear(): void {
    this.#draw([], true);
  }
  /** Adds to what is there, unless told otherwise. */
  updateDrawPolyInMask(clear = false): void {
    this.#draw(this.points, clear);
  }
  drawPolyInMask_2(clear = false): void {
    this.updateDrawPolyInMask(clear);
  }
  #draw(points: Point[], clear: boolean): void {
    this.#isDrawn = true;
    this.drawPolyInMask(this.getComponent(Mask)!, null, points, clear);
  }
}
