import { assets, loop, middleOf, type Node, screen, touch } from '#engine';

/** Lets time pass, in frames of a thirtieth second unless they are told to be longer. */
export const run = async (seconds: number, frame = 1 / 30): Promise<void> => {
  for (let left = seconds; left > 1e-9; left -= frame) {
    loop.step(Math.min(frame, left));
    await assets.idle();
  }
};

/**
 * The node that a player means by this name: the topmost that is shown, else the first one hidden.
 * "StoreView/btnClose" looks inside the first.
 */
export const find = (path: string): Node | null => {
  let found: Node | null = loop.root;
  for (const name of path.split('/')) {
    const all: Node[] = [];
    found?.walk(node => node.name === name && all.push(node));
    found = all.findLast(node => node.activeInHierarchy) ?? all[0] ?? null;
  }
  return found;
};

export const isShown = (path: string): boolean => !!find(path)?.activeInHierarchy;

const need = (path: string): Node => {
  const node = find(path);
  if (!node) throw new Error(`There is no "${path}" in ${loop.scene?.name ?? 'an empty world'}`);
  return node;
};

/** What the first label in a node says. */
export const text = (path: string): string => {
  const labels: unknown[] = [];
  const read = (node: Node) => {
    for (const component of node.components) if ('text' in component) labels.push(component.text);
    node.children.forEach(read);
  };
  read(need(path));
  if (!labels.length) throw new Error(`There is no text in "${path}"`);
  return String(labels[0]);
};

/** Touches the middle of what a player sees; fails when it is hidden, or when something else takes the touch. */
export const tap = (path: string): void => {
  const node = need(path);
  if (!node.activeInHierarchy) throw new Error(`"${path}" is hidden`);
  const { owners } = touch.tap(node);
  const isKin = (owner: Node) => isInside(owner, node) || isInside(node, owner);
  if (!owners.some(isKin)) throw new Error(`"${path}" gets no touch; ${owners[0]?.name ?? 'nobody'} took it`);
};

const isInside = (node: Node | null, outer: Node): boolean =>
  !!node && (node === outer || isInside(node.parent, outer));

/** Where a real finger finds the middle of a node, in the window's own points. */
export const placeOf = (path: string): { x: number; y: number } => {
  const { x, y } = middleOf(need(path));
  return { x: screen.left + x * screen.scale, y: screen.top + (screen.height - y) * screen.scale };
};
