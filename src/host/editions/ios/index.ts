/*
 * Makes the iOS edition from the shared native one, without a controller.
 */
import { ChnVerList } from '#framework';
import type { Edition } from '../../edition.ts';
import { native } from '../shared/NativePlatform.ts';

/**
 * The spread comes first, so the fields after it win.
 */
export const install = (): Edition => ({
  ...native(),
  name: 'ios',
  channel: ChnVerList.ios,
  controller: undefined,
});
