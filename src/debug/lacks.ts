import { Log } from '#framework';

/** All that a tool can do whose service this game doesn't have. */
export const lacks = (service: string): void => Log.warn(`Debug: this game has no ${service}`);
