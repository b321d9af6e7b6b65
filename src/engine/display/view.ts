import {
  type Batch,
  type Batcher,
  type DestroyOptions,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Renderer,
  Texture,
  ViewContainer,
} from 'pixi.js';
import { canvasSize, fadeWhole } from './fade.ts';
import { notice } from './page.ts';

/** Vertex order of any number of quads; all pieces share it. */
let indices = new Uint32Array(0);
const indicesFor = (quads: number): Uint32Array => {
  if (indices.length < quads * 6) {
    const corners = [0, 1, 2, 0, 2, 3];
    indices = Uint32Array.from({ length: quads * 12 }, (_, i) => Math.floor(i / 6) * 4 + corners[i % 6]);
  }
  return indices;
};

/** Quads of one texture and one colour. They lie in the node's space, y down. */
export class Piece {
  texture = Texture.EMPTY;
  /** One upright rectangle over the whole texture, or else quads from `positions` and `uvs`. */
  packAsQuad = true;
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  positions = new Float32Array(0);
  uvs = new Float32Array(0);
  attributeSize = 4;
  indexSize = 6;
  opacity = 1;
  view: View | null = null;
  /** How many vertices it had when the batches were built. */
  packedSize = 0;
  #bgr = 0xffffff;

  // what the batcher asks for and keeps
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  readonly roundPixels = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher: Batcher = null!;
  _batch: Batch = null!;

  set tint(rgb: number) {
    this.#bgr = ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16);
  }
  get color(): number {
    const inherited = this.view!.groupColorAlpha;
    const alpha = this.opacity === 1 ? inherited & 0xff000000 : ((inherited >>> 24) * this.opacity) << 24;
    return alpha | this.#bgr;
  }
  get blendMode() {
    return this.view!.groupBlendMode;
  }
  get transform() {
    return this.view!.groupTransform;
  }
  get indices(): Uint32Array {
    return indicesFor(this.indexSize / 6);
  }

  rectangle(texture: Texture, left: number, top: number, right: number, bottom: number): void {
    this.texture = texture;
    this.packAsQuad = true;
    this.attributeSize = 4;
    this.indexSize = 6;
    this.bounds.minX = left;
    this.bounds.minY = top;
    this.bounds.maxX = right;
    this.bounds.maxY = bottom;
  }

  /** One rectangle around a point, turned by degrees. */
  turned(texture: Texture, x: number, y: number, width: number, height: number, angle: number): void {
    if (this.positions.length !== 8) {
      this.positions = new Float32Array(8);
      this.uvs = new Float32Array(8);
      this.packAsQuad = false;
    }
    if (texture !== this.texture) {
      const { x0, y0, x1, y1, x2, y2, x3, y3 } = texture.uvs;
      this.uvs.set([x0, y0, x1, y1, x2, y2, x3, y3]);
      this.texture = texture;
    }
    const turn = (angle * Math.PI) / 180;
    const cos = Math.cos(turn) / 2;
    const sin = Math.sin(turn) / 2;
    const ax = width * cos;
    const ay = width * sin;
    const bx = -height * sin;
    const by = height * cos;
    const { positions } = this;
    positions[0] = x - ax - bx;
    positions[1] = y - ay - by;
    positions[2] = x + ax - bx;
    positions[3] = y + ay - by;
    positions[4] = x + ax + bx;
    positions[5] = y + ay + by;
    positions[6] = x - ax + bx;
    positions[7] = y - ay + by;
  }

  /** Four corners a quad. The room for them grows in steps, so that a text that changes seldom changes the batch. */
  quads(texture: Texture, positions: number[], uvs: number[]): void {
    this.texture = texture;
    this.packAsQuad = false;
    const size = Math.ceil(Math.max(1, positions.length / 8) / 4) * 32;
    if (this.positions.length < size || this.positions.length > size * 2) {
      this.positions = new Float32Array(size);
      this.uvs = new Float32Array(size);
      this.attributeSize = size / 2;
      this.indexSize = (size / 8) * 6;
    } else this.positions.fill(0);
    this.positions.set(positions);
    this.uvs.set(uvs);
  }
}

/** A node's place in the renderer. It shows the node's own pieces under its children without an object for each. */
export class View extends ViewContainer {
  readonly renderPipeId = 'node';
  readonly batched = true;
  pieces: readonly Piece[] = [];
  /** Set until the renderer has laid out the pieces anew. */
  isNew = true;
  #opacity = 1;
  #fadesWhole = false;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  /** Also to be called when a piece itself has changed. */
  show(pieces: readonly Piece[]): void {
    if (pieces !== this.pieces) {
      this.pieces = pieces;
      this.isNew = true;
    }
    for (const piece of pieces) {
      piece.view = this;
      notice(piece);
    }
    this.onViewUpdate();
  }

  get fadesWhole(): boolean {
    return this.#fadesWhole;
  }
  set fadesWhole(on: boolean) {
    this.#fadesWhole = on;
    this.fade(this.#opacity);
  }
  /** 0 to 1. */
  fade(opacity: number): void {
    this.#opacity = opacity;
    const hasParts = this.children.length > 0 || this.pieces.length > 1;
    const isWhole = this.#fadesWhole && hasParts && canvasSize.bytes > 0 && opacity > 0 && opacity < 1;
    this.alpha = isWhole ? 1 : opacity;
    fadeWhole(this, isWhole ? opacity : null);
  }
  destroy(options?: DestroyOptions): void {
    fadeWhole(this, null);
    super.destroy(options);
  }

  updateBounds(): void {
    this._bounds.clear();
    for (const { packAsQuad, bounds, positions } of this.pieces)
      if (packAsQuad) this._bounds.addFrame(bounds.minX, bounds.minY, bounds.maxX, bounds.maxY);
      else this._bounds.addVertexData(positions, 0, positions.length);
  }
}

class NodePipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'node' } as const;
  #renderer: Renderer;

  constructor(renderer: Renderer) {
    this.#renderer = renderer;
  }

  addRenderable(view: View, instructions: InstructionSet): void {
    view.isNew = false;
    for (const piece of view.pieces) {
      piece.packedSize = piece.attributeSize;
      this.#renderer.renderPipes.batch.addToBatch(piece, instructions);
    }
  }

  updateRenderable(view: View): void {
    for (const piece of view.pieces) piece._batcher.updateElement(piece);
  }

  /** True when the batches have to be built anew. */
  validateRenderable(view: View): boolean {
    if (view.globalDisplayStatus < 7) return false;
    return (
      view.isNew ||
      view.pieces.some(
        piece =>
          piece.packedSize !== piece.attributeSize || !piece._batcher.checkAndUpdateTexture(piece, piece.texture),
      )
    );
  }

  destroy(): void {}
}
extensions.add(NodePipe);
