import type { Graphics, Point } from '#engine';
import { MathUtils, PointUtils } from '#framework';

const radius = 26;
const between = MathUtils.smoothClosePos;

/** The same polygon with soft corners. */
export const rounded = (polygon: readonly Point[]): Point[] =>
  polygon.flatMap((corner, i) => {
    const [from, end] = [polygon.at(i - 1)!, polygon[(i + 1) % polygon.length]].map(neighbour =>
      between(corner, neighbour, Math.min(0.45, radius / PointUtils.getDisatance(corner, neighbour))),
    );
    return [0, 0.2, 0.4, 0.6, 0.8, 1].map(t => between(between(from, corner, t), between(corner, end, t), t));
  });

/** A bright line around a polygon, in a glow. */
export const shine = (pen: Graphics, polygon: readonly Point[]): void => {
  // its ends meet within a side, where no seam shows
  const start = between(polygon.at(-1)!, polygon[0], 0.5);
  for (const lineWidth of [30, 22, 14, 6]) {
    Object.assign(pen, { lineWidth, opacity: lineWidth > 6 ? 34 : 255, cap: 'butt' }).moveTo(start.x, start.y);
    for (const { x, y } of [...polygon, start]) pen.lineTo(x, y);
    pen.stroke();
  }
};
