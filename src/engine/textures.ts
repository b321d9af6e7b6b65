import { CanvasSource, ImageSource, Rectangle, Texture } from 'pixi.js';
import type { SpriteFrame } from './frame.ts';
import type { FrameData } from './manifest.ts';
import { screen } from './screen.ts';

/** Packed pictures have two pixels a design unit. */
const density = 2;

const sources = new Map<string, Promise<ImageSource>>();

/** A page or picture is fetched once; what failed may be asked for again. */
const fetchSource = (url: string): Promise<ImageSource> => {
  let coming = sources.get(url);
  if (!coming) {
    coming = (async () => {
      const response = await fetch(url);
      if (!response.ok) throw new Error(`There is no picture at ${url}`);
      const resource = await createImageBitmap(await response.blob()).catch(() => {
        throw new Error(`What lies at ${url} is no picture`);
      });
      return new ImageSource({ resource, resolution: density, autoGenerateMipmaps: true });
    })();
    sources.set(url, coming);
    coming.catch(() => sources.delete(url));
  }
  return coming;
};

export const loadFrame = async (assetPath: string, data: FrameData, pages: string[]): Promise<SpriteFrame> => {
  const { x, y, width, height, slice } = data;
  const source = screen.isDrawn ? await fetchSource(pages[data.page]) : null;
  const texture = source && new Texture({ source, frame: new Rectangle(x / density, y / density, width, height) });
  return { assetPath, width, height, slice, texture };
};

export const loadPicture = async (url: string): Promise<SpriteFrame> => {
  if (!screen.isDrawn) return { assetPath: url, width: 0, height: 0, texture: null };
  const source = await fetchSource(url);
  return { assetPath: url, width: source.width, height: source.height, texture: new Texture({ source }) };
};

const greys = new WeakMap<Texture, Texture>();

/** The same picture without its colours, made once. */
export const greyTexture = (texture: Texture): Texture => {
  const known = greys.get(texture);
  if (known) return known;
  const { frame, source } = texture;
  const [width, height] = [frame.width, frame.height].map(side => Math.round(side * source.resolution));
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  const [x, y] = [frame.x, frame.y].map(place => place * source.resolution);
  context.drawImage(source.resource as CanvasImageSource, x, y, width, height, 0, 0, width, height);
  const pixels = context.getImageData(0, 0, width, height);
  const { data } = pixels;
  for (let i = 0; i < data.length; i += 4)
    data[i] = data[i + 1] = data[i + 2] = 0.3 * data[i] + 0.59 * data[i + 1] + 0.11 * data[i + 2];
  context.putImageData(pixels, 0, 0);
  const grey = new Texture({ source: new CanvasSource({ resource: canvas, resolution: source.resolution }) });
  greys.set(texture, grey);
  return grey;
};
