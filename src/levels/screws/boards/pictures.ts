import { type ShapeName, shapes } from './shapes.ts';

/** Room around the outline, for its line and its shadow. */
export const pictureMargin = 12;

const isOlder = (name: ShapeName) => /^[ac]/.test(`${shapes[name].id}`);

export const folderOf = (name: ShapeName): string => (isOlder(name) ? 'eliminateimg' : 'eliminateimgNew');

/** The names of a shape's two pictures: the one that its layer tints, and the one that lies over it. */
export const keysOf = (name: ShapeName): [body: string, partner: string] => {
  const { id } = shapes[name];
  if (isOlder(name)) return [`block_${id}`, `block_${id}_b`];
  if (typeof id === 'string') return [`${id}-02`, `${id}-01_b`];
  return id <= 32 ? [`${id}-2`, `${id}-1_b`] : [`${id}_02`, `${id}_01_b`];
};
