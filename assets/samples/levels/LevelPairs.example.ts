/*
 * Joins the first picture to the first word, which form a pair.
 */
import { touch } from '#engine';
import type { Example } from '../../../tests/examples.ts';
import { find } from '../../../tests/player.ts';

export default {
  after: () => void touch.drag(find('things')!.children[0], find('words')!.children[0]),
} satisfies Example;
