import { CanvasSource, Rectangle, Texture } from 'pixi.js';
import type { SpriteFrame } from './assetTypes.ts';
import { pictureBudget } from './budget.ts';
import { discard, Page, unpackSoon } from './display/page.ts';
import { fetchFile, once } from './files.ts';
import { densityOf, type FrameData, fileOf, type PageData, type PictureNote } from './manifest.ts';
import { screen } from './screen.ts';

const fromFile = <T>(known: Map<string, Promise<T>>, url: string, make: (file: Blob) => Promise<T>): Promise<T> =>
  once(known, url, () =>
    fetchFile(url, file =>
      make(file).catch(() => {
        throw new Error(`What lies at ${url} is no picture`);
      }),
    ),
  );

/** All our pictures are WebP, which says how long it is: from one that broke off browsers make half a picture. */
const isWebp = async (file: Blob): Promise<boolean> => {
  const head = new DataView(await file.slice(0, 8).arrayBuffer());
  // "RIFF"
  if (head.getUint32(0) !== 0x52494646) return false;
  if (head.getUint32(4, true) + 8 !== file.size) throw new Error('It broke off');
  return true;
};

/** Unpacks a file whenever it is to be shown. iOS may lose it while the game is in the background: then it comes anew. */
const unpacker = (url: string, file: Blob) => (): Promise<ImageBitmap> =>
  createImageBitmap(file).catch(() =>
    fetchFile(url, fresh => {
      file = fresh;
      return createImageBitmap(file);
    }),
  );

const pages = new Map<string, Promise<Page>>();

/** Fetches the file alone: nothing is unpacked before it is shown. */
export const loadFrame = async (assetPath: string, data: FrameData, all: PageData[]): Promise<SpriteFrame> => {
  const { width, height, slice, place } = data;
  if (!screen.isDrawn || !place) return { assetPath, width, height, slice, texture: null };
  const density = densityOf(window.screen);
  const [index, ...box] = place;
  const { mipmaps, ...page } = all[index];
  const url = fileOf(page, density);
  const source = await fromFile(pages, url, async file => {
    // a network that wants a login answers everything with its own page
    if (!(await isWebp(file))) throw new Error();
    const pixels = { width: page.width * density, height: page.height * density, mipmaps };
    return new Page(pixels, unpacker(url, file));
  });
  const texture = new Texture({ source, frame: new Rectangle(...box.map(side => side * density)) });
  return { assetPath, width, height, slice, texture };
};

/** Without a screen nothing tells how large a picture from an address is, unless a test does. */
export const measure = {
  picture: async (_url: string): Promise<{ width: number; height: number }> => ({ width: 0, height: 0 }),
};

const singles = new Map<string, Promise<SpriteFrame>>();

export const dropPictureRequest = (url: string): void => void singles.delete(url);

export const loadPicture = async (url: string): Promise<SpriteFrame> => {
  if (!screen.isDrawn) {
    const { width, height } = await measure.picture(url);
    return { assetPath: url, width, height, texture: null };
  }
  return fromFile(singles, url, async file => {
    const { pixels, ...size } = await noteOf(file);
    const texture = new Texture({ source: new Page(pixels, unpacker(url, file)) });
    return { assetPath: url, ...size, texture };
  });
};

/** Our own pictures end with a note; a foreign one has a pixel a unit, and may be shown at any size. */
const noteOf = async (file: Blob): Promise<PictureNote> => {
  const note = (await isWebp(file)) && (await file.slice(-256).text()).match(/<picture>(.*)<\/picture>/)?.[1];
  if (note) return JSON.parse(note);
  const bitmap = await createImageBitmap(file);
  const { width, height } = bitmap;
  discard(bitmap);
  return { width, height, pixels: { width, height, mipmaps: true } };
};

/** Has a picture unpacked ahead, and freed only after all others. Answers how to release it. */
export const holdPicture = ({ texture }: SpriteFrame): (() => void) => {
  if (!(texture?.source instanceof Page)) return () => {};
  unpackSoon(texture.source);
  return pictureBudget.hold(texture.source);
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

/** The same picture with a colour laid over it, on a small page of its own. */
const overlaid = (colour: string, how: GlobalCompositeOperation) => {
  const made = new WeakMap<Texture, Texture>();
  const paint = (bitmap: ImageBitmap, { x, y, width, height }: Rectangle): Promise<ImageBitmap> => {
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const context = canvas.getContext('2d', { willReadFrequently: true })!;
    context.drawImage(bitmap, -x, -y);
    context.globalCompositeOperation = how;
    context.fillStyle = colour;
    context.fillRect(0, 0, width, height);
    // that has filled what was clear, too
    context.globalCompositeOperation = 'destination-in';
    context.drawImage(bitmap, -x, -y);
    bitmap.close();
    return createImageBitmap(canvas);
  };
  return (texture: Texture): Texture => {
    const { source, frame } = texture;
    if (!(source instanceof Page)) return texture;
    if (!made.has(texture)) {
      const size = { width: frame.width, height: frame.height, mipmaps: source.autoGenerateMipmaps };
      made.set(texture, new Texture({ source: new Page(size, async () => paint(await source.decode(), frame)) }));
    }
    return made.get(texture)!;
  };
};

export const greyTexture = overlaid('#000', 'saturation');
export const whiteTexture = overlaid('#fff', 'source-over');
