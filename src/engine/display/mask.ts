/*
 * Cuts what a node shows to some shapes, in two ways that have to agree. For the screen, `changed`
 * redraws the shapes into one drawing, which serves as the view's mask. For touches, `shows`
 * calculates from the same shapes or the node's box, so it needs no drawing and also answers
 * without a screen.
 */
import { Graphics as Drawing } from 'pixi.js';
import { Component, withSettings } from '../component.ts';
import { type Box, isInPolygon, type Point } from '../geometry.ts';
import { screen } from '../screen.ts';

/** A polygon, a circle or a rectangle, in a node's own space. */
export type Shape = readonly Point[] | (Point & { radius: number }) | Box;

/** Shows its node and what lies inside only within some shapes, or only outside them. Touches keep to what is shown. */
export class Mask extends withSettings(Component, {
  /** The node's box is cut to an ellipse. */
  ellipse: false,
  /** Instead of the node's box. An empty list shows nothing, inverted everything. */
  shapes: null as readonly Shape[] | null,
  inverted: false,
}) {
  #drawing: Drawing | null = null;

  onMade(): void {
    this.node.on('size-changed', this.changed, this);
    this.changed();
  }
  onDestroy(): void {
    if (!this.node.isValid) return;
    this.node.offReceiver(this);
    // The view lets go of the mask first, so that it never holds a destroyed drawing.
    this.node.view.mask = null;
    this.#drawing?.destroy();
  }

  shows(world: Point): boolean {
    const point = this.node.toLocal(world);
    const isInside = this.shapes
      ? this.shapes.some(shape => covers(shape, point))
      : this.ellipse
        ? coversEllipse(this.node.ownBox, point)
        : covers(this.node.ownBox, point);
    return isInside !== this.inverted;
  }

  changed(): void {
    if (!screen.isDrawn) return;
    const { view, ownBox } = this.node;
    if (!this.enabled) {
      view.mask = null;
      // The drawing stays a child of the view, so without its role as mask it would appear as a
      // plain filled shape.
      if (this.#drawing) this.#drawing.visible = false;
      return;
    }
    if (!this.#drawing) {
      this.#drawing = new Drawing();
      // Pixi's y runs downwards, the node's upwards.
      this.#drawing.scale.y = -1;
      view.addChild(this.#drawing);
    }
    const drawing = this.#drawing.clear();
    drawing.visible = true;
    if (this.shapes) {
      for (const shape of this.shapes) {
        if (isPolygon(shape)) drawing.poly(shape as Point[]);
        else if ('radius' in shape) drawing.circle(shape.x, shape.y, shape.radius);
        else drawing.rect(shape.x, shape.y, shape.width, shape.height);
        drawing.fill();
      }
    } else {
      const { x, y, width, height } = ownBox;
      if (this.ellipse) drawing.ellipse(x + width / 2, y + height / 2, width / 2, height / 2).fill();
      else drawing.rect(x, y, width, height).fill();
    }
    view.setMask({ mask: drawing, inverse: this.inverted });
  }
}

const isPolygon = (shape: Shape): shape is readonly Point[] => Array.isArray(shape);

/**
 * Edges count as inside. Polygons are sorted out first, since an array has neither `radius` nor a
 * width.
 */
const covers = (shape: Shape, point: Point): boolean => {
  const { x, y } = point;
  if (isPolygon(shape)) return isInPolygon(point, shape);
  if ('radius' in shape) return Math.hypot(x - shape.x, y - shape.y) <= shape.radius;
  return x >= shape.x && x <= shape.x + shape.width && y >= shape.y && y <= shape.y + shape.height;
};

/**
 * Scales the box so that the ellipse becomes a circle of radius 1: in a box from 0 to 100, x = 100
 * gives 100 / 50 - 1 = 1, just inside at mid-height. A box without width or height covers nothing,
 * as the division gives NaN or infinity.
 */
const coversEllipse = (box: Box, { x, y }: Point): boolean =>
  Math.hypot((x - box.x) / (box.width / 2) - 1, (y - box.y) / (box.height / 2) - 1) <= 1;
