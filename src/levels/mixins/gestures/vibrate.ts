import { runtime } from '#host';

/** Only one of the hosts can. */
export const vibrate = (how: 'vibrateLong' | 'vibrateShort' = 'vibrateLong'): void => runtime('wx')?.[how]({});
