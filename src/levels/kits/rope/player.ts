import { touch } from '#engine';
import { find } from '../../../../tests/player.ts';
import { between } from './rope.ts';

/** One stroke in small steps, through nodes by their names and places of the main layer. */
export const strokeThrough = (...stops: (string | [x: number, y: number])[]): void => {
  const points = stops.map(stop =>
    typeof stop === 'string' ? find(stop)!.worldPosition : find('level_mainLayer')!.toWorld({ x: stop[0], y: stop[1] }),
  );
  const finger = touch.press(points[0]);
  for (const [i, point] of points.slice(1).entries())
    for (const step of [...between(points[i], point, 12), point]) finger.moveTo(step);
  finger.release();
};
