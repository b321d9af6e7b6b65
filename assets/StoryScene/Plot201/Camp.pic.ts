import { at } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop } from '#art/places/backdrop.ts';
import { campByDay } from '../parts/camp.ts';

/** The other way round: now the gate is at the hero's back, and the wilds at theirs. */
export default { gate: backdrop(at(750, 0, campByDay, 0, -1)) } satisfies Pictures;
