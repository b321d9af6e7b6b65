import { loop } from './loop.ts';
import { design } from './manifest.ts';

/** Beyond these shapes the game stands in the middle of a quiet backdrop. */
const narrowest = 9 / 22;
const widest = 3 / 4;

export type Fit = 'all' | 'width' | 'height';

/** How much of the world is visible. All of the design always is, unless a scene's canvas asks for another fit. */
class Screen {
  /** The visible area in design units. */
  width = design.width;
  height = design.height;
  /** CSS pixels a design unit. */
  scale = 1;
  /** Device pixels a CSS pixel. */
  density = 1;
  /** Where the game stands in the window, in CSS pixels. */
  left = 0;
  top = 0;
  /** False in tests without a screen: nothing is drawn, pictures have no textures. */
  isDrawn = false;
  #fit: Fit = 'all';
  #window = { width: design.width, height: design.height };

  get window(): { readonly width: number; readonly height: number } {
    return this.#window;
  }
  get fit(): Fit {
    return this.#fit;
  }
  set fit(fit: Fit) {
    this.#fit = fit;
    this.resize(this.#window.width, this.#window.height);
  }

  resize(width: number, height: number): void {
    // a window that is folded away has no size
    if (!width || !height) return;
    this.#window = { width, height };
    const shape = Math.min(widest, Math.max(narrowest, width / height));
    const shown = { width: Math.min(width, height * shape), height: Math.min(height, width / shape) };
    const byWidth = shown.width / design.width;
    const byHeight = shown.height / design.height;
    this.scale = this.#fit === 'width' ? byWidth : this.#fit === 'height' ? byHeight : Math.min(byWidth, byHeight);
    this.width = shown.width / this.scale;
    this.height = shown.height / this.scale;
    this.left = (width - shown.width) / 2;
    this.top = (height - shown.height) / 2;
    loop.events.emit('resize');
  }
}

export const screen = new Screen();
