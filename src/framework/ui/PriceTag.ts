import { Button, Component, Label, type SettingKind, Sprite, type SpriteFrame } from '#engine';

const red = 0xd8382b;

/** Beside a price's picture: pale with red figures while the player hasn't enough. */
export class PriceTag extends Component {
  static settings: Record<string, SettingKind> = { normal: 'frame', short: 'frame', enough: 'value' };

  normal: SpriteFrame | null = null;
  short: SpriteFrame | null = null;
  #enough = true;
  #letters: { color: number; outline: number | null } | null = null;
  #pressed: SpriteFrame | null = null;

  get enough(): boolean {
    return this.#enough;
  }
  set enough(enough: boolean) {
    if (enough === this.#enough) return;
    this.#enough = enough;
    const label = this.node.getComponentInChildren(Label);
    this.node.getComponent(Sprite)!.frame = enough ? this.normal : this.short;
    const button = this.node.parent?.getComponent(Button);
    if (button) {
      this.#pressed ??= button.pressedFrame;
      button.pressedFrame = enough ? this.#pressed : null;
    }
    if (!label) return;
    this.#letters ??= { color: label.color, outline: label.outline };
    label.color = enough ? this.#letters.color : red;
    label.outline = enough ? this.#letters.outline : null;
  }
}
