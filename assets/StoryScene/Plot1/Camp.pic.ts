import { at } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { backdrop } from '#art/places/backdrop.ts';
import { belongings, camp } from '../parts/camp.ts';

export default { gate: backdrop([camp, at(156, 1124, belongings)]) } satisfies Pictures;
