/*
 * Sets up the buyer's view for a picture, with a few wares held and one hint open.
 */
import { touch } from '#engine';
import type { Example } from '../../tests/examples.ts';
import { find, run } from '../../tests/player.ts';

export default {
  // her longest list
  task: 35,
  items: { 540: 1, 541: 1, 545: 1 },
  // Taps the third row and gives its bubble half a second to pop in.
  after: async () => {
    touch.tap(find('NPCCollectView/content')!.children[2].find('btnAsk')!);
    await run(0.5);
  },
} satisfies Example<'NPCCollectView'>;
