import type { Pictures } from '#art/picture.ts';
import { evening } from '#art/places/levels.ts';

// most levels cover it, so it gets fewer pixels
export default { evening: { ...evening, detail: 2 / 3 } } satisfies Pictures;
