/*
 * Taps the strokes of 王, using its numbers as child indexes of the frame.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';
import { hidden } from './parts/field.ts';

export default {
  after: () => {
    for (const i of hidden.王) touch.tap(find('frame')!.children[i]);
  },
} satisfies Example;
