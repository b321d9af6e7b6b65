/*
 * A star that swells and turns by 45 degrees, then fades out while still growing.
 */
import { sparkle } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';

const grows = [0.3, 1, 1.2];

export default jointed(
  { spark: { draw: sparkle(0, 0, 44, '#ffd75e'), at: [0, 0] } },
  { play: [0.35, { spark: { scaleX: grows, scaleY: grows, angle: [0, 45], opacity: [255, 255, 0] } }] },
);
