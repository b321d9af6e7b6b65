import { type Body, box, clip, down, fill, line, snow } from '#art/brush.ts';
import { picture } from '#art/picture.ts';
import { peak } from '#art/places/terrain.ts';
import { pines } from '#art/places/trees.ts';
import { flakes } from './scenery.ts';

const card = box(2, 2, 536, 326, 20);

/** Any view, 540 × 330, in a thin frame. */
export const framed = (view: Body) => picture(540, 330, clip(card, view) + line(card, '#6d3f28', 3));

/** A view of the snow by day, with something standing in it at about y = 290. */
export const postcard = (front: Body = '') => {
  const view = [
    fill(card, down('#4f9cec', '#d8f0ff', '#fff0d8')),
    peak(70, 240, 150, 140) + peak(480, 240, 170, 165),
    snow('M-10 236Q120 202 270 222T550 216V340H-10Z', { by: [0, 8] }),
    pines([66, 262, 0.6], [24, 300, 0.9], [478, 256, 0.55], [520, 296, 0.85]),
    front,
    flakes(24),
  ];
  return framed(view.flat());
};
