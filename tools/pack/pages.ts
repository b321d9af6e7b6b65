import { readFile } from 'node:fs/promises';
import { renderAsync } from '@resvg/resvg-js';
import { MaxRectsPacker } from 'maxrects-packer';
import sharp, { type Sharp } from 'sharp';
import { type PictureNote, pixelsAUnit } from '../../src/engine/manifest.ts';
import type { Drawn } from './recipes.ts';
import { hash, placeOf } from './store.ts';

// all sizes are pixels at a density of one, and even, so that they are whole at 1.5 too
const largestPage = 1024;
/** Anything larger has a page to itself: a backdrop or a portrait then comes without its neighbours. */
const largestPacked = { side: 1000, area: 400 * 400 };
const largestIcon = 96;
/** What every phone takes as a texture, at 1.5. */
const largestSide = 2730;

export type Place = { svg: string; x: number; y: number; width: number; height: number };
export interface Page {
  width: number;
  height: number;
  mipmaps?: boolean;
  places: Place[];
}

const even = (length: number) => Math.ceil(length / 2 - 1e-6) * 2;

/** The room that a picture takes; it is drawn to fill that exactly. */
export const roomOf = ({ svg, width, height, detail = 1 }: Drawn): Place => {
  const side = (length: number) => Math.min(largestSide, even(length * detail));
  return { svg, x: 0, y: 0, width: side(width), height: side(height) };
};

const alone = (picture: Drawn): Page => {
  const place = roomOf(picture);
  return { width: place.width, height: place.height, mipmaps: picture.shrinks, places: [place] };
};

/** Between neighbours; the smaller levels of a page with mipmaps need more. */
const gapOf = (mipmaps?: boolean) => (mipmaps ? 6 : 2);

/** Lays pictures that are shown together out on pages. Those that need mipmaps keep to themselves. */
export const layOut = (pictures: Drawn[]): Page[] => {
  const isLarge = (picture: Drawn) => {
    const { width, height } = roomOf(picture);
    return Math.max(width, height) > largestPacked.side || width * height > largestPacked.area;
  };
  const packed = (mipmaps?: true): Page[] => {
    const options = { smart: true, pot: false, square: false, border: 0 };
    const packer = new MaxRectsPacker<Place>(largestPage, largestPage, gapOf(mipmaps), options);
    packer.addArray(pictures.filter(picture => !isLarge(picture) && !picture.shrinks === !mipmaps).map(roomOf));
    return packer.bins.map(({ width, height, rects }) => ({
      width,
      height,
      mipmaps,
      places: rects.map(({ svg, x, y, width, height }) => ({ svg, x, y, width, height })),
    }));
  };
  return [...pictures.filter(isLarge).map(alone), ...packed(), ...packed(true)];
};

export const nameOf = (page: Page): string => hash(JSON.stringify(page));

/** A page as a file. */
export const draw = async (page: Page, density: number): Promise<Buffer> => {
  const image = await paint(page, density);
  const areIcons = page.places.every(place => Math.max(place.width, place.height) <= largestIcon);
  return areIcons ? flatWebp(image) : webp(image, density);
};

/** One picture as a file of its own, which ends with a note of its size. */
export const drawSingle = async (picture: Drawn): Promise<Buffer> => {
  const density = pixelsAUnit.fine;
  const page = alone(picture);
  const pixels = { width: page.width * density, height: page.height * density, mipmaps: page.mipmaps };
  const note: PictureNote = { width: picture.width, height: picture.height, pixels };
  return webp((await paint(page, density)).withXmp(`<picture>${JSON.stringify(note)}</picture>`), density);
};

/** Each picture's rim is repeated into the gap around it, so that no neighbour shines in. */
const paint = async (page: Page, density: number): Promise<Sharp> => {
  const [width, height] = [page.width * density, page.height * density];
  const rim = Math.floor((gapOf(page.mipmaps) * density) / 2);
  const pixels = Buffer.alloc(width * height * 4);
  await Promise.all(
    page.places.map(async place => {
      const [left, top, across, down] = [place.x, place.y, place.width, place.height].map(side => side * density);
      const source = await rasterise(place.svg, across, down);
      for (let y = Math.max(-rim, -top); y < Math.min(down + rim, height - top); y++) {
        const row = Math.min(Math.max(y, 0), down - 1) * across * 4;
        const [first, last] = [row, row + (across - 1) * 4];
        const at = ((top + y) * width + left) * 4;
        source.copy(pixels, at, first, last + 4);
        for (let x = 1; x <= rim; x++) {
          if (x <= left) source.copy(pixels, at - x * 4, first, first + 4);
          if (left + across + x <= width) source.copy(pixels, at + (across - 1 + x) * 4, last, last + 4);
        }
      }
    }),
  );
  return sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } });
};

const rasterise = async (svg: string, width: number, height: number): Promise<Buffer> => {
  const text = await readFile(placeOf(svg), 'utf8');
  const sized = text.replace('<svg ', `<svg width="${width}" height="${height}" preserveAspectRatio="none" `);
  return (await renderAsync(sized, { font: { loadSystemFonts: false } })).pixels;
};

/** Small flat pictures take half the space with a palette, and their edges stay clean. */
const flatWebp = async (image: Sharp): Promise<Buffer> =>
  sharp(await image.png({ palette: true, dither: 0 }).toBuffer())
    .webp({ lossless: true })
    .toBuffer();

const webp = (image: Sharp, density: number): Promise<Buffer> =>
  image
    // small screens show every pixel as it is
    .webp({
      alphaQuality: 80,
      ...(density === pixelsAUnit.coarse ? { quality: 88, smartSubsample: true } : { quality: 80 }),
    })
    .toBuffer();
