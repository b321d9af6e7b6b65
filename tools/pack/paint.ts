import { readFile } from 'node:fs/promises';
import { renderAsync } from '@resvg/resvg-js';
import type { Sharp } from 'sharp';
import { type PictureNote, pixelsAUnit } from '../../src/engine/manifest.ts';
import { gapOf, type Page } from './pages.ts';
import type { Drawn } from './run.ts';
import { placeOf } from './store.ts';

const largestIcon = 96;

/** A page as a file. */
export const draw = async (page: Page, density: number): Promise<Buffer> => {
  const image = await paint(page, density);
  const areIcons = page.places.every(place => Math.max(place.width, place.height) <= largestIcon);
  return areIcons ? flatWebp(image) : webp(image, density);
};

/** One picture as a file of its own, which ends with a note of its size. */
export const drawSingle = async (page: Page, { width, height }: Omit<PictureNote, 'pixels'>): Promise<Buffer> => {
  const density = pixelsAUnit.fine;
  const pixels = { width: page.width * density, height: page.height * density, mipmaps: page.mipmaps };
  const note: PictureNote = { width, height, pixels };
  return webp((await paint(page, density)).withXmp(`<picture>${JSON.stringify(note)}</picture>`), density);
};

/** A home screen takes nothing but PNG, and shows black where that is transparent. */
export const drawIcon = async ({ svg, width, height }: Drawn): Promise<Buffer> => {
  const { default: sharp } = await import('sharp');
  return sharp(await rasterise(svg, width, height), { raw: { width, height, channels: 4 } })
    .removeAlpha()
    .png({ palette: true })
    .toBuffer();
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
  const { default: sharp } = await import('sharp');
  return sharp(pixels, { raw: { width, height, channels: 4, premultiplied: true } });
};

const rasterise = async (svg: string, width: number, height: number): Promise<Buffer> => {
  const text = await readFile(placeOf(svg), 'utf8');
  const sized = text.replace('<svg ', `<svg width="${width}" height="${height}" preserveAspectRatio="none" `);
  return (await renderAsync(sized, { font: { loadSystemFonts: false } })).pixels;
};

/** Fails, or ends the process, over a picture that can't be drawn. */
export const tryOut = async (svg: string): Promise<void> => {
  const options = { fitTo: { mode: 'zoom' as const, value: 0.5 }, font: { loadSystemFonts: false } };
  await renderAsync(await readFile(placeOf(svg), 'utf8'), options);
};

/** Small flat pictures take half the space with a palette, and their edges stay clean. */
const flatWebp = async (image: Sharp): Promise<Buffer> => {
  const { default: sharp } = await import('sharp');
  return sharp(await image.png({ palette: true, dither: 0 }).toBuffer())
    .webp({ lossless: true })
    .toBuffer();
};

const webp = (image: Sharp, density: number): Promise<Buffer> =>
  image
    // small screens show every pixel as it is
    .webp({
      alphaQuality: 80,
      ...(density === pixelsAUnit.coarse ? { quality: 88, smartSubsample: true } : { quality: 80 }),
    })
    .toBuffer();
