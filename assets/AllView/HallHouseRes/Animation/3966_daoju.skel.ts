import { jointed } from '#art/jointed/jointed.ts';
import { logs } from '#art/places/rooms.ts';

/** The firewood in the stove. */
export default jointed({ '3966_daoju': { draw: logs(92) } }, { idle: [1] });
