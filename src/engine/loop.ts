import { animations } from './animate.ts';
import { clock } from './clock.ts';
import { Events } from './events.ts';
import { activate, callHook, deactivate, life } from './life.ts';
import { guarded } from './log.ts';
import { Node } from './node.ts';
import { storage } from './storage.ts';
import { timers } from './timers.ts';
import { touch } from './touch.ts';

/** A real frame counts for at most this long, however long the tab slept. */
const longestFrame = 0.25;

/** Moves everything: one frame after the other, by the screen's own beat or by hand. */
class Loop {
  /** Above the scenes: its origin is the left bottom of the visible area. */
  readonly root = new Node('world');
  /** The engine's own events: "hide", "show" of the page, "resize", "keydown", "keyup", "tilt", "storage-full". */
  readonly events = new Events();
  scene: Node | null = null;
  /** Seconds of the frame that runs. */
  dt = 0;

  #next: (() => void)[] = [];
  #everyFrame = new Set<(dt: number) => void>();
  #lasting: [name: string, fn: () => void][] = [];
  #change: (() => void) | null = null;

  /** Calls at the beginning of the next frame. */
  next(fn: () => void): void {
    this.#next.push(fn);
  }

  /** A hook for plain objects, after the components' updates. Answers how to end it. */
  everyFrame(fn: (dt: number) => void): () => void {
    this.#everyFrame.add(fn);
    return () => this.#everyFrame.delete(fn);
  }

  /** At the end of this frame: the old scene goes with its timers, the new one loads, then `launched`. */
  changeScene(make: () => Node, launched?: () => void): void {
    this.#change = () => {
      this.scene?.destroy();
      this.clearTrash();
      this.scene = make();
      this.root.addChild(this.scene, 0);
      if (launched) guarded('The launched callback', launched);
    };
  }

  /** One real frame; it moves nothing while time goes by hand. */
  frame(dt: number): void {
    if (!clock.isByHand) this.#run(Math.min(dt, longestFrame));
  }

  /** One frame of any length, by hand; from the first on, clock and timers move with it alone. */
  step(seconds: number): void {
    if (!clock.isByHand) clock.byHand();
    clock.advance(seconds * 1000);
    this.#run(seconds);
  }

  #run(dt: number): void {
    this.dt = dt;
    this.clearTrash();
    timers.begin();
    animations.begin();
    for (const fn of this.#next.splice(0)) guarded('A callback', fn);
    for (const component of life.starting.splice(0)) {
      if (!component.stage.enabled || component.stage.started) continue;
      component.stage.started = true;
      callHook(component, 'start');
    }
    for (const component of life.updating) if (component.stage.started) callHook(component, 'update', dt);
    animations.step(dt);
    timers.step(dt);
    for (const fn of this.#everyFrame) guarded('A frame hook', () => fn(dt));
    this.settle();
    for (const component of life.updating) if (component.stage.started) callHook(component, 'lateUpdate', dt);
    const change = this.#change;
    this.#change = null;
    if (change) guarded('The scene change', change);
    storage.flush();
  }

  /** Brings all changed pictures and texts, and with them the sizes of their nodes, up to date. */
  settle(): void {
    for (const painter of life.stale) guarded('A picture', () => painter.settle());
    life.stale.length = 0;
  }

  /** Takes destroyed nodes out of their parents. */
  clearTrash(): void {
    for (const node of life.trash.splice(0)) {
      node.removeFromParent();
      node.view.destroy({ children: true });
    }
  }

  /** For the engine's own parts, which outlive a `reset`. */
  always(name: string, fn: () => void): void {
    this.#lasting.push([name, fn]);
    this.events.on(name, fn);
  }

  /** Empties the world, so that a test begins anew. */
  reset(): void {
    for (const child of [...this.root.children]) child.destroy();
    this.clearTrash();
    this.scene = null;
    this.#next = [];
    this.#change = null;
    this.#everyFrame.clear();
    timers.clear();
    animations.stop(() => true);
    touch.down = [];
    this.events.clear();
    for (const [name, fn] of this.#lasting) this.events.on(name, fn);
    deactivate(this.root);
    activate(this.root);
  }
}

export const loop = new Loop();
activate(loop.root);
