/*
 * Plays the click, or nothing while `AudioCtrl` isn't registered.
 */
import { qel } from '../core/qel.ts';

export const clickSound = (): void => {
  qel.AudioCtrl?.playSound('Click');
};
