import type { SpriteFrame } from '../assetTypes.ts';
import { settings, withSettings } from '../component.ts';
import { greyTexture, whiteTexture } from '../textures.ts';
import { Drawn } from './drawn.ts';
import { Piece } from './view.ts';

/** Shows a picture. One with fixed borders is stretched between them. */
export class Sprite extends withSettings(Drawn, {
  frame: null as SpriteFrame | null,
  mode: 'whole' as 'whole' | 'tiled' | 'bar' | 'radial',
  /** The node takes the picture's size until someone else sets it, or keeps its own. */
  fit: 'picture' as 'picture' | 'node',
  grey: false,
  /** The width of a white rim around the outline of a whole picture. */
  rim: 0,
  /** Bar: where the filled part begins, 0 to 1 from the left or bottom. Radial: in turns, from the right. */
  fillStart: 0,
  /** How much is filled, -1 to 1; radial fills run counter-clockwise. */
  fillRange: 1,
  /** A bar that fills upwards. */
  vertical: false,
  /** Of a radial fill, within the box from its left bottom. */
  fillCentre: [0.5, 0.5] as readonly [number, number],
}) {
  static settings = settings({ frame: 'frame' });

  #piece = new Piece();
  #pieces = [this.#piece];
  #rimmed: Piece[] | null = null;

  onMade(): void {
    this.fit = this.node.width || this.node.height ? 'node' : 'picture';
    super.onMade();
  }

  protected sizeGiven(): void {
    this.fit = 'node';
  }

  protected measure(): void {
    if (this.frame?.width && this.fit === 'picture') this.node.setSize(this.frame.width, this.frame.height);
  }

  protected draw(): readonly Piece[] {
    const { frame, node } = this;
    if (!frame?.texture) return [];
    const texture = this.grey ? greyTexture(frame.texture) : frame.texture;
    const { x, y, width, height } = node.ownBox;
    const top = -y - height;
    this.#piece.tint = node.color;
    if (this.mode === 'whole' && !frame.slice) {
      this.#piece.rectangle(texture, x, top, x + width, -y);
      if (this.rim) {
        this.#rimmed ??= [new Piece(), this.#piece];
        const places = around.flatMap(([dx, dy]) => {
          const [left, upper] = [x + dx * this.rim, top + dy * this.rim];
          return quad(left, upper, left + width, upper + height);
        });
        const parts = around.flatMap(() => quad(0, 0, 1, 1));
        this.#rimmed[0].quads(whiteTexture(frame.texture), places, parts);
        return this.#rimmed;
      }
    } else {
      const shape = this.#shape(frame, width, height);
      const { x0, y0, x2, y2 } = texture.uvs;
      this.#piece.quads(
        texture,
        shape.places.map((place, i) => (i % 2 ? top + place * height : x + place * width)),
        shape.parts.map((part, i) => (i % 2 ? y0 + part * (y2 - y0) : x0 + part * (x2 - x0))),
      );
    }
    return this.#pieces;
  }

  /** Quads as shares of the box, and the shares of the picture that they show, both from the left top. */
  #shape(frame: SpriteFrame, width: number, height: number): { places: number[]; parts: number[] } {
    if (this.mode === 'radial') {
      const places = this.#fan(width, height);
      return { places, parts: places };
    }
    if (this.mode === 'bar') {
      const ends = [this.fillStart, this.fillStart + this.fillRange].map(end => Math.min(1, Math.max(0, end)));
      const [from, to] = ends.sort((a, b) => a - b);
      const places = this.vertical ? quad(0, 1 - to, 1, 1 - from) : quad(from, 0, to, 1);
      return { places, parts: places };
    }
    const columns = this.mode === 'tiled' ? tiles(width, frame.width) : borders(width, frame.width, frame.slice!, 0);
    const rows = this.mode === 'tiled' ? tiles(height, frame.height) : borders(height, frame.height, frame.slice!, 1);
    const places: number[] = [];
    const parts: number[] = [];
    for (const row of rows)
      for (const column of columns) {
        places.push(...quad(column.from, row.from, column.to, row.to));
        parts.push(...quad(column.partFrom, row.partFrom, column.partTo, row.partTo));
      }
    return { places, parts };
  }

  /** The swept part of the box as thin triangles around the centre, cut at its corners. */
  #fan(width: number, height: number): number[] {
    const [cx, cy] = [this.fillCentre[0], 1 - this.fillCentre[1]];
    const range = Math.min(1, Math.max(-1, this.fillRange));
    const [from, to] = [this.fillStart, this.fillStart + range].sort((a, b) => a - b).map(turn => turn * 2 * Math.PI);
    const turns = [from, to];
    for (const [x, y] of [
      [0, 0],
      [1, 0],
      [1, 1],
      [0, 1],
    ]) {
      const corner = Math.atan2((cy - y) * height, (x - cx) * width);
      for (let turn = corner - 4 * Math.PI; turn < to; turn += 2 * Math.PI) if (turn > from) turns.push(turn);
    }
    const rim = turns
      .sort((a, b) => a - b)
      .map(turn => {
        const dx = Math.cos(turn) / width;
        const dy = -Math.sin(turn) / height;
        const reach = Math.min(
          dx > 1e-9 ? (1 - cx) / dx : dx < -1e-9 ? -cx / dx : Number.POSITIVE_INFINITY,
          dy > 1e-9 ? (1 - cy) / dy : dy < -1e-9 ? -cy / dy : Number.POSITIVE_INFINITY,
        );
        return [cx + dx * reach, cy + dy * reach];
      });
    return rim.slice(1).flatMap((end, i) => [cx, cy, ...rim[i], ...end, ...end]);
  }
}

const quad = (x0: number, y0: number, x1: number, y1: number): number[] => [x0, y0, x1, y0, x1, y1, x0, y1];

/** A rim is the picture in white, shifted in all these directions. */
const around = Array.from({ length: 16 }, (_, i) => [Math.cos((i * Math.PI) / 8), Math.sin((i * Math.PI) / 8)]);

interface Strip {
  from: number;
  to: number;
  partFrom: number;
  partTo: number;
}

const tiles = (length: number, picture: number): Strip[] => {
  const count = length / picture;
  return Array.from({ length: Math.ceil(count - 1e-6) }, (_, i) => {
    const part = Math.min(1, count - i);
    return { from: i / count, to: (i + part) / count, partFrom: 0, partTo: part };
  });
};

/** Between its fixed borders the picture stretches; in a box too small for them they shrink alike. */
const borders = (length: number, picture: number, slice: readonly number[], axis: 0 | 1): Strip[] => {
  const [first, last] = [slice[axis], slice[axis + 2]];
  const shrunk = Math.min(1, length / (first + last || 1)) / length;
  const places = [0, first * shrunk, 1 - last * shrunk, 1];
  const parts = [0, first / picture, 1 - last / picture, 1];
  return [0, 1, 2]
    .map(i => ({ from: places[i], to: places[i + 1], partFrom: parts[i], partTo: parts[i + 1] }))
    .filter(strip => strip.to > strip.from);
};
