import { Component, settings } from '../component.ts';
import type { Node } from '../node.ts';
import { Button } from './button.ts';

/** A button that is on or off; its node emits "toggle" when the player changes it. */
export class Toggle extends Button {
  static settings = settings('isChecked', { checkMark: 'node' });

  #checkMark: Node | null = null;
  #isChecked = false;

  /** Seen only while it is on. */
  get checkMark(): Node | null {
    return this.#checkMark;
  }
  set checkMark(node: Node | null) {
    this.#checkMark = node;
    if (node) node.active = this.#isChecked;
  }

  get isChecked(): boolean {
    return this.#isChecked;
  }
  set isChecked(on: boolean) {
    this.#isChecked = on;
    if (this.#checkMark) this.#checkMark.active = on;
    if (on) for (const other of this.group?.toggles ?? []) if (other !== this) other.isChecked = false;
  }

  get group(): ToggleGroup | null {
    return this.node.parent?.getComponent(ToggleGroup) ?? null;
  }

  protected clicked(): void {
    if (this.#isChecked && this.group && !this.group.allowsNone) return;
    this.isChecked = !this.#isChecked;
    this.node.emit('toggle', this);
  }
}

/** Around toggles of which one at most is on. */
export class ToggleGroup extends Component {
  static settings = settings('allowsNone');
  /** A tap on the one that is on switches it off. */
  allowsNone = false;

  get toggles(): Toggle[] {
    return this.node.children.flatMap(child => child.getComponents(Toggle));
  }
  get checked(): Toggle | null {
    return this.toggles.find(toggle => toggle.isChecked) ?? null;
  }
}
