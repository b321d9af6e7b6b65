import { type Animation, animate, to } from '../animate.ts';
import type { SpriteFrame } from '../assetTypes.ts';
import { Component, settings } from '../component.ts';
import { Sprite } from '../display/sprite.ts';
import type { Node } from '../node.ts';
import type { TouchEvent } from '../touch.ts';

/** How a button looks at rest, and the picture that it shows while pressed. */
interface Rest {
  node: Node;
  sprite: Sprite | null;
  scaleX: number;
  scaleY: number;
  frame: SpriteFrame | null;
  pressedFrame: SpriteFrame | null;
}

/** Shrinks while pressed and shows its second picture, if it has one; its node emits "click" when the finger leaves it inside. */
export class Button extends Component {
  static settings = settings('zoom', 'interactable', { target: 'node', pressedFrame: 'frame' });

  /** What moves; without one its own node. */
  target: Node | null = null;
  /** How large the pressed button is. */
  zoom = 0.92;
  pressedFrame: SpriteFrame | null = null;
  #interactable = true;
  #depth = 0;
  #rest: Rest | null = null;
  #motion: Animation | null = null;

  /** Off it is grey and can't be clicked; it still takes its touches. */
  get interactable(): boolean {
    return this.#interactable;
  }
  set interactable(on: boolean) {
    if (on === this.#interactable) return;
    this.#interactable = on;
    for (const sprite of this.node.getComponentsInChildren(Sprite)) sprite.grey = !on;
    if (!on) this.#press(0);
  }

  onEnable(): void {
    const { node } = this;
    node.on('touch-start', this.#start, this);
    node.on('touch-move', this.#keep, this);
    node.on('touch-end', this.#end, this);
    node.on('touch-cancel', this.#cancel, this);
  }
  onDisable(): void {
    this.node.offReceiver(this);
    this.#motion?.stop();
    this.depth = 0;
  }

  /** What "click" tells after its event. */
  protected clicked(): void {}

  #start(event: TouchEvent): void {
    event.stopPropagation();
    if (this.#interactable) this.#press(1);
  }
  #keep(event: TouchEvent): void {
    event.stopPropagation();
  }
  #end(event: TouchEvent): void {
    event.stopPropagation();
    this.#press(0);
    if (!this.#interactable) return;
    this.clicked();
    this.node.emit('click', event);
  }
  #cancel(event: TouchEvent): void {
    event.stopPropagation();
    this.#press(0);
  }

  #press(depth: number): void {
    if (depth === this.#depth && !this.#motion) return;
    this.#motion?.stop();
    this.#motion = animate(this, to(0.08, { depth }), () => {
      this.#motion = null;
    });
  }

  /** 0 at rest, 1 pressed. */
  get depth(): number {
    return this.#depth;
  }
  set depth(depth: number) {
    if (depth === this.#depth) return;
    this.#depth = depth;
    this.#rest ??= this.#begin();
    const { node, sprite, scaleX, scaleY, frame, pressedFrame } = this.#rest;
    const scale = 1 - depth * (1 - this.zoom);
    node.scaleX = scaleX * scale;
    node.scaleY = scaleY * scale;
    if (depth) return;
    // the click may have given it another picture
    if (sprite && sprite.frame === pressedFrame) sprite.frame = frame;
    this.#rest = null;
  }
  #begin(): Rest {
    const { pressedFrame } = this;
    const node = this.target ?? this.node;
    const { scaleX, scaleY } = node;
    const sprite = pressedFrame && node.getComponent(Sprite);
    const frame = sprite?.frame ?? null;
    if (sprite) sprite.frame = pressedFrame;
    return { node, sprite, scaleX, scaleY, frame, pressedFrame };
  }
}
