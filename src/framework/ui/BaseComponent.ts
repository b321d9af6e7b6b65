import { Component, clock, Node, timers } from '#engine';
import { clickSound } from '../audio/clickSound.ts';
import { EventLemb, type Handler } from '../core/EventLemb.ts';
import { Log } from '../core/Log.ts';
import type { EventName } from '../core/WEvent.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { NodeUtils, nodeMap } from '../nodes/NodeUtils.ts';

export type Tappable = Component | Node | null | undefined;

/** Binds a tap to a node, which has one handler. */
export const bindTap = (button: Tappable, heard: (event: unknown) => void): void => {
  if (!button) return Log.error('button == undefine');
  const node = button instanceof Node ? button : button.node;
  node.offReceiver(node);
  node.on('touch-end', heard, node);
};

/** The base of the game's scripts: hooks in a fixed order, the nodes below by name, subscriptions that end with it. */
export class BaseComponent extends Component {
  /** Nodes by name, once `autoSearchNode` has run. A script says whose they are: `declare dd: Nodes<'StoreView'>`. */
  dd: object = {};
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
    // a script without these hooks costs nothing in a frame
    if (this.fupdateData || this.fupdateUI) this.update ??= this.#update;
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
  #update(dt: number): void {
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

  /** Taps count a tenth of a second after the last one. */
  onClick(
    button: Tappable,
    callback: (event: any) => void,
    target: unknown = this,
    interval?: number,
    playSound = true,
  ): void {
    let last = clock.elapsed();
    bindTap(button, event => {
      const now = clock.elapsed();
      if (now - last <= (interval || 0.1) * 1000) return;
      last = now;
      if (playSound) clickSound();
      callback.call(target, event);
    });
  }

  getC(name: string): Node | null {
    return NodeUtils.seekC(this.node, name);
  }
  seekC(node: Node, name: string): Node | null {
    return NodeUtils.seekC(node, name);
  }
  setString(node: Node | null, text: string): void {
    if (node) LabelUtils.setString(node, text);
    else Log.error('BaseComponent setString node == null');
  }
  get gg(): this['dd'] {
    return this.dd;
  }
  getNodeMap(node: Node): Record<string, Node> {
    return nodeMap<string>(node);
  }
  autoSearchNode(): void {
    this.autoSeekCThisNodeByElement(this.node);
  }
  autoSeekCThisNodeByElement(node: Node): void {
    Object.assign(this.dd, nodeMap(node));
  }
  /** The other node keeps its map among its own data. */
  autoSeekCNode(node: Node): void {
    node.data.dd = node.data.gg = nodeMap(node);
  }
}

/** A scene's script, whose load hooks know its nodes already. */
export class BaseScene extends BaseComponent {
  onLoad(): void {
    this.autoSearchNode();
    super.onLoad();
  }
}
