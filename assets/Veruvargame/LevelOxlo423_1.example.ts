import { enterGuidedBoard } from '#levels/screws/player.ts';
import type { Example } from '../../tests/examples.ts';

/** Beside the first board stands the one with the guide. */
export default { after: enterGuidedBoard } satisfies Example;
