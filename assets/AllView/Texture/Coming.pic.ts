/*
 * Draws one postcard of a house half buried in snow with a shovel stuck beside it. The drawings
 * lie in painting order, so the drifts listed after the house and the shovel cover their feet.
 */
import { at, part, rod, snow } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { house } from '#art/places/buildings.ts';
import { postcard } from '../parts/postcard.ts';

const shovel = rod('M0 -110V-20M-14 -114H14', '#c98852', 8) + part('M-22 -34H22V4Q0 34 -22 4Z', '#e5483c');

export default {
  /** A house that still has to be dug out. */
  buried: postcard([
    house(240, 280, 1.5),
    snow('M60 310Q84 236 140 232Q180 214 220 246Q270 256 310 230Q384 204 440 310Z', { by: [10, -10], w: 2 }),
    at(424, 274, shovel, 14),
    snow('M-10 300Q80 272 190 298T400 282T550 292V340H-10Z', { by: [0, 6] }),
  ]),
} satisfies Pictures;
