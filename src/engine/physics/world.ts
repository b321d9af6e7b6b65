import { Settings, World } from 'planck';
import { reportContacts } from './contact.ts';

/** Design units a second, gained each second. */
const gravity = { x: 0, y: -1000 };

// planck's tolerances are in metres, everything here is in design units: 50 to a metre
for (const name of [
  'aabbExtension',
  'linearSlop',
  'velocityThreshold',
  'maxLinearCorrection',
  'maxTranslation',
  'linearSleepTolerance',
] as const)
  Settings[name] *= 50;

export const openWorld = (): World => {
  const world = new World({ gravity });
  reportContacts(world);
  return world;
};
