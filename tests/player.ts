import { assets, loop, middleOf, type Node, ScrollView, screen, touch } from '#engine';

/** Seconds from one midnight of the town to the next. */
export const gameDay = 288;

/** Lets time pass, in frames of a thirtieth second unless they are told to be longer. */
export const run = async (seconds: number, frame = 1 / 30): Promise<void> => {
  for (let left = seconds; left > 1e-9; left -= frame) {
    loop.step(Math.min(frame, left));
    await assets.idle();
  }
};

/** Lets time pass until something holds; fails when it doesn't within so many seconds. */
export const until = async (holds: () => unknown, seconds = 10): Promise<void> => {
  for (let left = seconds; !holds(); left -= 0.1) {
    if (left < 0) throw new Error(`Not after ${seconds} s: ${holds}`);
    await run(0.1);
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

/** Taps one after the other, and gives each the time that a screen takes to come or go. */
export const press = async (...paths: string[]): Promise<void> => {
  for (const path of paths) {
    tap(path);
    await run(0.7);
  }
};

/** Pulls the list that holds a row until the row can be seen, and lets it come to rest. */
export const scrollTo = async (row: Node): Promise<void> => {
  let list = row;
  while (!list.getComponent(ScrollView)) list = list.parent!;
  const middle = middleOf(list);
  const reach = (list.worldBox.height - row.worldBox.height) / 2;
  for (let pulls = 0; Math.abs(middle.y - middleOf(row).y) > reach + 1; pulls++) {
    if (pulls > 20) throw new Error(`"${row.name}" can't be scrolled to`);
    const way = Math.max(-reach, Math.min(reach, middle.y - middleOf(row).y));
    const finger = touch.press({ x: middle.x, y: middle.y - way });
    for (const y of [middle.y - way / 2, middle.y + way]) finger.moveTo({ x: middle.x, y });
    await run(0.3);
    finger.release();
    await run(0.7);
  }
};

const isInside = (node: Node | null, outer: Node): boolean =>
  !!node && (node === outer || isInside(node.parent, outer));

/** Where a real finger finds the middle of a node, in the window's own points. */
export const placeOf = (path: string): { x: number; y: number } => {
  const { x, y } = middleOf(need(path));
  return { x: screen.left + x * screen.scale, y: screen.top + (screen.height - y) * screen.scale };
};
