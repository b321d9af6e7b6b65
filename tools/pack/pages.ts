import { readFile } from 'node:fs/promises';
import { renderAsync } from '@resvg/resvg-js';
import { MaxRectsPacker } from 'maxrects-packer';
import sharp from 'sharp';
import type { Drawn } from './recipes.ts';
import { hash, placeOf } from './store.ts';

/** Pixels a design unit: one on small screens, which so load and hold a quarter. */
export const densities = [1, 2] as const;
type Density = (typeof densities)[number];

// in design units
const largestPage = 1024;
/** Anything larger has a page to itself. */
const largestPacked = 1000;
const largestIcon = 96;

/** In design units, like its page. */
export type Place = {
  svg: string;
  x: number;
  y: number;
  width: number;
  height: number;
};
export interface Page {
  width: number;
  height: number;
  places: Place[];
}

/** Lays pictures that are used together out on pages; each picture stands with a border of one unit around it. */
export const layOut = (pictures: Drawn[]): Page[] => {
  const packer = new MaxRectsPacker<Place>(largestPage, largestPage, 2, {
    smart: true,
    pot: false,
    square: false,
    border: 1,
  });
  const pages: Page[] = [];
  for (const { svg, width, height } of pictures) {
    const place = { svg, x: 1, y: 1, width: Math.ceil(width), height: Math.ceil(height) };
    if (Math.max(width, height) > largestPacked)
      pages.push({ width: place.width + 2, height: place.height + 2, places: [place] });
    else packer.add(place);
  }
  for (const { width, height, rects } of packer.bins) {
    const places = rects.map(({ svg, x, y, width, height }) => ({ svg, x, y, width, height }));
    pages.push({ width, height, places });
  }
  return pages;
};

export const nameOf = (page: Page): string => hash(JSON.stringify(page));

/** Draws a page. Each picture's rim is repeated around it, so that no neighbour shines in. */
export const draw = async (page: Page, density: Density): Promise<Buffer> => {
  const { places } = page;
  const [width, height] = [page.width * density, page.height * density];
  const pixels = Buffer.alloc(width * height * 4);
  await Promise.all(
    places.map(async place => {
      const picture = await rasterise(place.svg, density);
      const across = Math.min(place.width * density, picture.width);
      const down = Math.min(place.height * density, picture.height);
      const source = picture.pixels;
      for (let y = -1; y <= down; y++) {
        const row = Math.min(Math.max(y, 0), down - 1) * picture.width * 4;
        const at = ((place.y * density + y) * width + place.x * density) * 4;
        source.copy(pixels, at, row, row + across * 4);
        source.copy(pixels, at - 4, row, row + 4);
        source.copy(pixels, at + across * 4, row + (across - 1) * 4, row + across * 4);
      }
    }),
  );
  const areIcons = places.every(place => Math.max(place.width, place.height) <= largestIcon);
  return areIcons ? flatWebp(pixels, width, height) : webp(pixels, width, height, density);
};

/** Draws one picture as a file of its own. */
export const drawSingle = async (svg: string): Promise<Buffer> => {
  const { pixels, width, height } = await rasterise(svg, 2);
  return webp(pixels, width, height, 2);
};

const rasterise = async (svg: string, density: Density) => {
  const { pixels, width, height } = await renderAsync(await readFile(placeOf(svg), 'utf8'), {
    fitTo: { mode: 'zoom', value: density },
    font: { loadSystemFonts: false },
  });
  return { pixels, width, height };
};

/** Small flat pictures take half the space with a palette, and their edges stay clean. */
const flatWebp = async (data: Buffer, width: number, height: number): Promise<Buffer> =>
  sharp(
    await sharp(data, { raw: { width, height, channels: 4, premultiplied: true } })
      .png({ palette: true, dither: 0 })
      .toBuffer(),
  )
    .webp({ lossless: true })
    .toBuffer();

const webp = (data: Buffer, width: number, height: number, density: Density): Promise<Buffer> =>
  sharp(data, { raw: { width, height, channels: 4, premultiplied: true } })
    // small screens show every pixel as it is
    .webp({ quality: density === 1 ? 92 : 86, alphaQuality: 80, smartSubsample: density === 1 })
    .toBuffer();
