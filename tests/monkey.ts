import { clock, loop, middleOf, type Node, screen, type Touch, touch } from '#engine';
import { find, run } from './player.ts';

const unreadable = /NaN|undefined|null|\[object|Infinity|^\D?-\d/;
/** How a player leaves a screen, whatever it is. */
const exits = ['btnClose', 'btnBack', 'btnNo', 'btnCancel', 'btnSure', 'btnYes', 'btnFast', 'btnFinishPlot'];

/** Numbers between 0 and 1, the same ones for the same seed. */
export const dice = (seed: number) => (): number => {
  seed = (seed + 0x6d2b79f5) | 0;
  let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
};

/** Touches whatever can be touched, and writes down what no player should meet. */
export class Monkey {
  readonly faults: string[] = [];
  /** Whether it may throw the whole game away in the settings. */
  mayReset = false;
  readonly #random: () => number;
  /** Its last touches, to find out how it came to a fault. */
  #trail: string[] = [];

  constructor(random: () => number) {
    this.#random = random;
  }

  complain(fault: string): void {
    this.faults.push(`${fault} after ${this.#trail.join(', ')}`);
  }

  /** It leaves alone what bears the spared name. */
  async play(seconds: number, spared = ''): Promise<void> {
    const end = clock.now() + seconds * 1000;
    while (clock.now() < end) {
      const nodes = shown();
      for (const text of textsOf(nodes)) if (unreadable.test(text)) this.complain(`"${text}"`);
      // no player looks for the testers' hidden door, and who spares "btnClose" would never leave the feedback form
      const isSpared = ({ name }: Node) =>
        [spared, 'btnGM', 'btnFly', 'btnFanKui'].includes(name) || (name === 'btnDataReset' && !this.mayReset);
      const targets = nodes.filter(node => node.listens('touch-end') && !isSpared(node));
      const finger = this.#press(targets);
      if (finger && this.#random() < 0.2) {
        for (let i = 0; i < 3; i++) {
          finger.moveTo({ x: this.#random() * screen.width, y: this.#random() * screen.height });
          await run(0.1);
        }
      }
      finger?.release();
      // often the next touch comes while a screen still opens or closes; else frames are as long as on a slow phone
      if (this.#random() < 0.5) await run(this.#random() * 0.3);
      else await run(this.#random() * 6, 0.25);
    }
  }

  /** Goes back to where the bars of the hall can be touched. */
  async leave(): Promise<void> {
    for (let tries = 0; tries < 60; tries++) {
      const bar = press(find('btnBag'));
      bar?.cancel();
      if (bar) return;
      // under the guide's cover only its target takes touches
      const hand = find('GuideView/guideHand');
      if (hand?.activeInHierarchy) touch.tap(hand.worldPosition);
      exits.some(name => {
        const finger = press(find(name));
        finger?.release();
        return finger;
      });
      await run(0.5, 0.25);
    }
    this.complain('There is no way back to the hall');
  }

  #press(targets: Node[]): Touch | null {
    for (let tries = 0; tries < 50; tries++) {
      const node = targets[Math.floor(this.#random() * targets.length)];
      const finger = press(node);
      if (!finger) continue;
      this.#trail = [...this.#trail.slice(-9), `${node.parent?.name}/${node.name}`];
      return finger;
    }
    return null;
  }
}

const shown = (): Node[] => {
  const nodes: Node[] = [];
  const visit = (node: Node) => {
    if (!node.active) return;
    nodes.push(node);
    node.children.forEach(visit);
  };
  visit(loop.root);
  return nodes;
};

const textsOf = (nodes: Node[]): string[] =>
  nodes.flatMap(({ components }) =>
    components.flatMap(component => ('text' in component ? [`${component.text}`] : [])),
  );

/** A finger on the middle of a node, unless something else takes it there. */
const press = (node: Node | null): Touch | null => {
  if (!node?.activeInHierarchy) return null;
  const middle = middleOf(node);
  if (middle.x < 0 || middle.y < 0 || middle.x > screen.width || middle.y > screen.height) return null;
  const finger = touch.press(middle);
  if (finger.owners.includes(node)) return finger;
  finger.cancel();
  return null;
};
