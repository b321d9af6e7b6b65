import { Label, loop, type Node, type Point, screen, type Touch, touch } from '#engine';
import { find, run } from './player.ts';

const frame = 0.1;
const unreadable = /NaN|undefined|null|\[object|Infinity|^\D?-\d/;
/** How a player leaves a screen. */
const exits = ['btnClose', 'btnNo', 'btnCancel', 'btnSure', 'btnYes', 'btnFast'];

/** The same numbers between 0 and 1 for the same seed. */
export const dice = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0;
  let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
};

const middleOf = (node: Node): Point => {
  const { x, y, width, height } = node.worldBox;
  return { x: x + width / 2, y: y + height / 2 };
};
const isOnScreen = ({ x, y }: Point) => x >= 0 && y >= 0 && x < screen.width && y < screen.height;

const shown = (): Node[] => {
  const all: Node[] = [];
  const visit = (node: Node) => {
    if (!node.active) return;
    all.push(node);
    node.children.forEach(visit);
  };
  visit(loop.root);
  return all;
};

/** A finger on the middle of a node; null when something else takes it there. */
const press = (node: Node | null): Touch | null => {
  if (!node?.activeInHierarchy || !isOnScreen(middleOf(node))) return null;
  const finger = touch.press(middleOf(node));
  if (finger.owners.includes(node)) return finger;
  finger.cancel();
  return null;
};

const pathOf = (node: Node): string => {
  const names = [];
  for (let at: Node | null = node; at && at !== loop.scene; at = at.parent) names.unshift(at.name);
  return names.slice(-3).join('/');
};

/** Taps and drags what it can reach, and tells what it did. */
export const monkey = (random: () => number) => {
  const trail: string[] = [];
  const did = (what: string) => {
    trail.push(what);
    if (trail.length > 12) trail.shift();
  };
  const oneOf = <T>(list: T[]): T => list[Math.floor(random() * list.length)];

  const play = async (seconds: number, spared = ''): Promise<void> => {
    for (let left = seconds; left > 0; ) {
      const targets = shown().filter(
        node => (node.listens('touch-end') || node.listens('touch-start')) && node.name !== spared,
      );
      const node = oneOf(targets);
      const finger = press(node);
      if (!finger) {
        if (random() < 0.05) {
          await run(frame);
          left -= frame;
        }
        continue;
      }
      if (random() < 0.15) {
        const target = oneOf(targets);
        const end = middleOf(target);
        did(`${pathOf(node)} → ${pathOf(target)}`);
        for (const part of [0.3, 0.7, 1]) {
          const { x, y } = finger.start;
          finger.moveTo({ x: x + (end.x - x) * part, y: y + (end.y - y) * part });
          await run(frame);
        }
      } else did(pathOf(node));
      finger.release();
      // often the next tap comes while a screen still opens or closes
      const isHasty = random() < 0.5;
      const pause = random() * (isHasty ? 0.3 : 6);
      await run(pause, isHasty ? 1 / 30 : frame);
      left -= pause;
    }
  };
  return { play, trail };
};

/** Goes back to where the bars of the hall can be touched; answers whether that was possible. */
export const leave = async (): Promise<boolean> => {
  for (let tries = 0; tries < 60; tries++) {
    const bar = press(find('btnBag'));
    bar?.cancel();
    if (bar) return true;
    for (const name of exits) {
      const finger = press(find(name));
      finger?.release();
      if (finger) break;
    }
    await run(0.5, frame);
  }
  return false;
};

/** What no player should read. */
export const unreadableTexts = (): string[] =>
  shown().flatMap(node => node.getComponents(Label).filter(({ text }) => unreadable.test(text)).map(({ text }) => `${pathOf(node)}: ${text}`));
