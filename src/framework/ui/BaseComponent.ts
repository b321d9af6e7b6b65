import { Component, clock, Node, timers } from '#engine';
import { EventLemb, type Handler } from '../core/EventLemb.ts';
import { qel } from '../core/qel.ts';
import type { EventName } from '../core/WEvent.ts';
import { Log } from '../utils/Log.ts';

/** Every node below a root by its name; of two with one name the later wins. */
export const nodeMap = (root: Node): Record<string, Node> => {
  const map: Record<string, Node> = {};
  root.walk(node => {
    map[node.name] = node;
  });
  return map;
};

/** Binds a tap to a node: one handler each, a tenth of a second apart, with the click sound. */
export const onTap = (
  button: Component | Node | null | undefined,
  callback: (event: unknown) => void,
  target?: unknown,
  interval = 0.1,
  playSound = true,
): void => {
  if (!button) return Log.error('button == undefine');
  const node = button instanceof Node ? button : button.node;
  let last = clock.now();
  node.offReceiver(node);
  node.on(
    'touch-end',
    event => {
      const now = clock.now();
      if (now - last <= (interval || 0.1) * 1000) return;
      last = now;
      if (playSound) qel.AudioCtrl?.playSound('Click');
      callback.call(target, event);
    },
    node,
  );
};

/** The base of the game's scripts: hooks in a fixed order, the nodes below by name, subscriptions that end with it. */
export class BaseComponent extends Component {
  /** Nodes by name, once `autoSearchNode` has run. */
  dd: Record<string, Node> = {};
  readonly #events = new EventLemb();

  floadBefore(): void {}
  fload(): void {}
  floadAfter(): void {}
  fstartBefore(): void {}
  fstart(): void {}
  onStart(): void {}
  fstartAfter(): void {}
  fupdateData?(dt: number): void;
  fupdateUI?(dt: number): void;
  /** For owners that hand over arguments of their own. */
  initialize(..._args: any[]): any {}

  onLoad(): void {
    this.floadBefore();
    this.fload();
    this.floadAfter();
  }
  start(): void {
    this.fstartBefore();
    this.fstart();
    this.onStart();
    this.fstartAfter();
  }
  update(dt: number): void {
    this.fupdateData?.(dt);
    this.fupdateUI?.(dt);
  }
  /** The engine's; it ends the subscriptions even when a subclass has an `onDestroy` of its own. */
  end(): void {
    super.end();
    this.destroyEvent();
  }

  emit<N extends EventName>(name: N, ...args: GameEvents[N]): void {
    this.#events.emit(name, ...args);
  }
  eventOn<N extends EventName>(name: N, fn: Handler<N>, target: unknown = this): void {
    this.#events.eventOn(name, fn, target);
  }
  eventOff<N extends EventName>(name: N, fn: Handler<N>, target: unknown = this): void {
    this.#events.eventOff(name, fn, target);
  }
  destroyEvent(): void {
    this.#events.clearAllEvent();
  }

  pauseSelf(): void {
    timers.pause(this);
  }
  resumeSelf(): void {
    timers.resume(this);
  }
  removeSelf(): void {
    this.node.destroy();
  }

  onClick(
    button: Component | Node | null | undefined,
    callback: (event: any) => void,
    target: unknown = this,
    interval?: number,
    playSound?: boolean,
  ): void {
    onTap(button, callback, target, interval, playSound);
  }

  getC(name: string): Node | null {
    return this.node.name === name ? this.node : this.node.find(name);
  }
  autoSearchNode(): void {
    Object.assign(this.dd, nodeMap(this.node));
  }
}
