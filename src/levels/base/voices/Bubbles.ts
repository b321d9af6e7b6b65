import type { Component, Node } from '#engine';
import { LabelUtils } from '#framework';
import { WriteLevel_ReferenceCount } from '../../mixins/components/WriteLevel_ReferenceCount.ts';

/** A bubble shows its newest text, and stays until the last of its lines is over. */
export class Bubbles {
  readonly #level: Component;
  readonly #lines = new WriteLevel_ReferenceCount<Node>();

  constructor(level: Component) {
    this.#level = level;
  }

  show(bubble: Node, text: string, seconds: number, over?: () => void): void {
    LabelUtils.setString(bubble.find('bubbleLabel')!, text);
    bubble.active = true;
    this.#lines.addCount(bubble);
    this.#level.scheduleOnce(() => {
      this.#lines.subCount(bubble);
      if (this.#lines.isZero(bubble)) bubble.active = false;
      over?.();
    }, seconds);
  }
}
