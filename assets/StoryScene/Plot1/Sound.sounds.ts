import { effects } from '#art/effects.ts';
import { voice } from '#art/voices.ts';
import { clipOf, lines } from '#story/plots/prologue/lines.ts';

const speakers = { lady: 'woman', girl: 'woman', man: 'man', boy: 'man', enemy: 'beast' } as const;

export default {
  ...Object.fromEntries(Object.entries(lines).map(([id, { role, text }]) => [clipOf(id), voice(text, speakers[role])])),
  '1882_dao': effects.splash,
  chuairen: effects.thud,
  clue: effects.pop,
};
