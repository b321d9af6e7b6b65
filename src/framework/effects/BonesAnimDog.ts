/*
 * Sends each animal found under its node name leftwards past the screen, then puts it back where
 * it began, without end.
 */
import { animate, forever, set, to } from '#engine';
import { BaseComponent } from '../ui/BaseComponent.ts';
import { canvasOf } from '../ui/canvas.ts';

/**
 * Wait and seconds add up to 10 in each row, which keeps the rounds in step.
 */
const runners = [
  { name: '$butterflyBones', wait: 0, seconds: 10, beyond: 360 },
  { name: '$dogBones1', wait: 2, seconds: 8, beyond: 240 },
  { name: '$dogBones2', wait: 6, seconds: 4, beyond: 84 },
];

/** Animals that cross the screen again and again. */
export class BonesAnimDog extends BaseComponent {
  onStart(): void {
    const width = canvasOf()?.width ?? 0;
    for (const { name, wait, seconds, beyond } of runners) {
      const animal = this.getC(name);
      if (animal) animate(animal, forever(wait, to(seconds, { x: -width - beyond }), set({ x: animal.x })));
    }
  }
}
