import { runtime, tellHost } from '#host';

/** Only one of the hosts can. */
export const vibrate = (how: 'vibrateLong' | 'vibrateShort' = 'vibrateLong'): void => {
  if (runtime('wx')) tellHost('wx', how, {});
};
