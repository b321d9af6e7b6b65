import { CanvasSource, ExtensionType, extensions, type GLTextureUploader, Texture } from 'pixi.js';
import { pictureBudget } from '../budget.ts';

const family = '"PingFang SC", "Noto Sans CJK SC", "Noto Sans SC", "Microsoft YaHei", system-ui, sans-serif';
const pageSize = 1024;
/** More pages than a long evening of reading needs; then all are written anew with what is still shown. */
const mostPages = 4;

const newCanvas = (size: number): CanvasRenderingContext2D => {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = size;
  return canvas.getContext('2d', { willReadFrequently: true })!;
};
const pen = typeof document === 'undefined' ? null : newCanvas(1);

const fontOf = (pixels: number, bold: boolean) => `${bold ? 'bold ' : ''}${pixels}px ${family}`;

const inks = new Map<string, TextMetrics>();

/** A character's measures at a font size of 100. */
const inkOf = (char: string, bold: boolean): TextMetrics => {
  const key = bold ? char : `${char} thin`;
  let ink = inks.get(key);
  if (!ink) {
    pen!.font = fontOf(100, bold);
    inks.set(key, (ink = pen!.measureText(char)));
  }
  return ink;
};

/** How far a character moves the pen, in shares of the font size; without a screen a plain estimate. */
export const advance = (char: string, bold: boolean): number =>
  pen ? inkOf(char, bold).width / 100 : isWide(char) ? 1 : 0.56;

/** Chinese signs and their punctuation, which stand in squares and may be parted anywhere. */
export const isWide = (char: string): boolean => char >= '\u2e80';

/** A drawn character: its place on the page, and where it lies around the pen, all in pixels. */
export interface Glyph {
  page: Page;
  x: number;
  y: number;
  width: number;
  height: number;
  left: number;
  top: number;
}

/** Only the rows that have new characters go to the graphics card. */
class PageSource extends CanvasSource {
  uploadMethodId = 'letters';
  top = pageSize;
  bottom = 0;
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'letters' },
  id: 'letters',
  upload(source, glTexture, gl, webGLVersion) {
    const { top, bottom } = source as PageSource;
    const canvas = source.resource as HTMLCanvasElement;
    const { target, format, type } = glTexture;
    if (glTexture.width === pageSize && webGLVersion === 2) {
      const context = gl as WebGL2RenderingContext;
      context.pixelStorei(context.UNPACK_SKIP_ROWS, top);
      context.texSubImage2D(target, 0, 0, top, pageSize, bottom - top, format, type, canvas);
      context.pixelStorei(context.UNPACK_SKIP_ROWS, 0);
    } else gl.texImage2D(target, 0, glTexture.internalFormat, format, type, canvas);
    glTexture.width = glTexture.height = pageSize;
  },
};
extensions.add(uploader);

class Page {
  readonly bytes = pageSize * pageSize * 4;
  readonly context = newCanvas(pageSize);
  readonly source = new PageSource({ resource: this.context.canvas });
  readonly texture = new Texture({ source: this.source });
  #x = 0;
  #y = 0;
  #row = 0;

  /** A free place, or null when the page is full. */
  take(width: number, height: number): { x: number; y: number } | null {
    if (this.#x + width > pageSize) {
      this.#x = 0;
      this.#y += this.#row;
      this.#row = 0;
    }
    if (this.#y + height > pageSize) return null;
    const place = { x: this.#x, y: this.#y };
    this.#x += width;
    this.#row = Math.max(this.#row, height);
    return place;
  }
}

/**
 * Characters in white, drawn once for each size in device pixels, side by side on few pages: all texts of a screen go
 * out in one batch, and one that changes costs no texture. (The renderer's own dynamic fonts draw at one large size,
 * which fills a page with twenty Chinese signs and blurs small ones.)
 */
class Glyphs {
  #pages: Page[] = [];
  #known = new Map<string, Glyph | null>();
  /** Grows when the pages are written anew: what was laid out before has to be drawn again. */
  edition = 0;
  /** How many pages the texts on the screen took when they were last written anew. */
  #needed: number | null = null;

  get isFull(): boolean {
    return this.#needed !== null && this.#pages.length > Math.max(mostPages, this.#needed + 1);
  }

  /** `outline` is the width of the stroke around the character, 0 for the character itself. Null for blanks. */
  get(char: string, pixels: number, bold: boolean, outline: number): Glyph | null {
    const key = `${char}${pixels}${bold ? 'b' : ' '}${outline}`;
    let glyph = this.#known.get(key);
    if (glyph === undefined) {
      glyph = this.#draw(char, pixels, bold, outline);
      this.#known.set(key, glyph);
    }
    return glyph;
  }

  #draw(char: string, pixels: number, bold: boolean, outline: number): Glyph | null {
    const ink = inkOf(char, bold);
    const scale = pixels / 100;
    const left = Math.floor(-ink.actualBoundingBoxLeft * scale - outline) - 1;
    const top = Math.floor(-ink.actualBoundingBoxAscent * scale - outline) - 1;
    const width = Math.ceil(ink.actualBoundingBoxRight * scale + outline) + 1 - left;
    const height = Math.ceil(ink.actualBoundingBoxDescent * scale + outline) + 1 - top;
    if (ink.actualBoundingBoxRight + ink.actualBoundingBoxLeft <= 0 || width > pageSize || height > pageSize)
      return null;
    let page = this.#pages.at(-1);
    let place = page?.take(width, height);
    if (!page || !place) {
      page = new Page();
      this.#pages.push(page);
      pictureBudget.add(page);
      place = page.take(width, height)!;
    }
    const { context } = page;
    context.font = fontOf(pixels, bold);
    context.fillStyle = context.strokeStyle = '#fff';
    context.lineJoin = 'round';
    context.lineWidth = outline * 2;
    context.save();
    context.beginPath();
    context.rect(place.x, place.y, width, height);
    context.clip();
    if (outline) context.strokeText(char, place.x - left, place.y - top);
    context.fillText(char, place.x - left, place.y - top);
    context.restore();
    page.source.top = Math.min(page.source.top, place.y);
    page.source.bottom = Math.max(page.source.bottom, place.y + height);
    return { page, ...place, width, height, left, top };
  }

  clear(): void {
    for (const page of this.#pages) {
      page.texture.destroy(true);
      pictureBudget.remove(page);
    }
    this.#pages = [];
    this.#known.clear();
    this.#needed = null;
    this.edition++;
  }

  /** Hands new characters to the renderer, once a frame. */
  upload(): void {
    this.#needed ??= this.#pages.length;
    for (const { source } of this.#pages) {
      if (!source.bottom) continue;
      source.update();
      source.top = pageSize;
      source.bottom = 0;
    }
  }
}

export const glyphs = new Glyphs();
