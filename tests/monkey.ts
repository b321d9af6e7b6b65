import { clock, loop, middleOf, type Node, screen, storage, type Touch, touch } from '#engine';
import { followTutorial } from '#levels/merge/player.ts';
import { find, isShown, run } from './player.ts';

/** Only a thermometer or a change in percent may show a minus. */
const unreadable = /NaN|undefined|null|\[object|Infinity|(^\D?|[:：]\s*)-\d(?![\d.]*[°℃%])/;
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
  /** It likes best what it has touched least, and so gets further in; and it pokes at pieces that are no buttons. */
  isCurious = false;
  readonly #random: () => number;
  readonly #touches = new Map<string, number>();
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
      const finger = (this.isCurious && this.#random() < 0.4 && this.#poke(nodes, isSpared)) || this.#press(targets);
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
      // the merge game's tutorial is left at its end only
      await followTutorial(1);
      exits.some(name => {
        const finger = press(find(name));
        finger?.release();
        return finger;
      });
      await run(0.5, 0.25);
    }
    this.complain('There is no way back to the hall');
  }

  /** Leaves, and looks whether the player is at one place and all amounts in the save are sound. */
  async leaveAndCheck(): Promise<void> {
    await this.leave();
    // a screen may still be on its way
    await run(1, 0.25);
    await this.leave();
    const places = ['HallHouseView', 'HallOutsideView', 'HallRichView'].filter(isShown);
    if (places.length !== 1) this.complain(`The player is at ${places.join(' and ') || 'no place'}`);
    // what is held, what waits in the pots, prices: all amounts look alike in a save
    const amounts = storage.keys().flatMap(key => [...storage.get(key)!.matchAll(/"num":([^,}]+),"pow":([^,}]+)/g)]);
    for (const [amount, num, pow] of amounts)
      if (!(Number(num) >= 0 && Number.isInteger(Number(pow)))) this.complain(`The save holds ${amount}`);
    if (!amounts.length) this.complain('The save holds no amount');
    if (!this.#trail.length) this.complain('It touched nothing');
  }

  /** A finger on the middle of anything, whoever takes it there. */
  #poke(nodes: Node[], isSpared: (node: Node) => boolean): Touch | null {
    const node = nodes[Math.floor(this.#random() * nodes.length)];
    const finger = fingerOn(node);
    if (finger?.owners.some(isSpared)) finger.cancel();
    if (!finger?.isDown) return null;
    this.#note(`on ${node.name}`);
    return finger;
  }

  #note(touched: string): void {
    this.#trail = [...this.#trail.slice(-9), touched];
  }

  #press(targets: Node[]): Touch | null {
    for (let tries = 0; tries < 50; tries++) {
      const node = targets[Math.floor(this.#random() * targets.length)];
      const name = `${node?.parent?.name}/${node?.name}`;
      const times = this.#touches.get(name) ?? 0;
      // with each try it puts up with more of what it knows
      if (this.isCurious && times > 2 ** (tries / 3) * this.#random()) continue;
      const finger = press(node);
      if (!finger) continue;
      this.#touches.set(name, times + 1);
      this.#note(name);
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

const fingerOn = (node: Node | null): Touch | null => {
  if (!node?.activeInHierarchy) return null;
  const { x, y } = middleOf(node);
  return x < 0 || y < 0 || x > screen.width || y > screen.height ? null : touch.press({ x, y });
};

/** A finger on the middle of a node, unless something else takes it there. */
const press = (node: Node | null): Touch | null => {
  const finger = fingerOn(node);
  if (finger?.owners.includes(node!)) return finger;
  finger?.cancel();
  return null;
};
