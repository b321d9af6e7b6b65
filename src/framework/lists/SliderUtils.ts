/*
 * Puts a slider at its starting progress and copies each later 'slide' event into the fillRange of
 * a bar's sprite before telling the caller.
 */
import { type Node, Slider, Sprite } from '#engine';
import { Log } from '../core/Log.ts';

export const SliderUtils = {
  /** The bar's picture is filled as far as the slider stands. */
  touch(
    sliderNode: Node,
    barNode: Node | null,
    progress = 0,
    onSlide?: (slider: Slider, progress: number) => void,
  ): void {
    const bar = barNode?.getComponent(Sprite);
    sliderNode.getComponent(Slider)!.progress = progress;
    if (bar) bar.fillRange = progress;
    sliderNode.on('slide', (slider: Slider) => {
      // Without a bar sprite the slide ends here, so onSlide is not called.
      if (!bar) return Log.warn('SliderUtils bar = null');
      bar.fillRange = slider.progress;
      onSlide?.(slider, slider.progress);
    });
  },
};
