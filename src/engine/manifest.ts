/** What a bundle holds; the packer writes it. Paths are those inside the bundle, without their ending. */
export interface Manifest {
  frames: Record<string, FrameData>;
  /**
   * Addresses of the atlas pages, without their endings: "@2.webp" has two pixels a design unit, "@1.webp" has one.
   * Empty without a screen.
   */
  pages: string[];
  sounds: Record<string, SoundData>;
  /** Prefabs and scenes (TSX), skeletons and JSON: modules whose default export is the data. */
  prefabs: Record<string, () => Promise<{ default: unknown }>>;
  skeletons: Record<string, () => Promise<{ default: unknown }>>;
  jsons: Record<string, () => Promise<{ default: unknown }>>;
  /** `assets/<bundle>/index.ts`, where there is one. */
  script?: () => Promise<Record<string, unknown>>;
}

export interface FrameData {
  page: number;
  /** Where on the page, in design units. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Stretchable pictures: fixed borders [left, top, right, bottom] in design units. */
  slice?: [number, number, number, number];
}

export interface SoundData {
  url: string;
  seconds: number;
}

/** All bundles by name, as the packer's module "virtual:bundles" gives them. */
export type Bundles = Record<string, () => Promise<{ default: Manifest }>>;
