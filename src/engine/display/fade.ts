import { AlphaFilter, extensions, FilterPipe, FilterSystem, TexturePool } from 'pixi.js';
import { pictureBudget } from '../budget.ts';
import type { View } from './view.ts';

extensions.add(FilterSystem, FilterPipe);

/** The window's picture in bytes; 0 without one. */
export const canvasSize = { bytes: 0 };

/** Where a pixel is too small to be seen, half as many do for the moment, and take a quarter of the room. */
const sharpness = () => (canvasSize.bytes > 8e6 ? 0.5 : 1);

/** With the size at which each was drawn last. */
const fading = new Map<View, number>();
let room = { bytes: 0 };

/** Shows a view as one picture that is so transparent, so that nothing shows through its parts; null ends that. */
export const fadeWhole = (view: View, opacity: number | null): void => {
  if (opacity !== null) {
    if (!fading.size) {
      room = { bytes: canvasSize.bytes * sharpness() ** 2 };
      pictureBudget.add(room);
    }
    if (fading.has(view)) (view.filters as [AlphaFilter])[0].alpha = opacity;
    else view.filters = [new AlphaFilter({ alpha: opacity, antialias: 'inherit', resolution: sharpness() })];
    // one that grows would leave a texture of each size that it passes
    if (fading.get(view) !== view.scale.x) TexturePool.clear();
    fading.set(view, view.scale.x);
  } else if (fading.delete(view)) {
    const [filter] = view.filters!;
    view.filters = [];
    filter.destroy();
    if (fading.size) return;
    pictureBudget.remove(room);
    TexturePool.clear();
  }
};
