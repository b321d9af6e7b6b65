import { Matrix, RenderTexture } from 'pixi.js';
import type { SpriteFrame } from '../assetTypes.ts';
import { pictureBudget } from '../budget.ts';
import { Component, settings } from '../component.ts';
import { loop } from '../loop.ts';
import type { Node } from '../node.ts';
import { screen } from '../screen.ts';
import { renderer } from '../window.ts';
import { unpackShown } from './page.ts';
import { settleTexts } from './text.ts';

/** Takes pictures of what lies in its node's box. The picture lives as long as the camera. */
export class Camera extends Component {
  static settings = settings('runs', { subject: 'node' });
  /** What it sees with all that lies inside; by default the whole world. */
  subject: Node | null = null;
  /** Takes a new picture each frame. */
  runs = false;
  #texture: RenderTexture | null = null;
  #cost = { bytes: 0 };

  /** For sprites; it shows the newest picture. Change the node's size before the first use. */
  get frame(): SpriteFrame {
    const { width, height } = this.node;
    if (screen.isDrawn && !this.#texture) {
      this.#texture = RenderTexture.create({ width, height, resolution: screen.scale * screen.density });
      this.#cost.bytes = this.#texture.source.pixelWidth * this.#texture.source.pixelHeight * 4;
      pictureBudget.add(this.#cost);
    }
    return { assetPath: '', width, height, texture: this.#texture };
  }

  lateUpdate(): void {
    if (this.runs) this.shoot();
  }

  /** At once if the subject is on the screen already, else as soon as its pictures are unpacked. */
  shoot(): void {
    const target = this.frame.texture as RenderTexture | null;
    if (!renderer || !target) return;
    settleTexts();
    const { x, y, height } = this.node.worldBox;
    const container = (this.subject ?? loop.root).view;
    const unpacking = unpackShown(loop.root.view, container);
    if (unpacking && !this.runs) unpacking.then(() => this.isValid && this.shoot());
    const { a, b, c, d, tx, ty } = (this.subject ?? loop.root).worldMatrix;
    // from the subject's space, y down, to the picture's
    const transform = new Matrix(a, -b, -c, d, tx - x, y + height - ty);
    renderer.render({ container, target, transform, clearColor: [0, 0, 0, 0] });
  }

  /** The newest picture as rows of red, green, blue and alpha from the left top. */
  pixels(): { width: number; height: number; data: Uint8ClampedArray } {
    const { width, height, texture } = this.frame;
    if (!renderer || !texture) return { width, height, data: new Uint8ClampedArray(width * height * 4) };
    const { pixels, ...size } = renderer.extract.pixels(texture);
    return { ...size, data: pixels };
  }

  onDestroy(): void {
    this.#texture?.destroy(true);
    pictureBudget.remove(this.#cost);
  }
}
