import { Graphics as Drawing } from 'pixi.js';
import { Component, settings } from '../component.ts';

/** A pen in the node's own space: paths first, then `stroke` or `fill` for what was laid since the last. */
export class Graphics extends Component {
  static settings = settings('lineWidth', 'lineColor', 'fillColor', 'opacity', 'cap', 'join');
  lineWidth = 4;
  lineColor = 0x000000;
  fillColor = 0xffffff;
  /** Of what is drawn next, 0 to 255. */
  opacity = 255;
  cap: 'butt' | 'round' | 'square' = 'round';
  join: 'miter' | 'round' | 'bevel' = 'round';

  #drawing = new Drawing();
  #isDone = false;

  onMade(): void {
    this.#drawing.scale.y = -1;
    this.node.content = this.#drawing;
    this.node.on('color-changed', this.#tint, this);
    this.#tint();
  }
  onDestroy(): void {
    if (!this.node.isValid) return;
    this.node.offReceiver(this);
    this.node.content = null;
  }
  #tint(): void {
    this.#drawing.tint = this.node.color;
  }

  /** What comes after a stroke or fill is a new path; a fill and a stroke of the same path may follow each other. */
  get #path(): Drawing {
    if (this.#isDone) this.#drawing.beginPath();
    this.#isDone = false;
    return this.#drawing;
  }

  moveTo(x: number, y: number): this {
    this.#path.moveTo(x, y);
    return this;
  }
  lineTo(x: number, y: number): this {
    this.#path.lineTo(x, y);
    return this;
  }
  /** Angles in degrees from the right, counter-clockwise unless asked otherwise. */
  arc(x: number, y: number, radius: number, from: number, to: number, clockwise = false): this {
    this.#path.arc(x, y, radius, (from * Math.PI) / 180, (to * Math.PI) / 180, clockwise);
    return this;
  }
  /** From its left bottom corner. */
  rectangle(x: number, y: number, width: number, height: number): this {
    this.#path.rect(x, y, width, height);
    return this;
  }

  stroke(): this {
    const { lineWidth: width, lineColor: color, cap, join } = this;
    this.#isDone = true;
    this.#drawing.stroke({ width, color, cap, join, alpha: this.opacity / 255 });
    return this;
  }
  fill(): this {
    this.#isDone = true;
    this.#drawing.fill({ color: this.fillColor, alpha: this.opacity / 255 });
    return this;
  }
  clear(): this {
    this.#drawing.clear();
    return this;
  }
}
