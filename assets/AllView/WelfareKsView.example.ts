import type { Example } from '../../tests/examples.ts';
import { find } from '../../tests/player.ts';

export default {
  // as the host would show it
  after: () => {
    for (const name of ['nodeKS', 'btnFetch']) find(name)!.active = true;
  },
} satisfies Example<'WelfareKsView'>;
