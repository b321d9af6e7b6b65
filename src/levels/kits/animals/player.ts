import { touch } from '#engine';
import { find, run } from '../../../../tests/player.ts';

/** Drags an animal onto the block "row_column", and waits until that has played out. */
export const place = async (animal: number, cell: string, seconds = 0.4): Promise<void> => {
  touch.drag(find(`animal_${animal}`)!, find(`colorBlock_${cell}`)!);
  await run(seconds);
};
