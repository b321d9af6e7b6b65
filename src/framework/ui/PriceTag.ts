import { Button, Component, Label, Sprite, type SpriteFrame, settings, withSettings } from '#engine';

const letters = { enough: { color: 0xffffff, outline: 0x8a4412 }, short: { color: 0xd8382b, outline: null } };

/** Beside a price's picture: pale with red figures while the player hasn't enough. */
export class PriceTag extends withSettings(Component, {
  /** Each at rest and pressed. */
  normal: [] as SpriteFrame[],
  short: [] as SpriteFrame[],
  enough: true,
}) {
  static settings = settings({ normal: 'frame', short: 'frame' });

  changed(): void {
    if (this.stage.loaded) this.#show();
  }
  /** The label's own settings are in place by now. */
  onLoad(): void {
    this.#show();
  }

  #show(): void {
    const { enough, node } = this;
    const [frame, pressed] = enough ? this.normal : this.short;
    node.getComponent(Sprite)!.frame = frame;
    const button = node.parent?.getComponent(Button);
    if (button) button.pressedFrame = pressed;
    const label = node.getComponentInChildren(Label);
    if (label) Object.assign(label, enough ? letters.enough : letters.short);
  }
}
