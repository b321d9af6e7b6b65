/*
 * Gives the camp by night as the backdrop `gate`, the belongings lying in front.
 */
import { at } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop } from '#art/places/backdrop.ts';
import { belongings, campByNight } from '../parts/camp.ts';

export default { gate: backdrop([campByNight, at(156, 1124, belongings)]) } satisfies Pictures;
