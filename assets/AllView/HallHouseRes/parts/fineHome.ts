import { at } from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';
import { ambience } from './ambience.ts';
import { places } from './places.ts';

const { stand } = kit;

/** The pictures of a `NewHome`: a shell, well furnished, with bedding and curtains of one cloth. */
export const fineHome = (shell: kit.Shell, cloth: string, rug: string) => ({
  ...ambience,
  home: kit.backdrop([
    kit.shell(shell),
    kit.lamp(...places.lamp, 'good'),
    at(110, -270, kit.painting()),
    kit.stovepipe(places.stove[0] + 24, -170, 'good'),
    stand(...places.stove, kit.stove('good') + at(-42, -228, kit.kettle('#f0a044'))),
    stand(460, 60, kit.dresser('good')),
    at(40, 440, kit.rug('good', rug), 0, 1.15),
    stand(...places.bed, kit.bed('good', cloth)),
    stand(-350, 730, kit.jar('good')),
  ]),
  window: kit.centred(kit.window('good', cloth)),
});
