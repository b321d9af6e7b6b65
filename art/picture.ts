/** A drawn picture: an SVG body in design units, y down, with its size. */
export interface Picture {
  width: number;
  height: number;
  /** The markup inside the <svg>, without the element itself. */
  body: string;
  /** Stretchable pictures: the widths of the fixed borders [left, top, right, bottom]. */
  slice?: [number, number, number, number];
  /** How large it is shown at most, if not at its own size: it gets so many times the usual pixels. */
  detail?: number;
  /** It is also shown at under half of that size, and so needs mipmaps. */
  shrinks?: boolean;
  /** It lies on a page with those that say the same, and comes without the recipe's others. */
  page?: string;
}

/** What a recipe (`assets/<bundle>/<path>.pic.ts`) exports by default: its pictures by name. */
export type Pictures = Record<string, Picture>;

/** Of a large recipe, what a first screen shows lies on a page of its own, so that the start doesn't wait for the rest. */
export const onPage = (page: string, names: string, pictures: Pictures): Pictures => {
  for (const name of names.split(' ')) pictures[name] = { ...pictures[name], page };
  return pictures;
};

/** Renames the ids in a piece of markup, so that two pieces can share one document: equal pieces get equal ids. */
export const ownIds = (markup: string): string => {
  let hash = 5381;
  for (let i = 0; i < markup.length; i++) hash = (Math.imul(hash, 33) ^ markup.charCodeAt(i)) >>> 0;
  const prefix = `p${hash.toString(36)}_`;
  return markup
    .replace(/\bid="([^"]+)"/g, `id="${prefix}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${prefix}$1"`);
};

export const picture = (width: number, height: number, body: string, slice?: Picture['slice']): Picture => ({
  width,
  height,
  body,
  ...(slice && { slice }),
});

/** Skies, glows, shadows and light maps have no outline: half a pixel a unit is enough. */
export const soft = (drawn: Picture): Picture => ({ ...drawn, detail: 1 / 3 });
