/** All sizes are in its units: every screen shows this much, most show more. */
export const design = { width: 750, height: 1334 };

/** Pixels a design unit of the pages: small screens load and hold the coarse ones. */
export const pixelsAUnit = { coarse: 1, fine: 1.5 };

/** One pixel a unit is enough where the screen shows hardly more, in whatever way the device is held. */
export const densityOf = ({ width, height }: { width: number; height: number }): number =>
  Math.min(width, height) * devicePixelRatio > design.width * 1.1 ? pixelsAUnit.fine : pixelsAUnit.coarse;

/** How every built script ends, so that one which broke off is known. */
export const scriptEnd = /export\s*\{[^{}]*\}[;\s]*$/;

export const fileOf = ({ url }: PageData, density: number): string => `${url}@${density}.webp`;

/** Pictures and the pages that they lie on. */
export interface Sheet {
  frames: Record<string, FrameData>;
  /** Empty without a screen. */
  pages: PageData[];
}

/** What a bundle holds; the packer writes it. Paths are those inside the bundle, without their ending. */
export interface Manifest extends Sheet {
  sounds: Record<string, SoundData>;
  /** Prefabs and scenes (TSX), skeletons and JSON: modules whose default export is the data. */
  prefabs: Record<string, () => Promise<{ default: unknown }>>;
  /** A figure's pictures are listed with the figure, so that the cast costs the start nothing. */
  skeletons: Record<string, () => Promise<{ default: unknown; sheet?: Sheet }>>;
  jsons: Record<string, () => Promise<{ default: unknown }>>;
  /** `assets/<bundle>/index.ts`, where there is one. */
  script?: () => Promise<Record<string, unknown>>;
}

export interface PageData {
  /** Without its ending, which names the density: "@1.5.webp". */
  url: string;
  /** In pixels at a density of one, like the places on it. */
  width: number;
  height: number;
  mipmaps?: boolean;
}

/** What the file of a picture from an address says of itself: its size in design units, and in pixels. */
export interface PictureNote {
  width: number;
  height: number;
  pixels: Omit<PageData, 'url'>;
}

export interface FrameData {
  /** In design units, however many pixels it has. */
  width: number;
  height: number;
  /** Absent without a screen. */
  place?: [page: number, x: number, y: number, width: number, height: number];
  /** Stretchable pictures: fixed borders [left, top, right, bottom] in design units. */
  slice?: [number, number, number, number];
}

export interface SoundData {
  url: string;
  seconds: number;
  /** The second of the file at which an excerpt begins; absent where the file is the whole sound. */
  from?: number;
}

/** All bundles by name, as the packer's module "virtual:bundles" gives them. */
export type Bundles = Record<string, () => Promise<{ default: Manifest }>>;
