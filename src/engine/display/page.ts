import {
  type Container,
  ExtensionType,
  extensions,
  type GLTextureUploader,
  type RenderGroup,
  TextureSource,
} from 'pixi.js';
import { pictureBudget } from '../budget.ts';
import { report } from '../log.ts';
import type { Piece } from './view.ts';

/** In pixels. */
export interface PageSize {
  width: number;
  height: number;
  mipmaps?: boolean;
}

/** Milliseconds until a page that could not be unpacked is tried again. */
const pause = 1000;

let pinhole: CanvasRenderingContext2D | null = null;

/** Safari gives back a bitmap's memory only when it was drawn at least once. */
export const discard = (bitmap: ImageBitmap): void => {
  pinhole ??= Object.assign(document.createElement('canvas'), { width: 1, height: 1 }).getContext('2d');
  pinhole!.drawImage(bitmap, 0, 0);
  bitmap.close();
};

/**
 * A page of pictures. Unpacked they would fill a phone's memory, so that only their files are kept: a page is unpacked
 * when it is to be shown, and freed by the budget. Its textures stay valid all the while.
 */
export class Page extends TextureSource {
  uploadMethodId = 'page';
  readonly bytes: number;
  readonly decode: () => Promise<ImageBitmap>;
  /** From the unpacking until the graphics card has it. */
  bitmap: ImageBitmap | null = null;
  /** Nothing is left to wait for. */
  isReady = false;
  #unpacking: Promise<void> | null = null;
  #hasFailed = false;

  constructor({ width, height, mipmaps = false }: PageSize, decode: () => Promise<ImageBitmap>) {
    super({ width, height, autoGenerateMipmaps: mipmaps });
    this.bytes = Math.ceil(width * height * 4 * (mipmaps ? 4 / 3 : 1));
    this.decode = decode;
  }

  unpack(): Promise<void> {
    const unpacking = (this.#unpacking ??= this.decode().then(
      bitmap => {
        // freed in the meantime
        if (this.#unpacking !== unpacking) return discard(bitmap);
        this.bitmap = bitmap;
        this.isReady = true;
        this.update();
      },
      error => {
        if (!this.#hasFailed) report.error('A picture could not be unpacked', error);
        // the game goes on without it
        this.#hasFailed = this.isReady = true;
        setTimeout(() => {
          if (this.#unpacking === unpacking) this.#unpacking = null;
          isOutdated = true;
        }, pause);
      },
    ));
    return unpacking;
  }

  free(): void {
    this.unload();
    if (this.bitmap) discard(this.bitmap);
    this.bitmap = this.#unpacking = null;
    this.isReady = false;
    isOutdated = true;
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'page' },
  id: 'page',
  upload(source, glTexture, gl) {
    const page = source as Page;
    const { target, internalFormat, format, type } = glTexture;
    if (page.bitmap) gl.texImage2D(target, 0, internalFormat, format, type, page.bitmap);
    // a batch may still name a page of which it draws nothing any more
    else gl.texImage2D(target, 0, internalFormat, 1, 1, 0, format, type, null);
    page.bitmap?.close();
    page.bitmap = null;
  },
};
extensions.add(uploader);

/** Whether the pages that are shown have to be looked for anew, though no node has come or gone. */
let isOutdated = true;
const soon = new Set<Page>();

/** A piece has changed. */
export const notice = ({ texture: { source } }: Piece): void => {
  if (source instanceof Page && !source.isReady) isOutdated = true;
};

/** Unpacks a page that will be shown, without anybody waiting for it. */
export const unpackSoon = (page: Page): void => {
  soon.add(page);
  isOutdated = true;
};

export const pagesShown = (view: Container & { pieces?: readonly Piece[] }, pages = new Set<Page>()): Set<Page> => {
  if (!view.visible) return pages;
  for (const { texture } of view.pieces ?? []) if (texture.source instanceof Page) pages.add(texture.source);
  for (const child of view.children) pagesShown(child, pages);
  return pages;
};

/** Makes room for all that these views show, and unpacks it. Answers null when they can be drawn at once. */
export const unpackShown = (...views: Container[]): Promise<unknown> | null => {
  const shown = views.reduce((pages, view) => pagesShown(view, pages), new Set<Page>());
  const needed = new Set([...soon, ...shown]);
  soon.clear();
  pictureBudget.use(needed);
  for (const page of needed) page.unpack();
  const missing = [...shown].filter(page => !page.isReady);
  isOutdated = missing.length > 0;
  return isOutdated ? Promise.all(missing.map(page => page.unpack())) : null;
};

/** A camera's subject keeps a group of its own, whose changes the stage's doesn't tell. */
const hasChangedIn = (group?: RenderGroup | null): boolean =>
  !!group && (group.structureDidChange || group.renderGroupChildren.some(hasChangedIn));

/** False while the stage would be drawn with holes. Most frames cost nothing here. */
export const isComplete = (stage: Container): boolean => {
  const hasChanged = isOutdated || hasChangedIn(stage.renderGroup) || pictureBudget.bytes > pictureBudget.limit;
  return !hasChanged || !unpackShown(stage);
};
