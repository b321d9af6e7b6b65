import { MaxRectsPacker } from 'maxrects-packer';
import type { Drawn } from './run.ts';
import { hash } from './store.ts';

// all sizes are pixels at a density of one, and even, so that they are whole at 1.5 too
const largestPage = 1024;
/** Anything larger has a page to itself: a backdrop or a portrait then comes without its neighbours. */
const largestPacked = { side: 1000, area: 400 * 400 };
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

export const alone = (picture: Drawn): Page => {
  const place = roomOf(picture);
  return { width: place.width, height: place.height, mipmaps: picture.shrinks, places: [place] };
};

/** Between neighbours; the smaller levels of a page with mipmaps need more. */
export const gapOf = (mipmaps?: boolean) => (mipmaps ? 6 : 2);

/** Those that need mipmaps keep to themselves. */
const kindOf = ({ shrinks, page }: Drawn) => `${!!shrinks} ${page}`;

/** Lays pictures that are shown together out on pages. */
export const layOut = (pictures: Drawn[]): Page[] => {
  const isLarge = (picture: Drawn) => {
    const { width, height } = roomOf(picture);
    return Math.max(width, height) > largestPacked.side || width * height > largestPacked.area;
  };
  const small = pictures.filter(picture => !isLarge(picture));
  const packed = (kind: string): Page[] => {
    const alike = small.filter(picture => kindOf(picture) === kind);
    const mipmaps = alike[0].shrinks;
    const options = { smart: true, pot: false, square: false, border: 0 };
    const packer = new MaxRectsPacker<Place>(largestPage, largestPage, gapOf(mipmaps), options);
    packer.addArray(alike.map(roomOf));
    return packer.bins.map(({ width, height, rects }) => ({
      width,
      height,
      mipmaps,
      places: rects.map(({ svg, x, y, width, height }) => ({ svg, x, y, width, height })),
    }));
  };
  return [...pictures.filter(isLarge).map(alone), ...[...new Set(small.map(kindOf))].flatMap(packed)];
};

export const nameOf = (page: Page): string => hash(JSON.stringify(page));
