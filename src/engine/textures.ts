import {
  CanvasSource,
  ExtensionType,
  extensions,
  type GLTextureUploader,
  Rectangle,
  Texture,
  TextureSource,
  type WebGLRenderer,
} from 'pixi.js';
import type { SpriteFrame } from './assetTypes.ts';
import type { FrameData } from './manifest.ts';
import { design, screen } from './screen.ts';

/** Pixels a design unit: one is enough where the screen shows hardly more, in whatever way the device is held. */
const densityOf = ({ width, height }: { width: number; height: number }) =>
  Math.min(width, height) * devicePixelRatio > design.width * 1.1 ? 2 : 1;

/**
 * A page of pictures. Unpacked they would fill a phone's memory, so that only the file is kept: it is unpacked for the
 * graphics card, which gives up what was long unused, and once more when it is asked for again.
 */
class PageSource extends TextureSource {
  uploadMethodId = 'page';
  file: Blob;
  bitmap: ImageBitmap | null;
  grey: Promise<PageSource> | null = null;
  #isGrey: boolean;

  constructor(file: Blob, bitmap: ImageBitmap, density: number, isGrey = false) {
    super({
      width: bitmap.width / density,
      height: bitmap.height / density,
      resolution: density,
      autoGenerateMipmaps: true,
      autoGarbageCollect: true,
    });
    this.file = file;
    this.bitmap = bitmap;
    this.#isGrey = isGrey;
  }

  async unpack(): Promise<void> {
    this.bitmap = await (this.#isGrey ? greyBitmap(this.file) : createImageBitmap(this.file));
    this.update();
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'page' },
  id: 'page',
  upload(source, glTexture, gl) {
    const page = source as PageSource;
    const { target, internalFormat, format, type } = glTexture;
    if (page.bitmap) {
      gl.texImage2D(target, 0, internalFormat, format, type, page.bitmap);
      page.bitmap.close();
      page.bitmap = null;
    } else {
      gl.texImage2D(target, 0, internalFormat, page.pixelWidth, page.pixelHeight, 0, format, type, null);
      page.unpack();
    }
    glTexture.width = page.pixelWidth;
    glTexture.height = page.pixelHeight;
  },
};
extensions.add(uploader);

const pages = new Map<string, Promise<PageSource>>();
const fresh: PageSource[] = [];

/** Hands a page over that came and is not shown yet: one a frame, so that no screen opens with a burst of them. */
export const uploadNext = (renderer: WebGLRenderer): void => {
  const page = fresh.shift();
  if (page?.bitmap) renderer.texture.initSource(page);
};

/** A page or picture is fetched once; what failed may be asked for again. */
const fetchPage = (url: string, density = 2): Promise<PageSource> => {
  let coming = pages.get(url);
  if (!coming) {
    coming = (async () => {
      const response = await fetch(url);
      if (!response.ok) throw new Error(`There is no picture at ${url}`);
      const file = await response.blob();
      const bitmap = await createImageBitmap(file).catch(() => {
        throw new Error(`What lies at ${url} is no picture`);
      });
      const page = new PageSource(file, bitmap, density);
      fresh.push(page);
      return page;
    })();
    pages.set(url, coming);
    coming.catch(() => pages.delete(url));
  }
  return coming;
};

export const loadFrame = async (assetPath: string, data: FrameData, urls: string[]): Promise<SpriteFrame> => {
  const { x, y, width, height, slice } = data;
  if (!screen.isDrawn) return { assetPath, width, height, slice, texture: null };
  const density = densityOf(window.screen);
  const source = await fetchPage(`${urls[data.page]}@${density}.webp`, density);
  const texture = new Texture({ source, frame: new Rectangle(x, y, width, height) });
  return { assetPath, width, height, slice, texture };
};

/** Without a screen nothing tells how large a picture from an address is, unless a test does. */
export const measure = {
  picture: async (_url: string): Promise<{ width: number; height: number }> => ({ width: 0, height: 0 }),
};

export const loadPicture = async (url: string): Promise<SpriteFrame> => {
  if (!screen.isDrawn) {
    const { width, height } = await measure.picture(url);
    return { assetPath: url, width, height, texture: null };
  }
  const source = await fetchPage(url);
  return { assetPath: url, width: source.width, height: source.height, texture: new Texture({ source }) };
};

let striped: Texture | null = null;

/** Plain to see, in place of a picture that can't be had. */
export const placeholder = (url: string): SpriteFrame => {
  const size = 100;
  if (screen.isDrawn && !striped) {
    const canvas = Object.assign(document.createElement('canvas'), { width: size, height: size });
    const context = canvas.getContext('2d')!;
    context.fillStyle = '#e8c9a0';
    context.fillRect(0, 0, size, size);
    context.strokeStyle = '#b0703c';
    context.lineWidth = 8;
    for (let x = -size; x < size; x += 25) {
      context.moveTo(x, size);
      context.lineTo(x + size, 0);
    }
    context.stroke();
    context.strokeRect(0, 0, size, size);
    striped = new Texture({ source: new CanvasSource({ resource: canvas }) });
  }
  return { assetPath: url, width: size, height: size, texture: striped };
};

const greys = new WeakMap<Texture, Texture>();

/** The same picture without its colours. The first of its page takes a moment: it stays as it is until `ready`. */
export const greyTexture = (texture: Texture, ready: () => void): Texture => {
  const known = greys.get(texture);
  const { source, frame } = texture;
  if (known || !(source instanceof PageSource)) return known ?? texture;
  source.grey ??= greyBitmap(source.file).then(bitmap => new PageSource(source.file, bitmap, source.resolution, true));
  source.grey.then(grey => {
    greys.set(texture, new Texture({ source: grey, frame }));
    ready();
  });
  return texture;
};

const greyBitmap = async (file: Blob): Promise<ImageBitmap> => {
  const bitmap = await createImageBitmap(file);
  const { width, height } = bitmap;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d')!;
  context.drawImage(bitmap, 0, 0);
  context.globalCompositeOperation = 'saturation';
  context.fillStyle = '#000';
  context.fillRect(0, 0, width, height);
  // that has filled what was clear, too
  context.globalCompositeOperation = 'destination-in';
  context.drawImage(bitmap, 0, 0);
  bitmap.close();
  return createImageBitmap(canvas);
};
