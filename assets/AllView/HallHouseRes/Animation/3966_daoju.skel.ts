import { jointed } from '#art/jointed/jointed.ts';
import { ashes } from '#art/places/rooms.ts';

/** What lies in the stove until there is firewood. */
export default jointed({ '3966_daoju': { draw: ashes(92) } }, { idle: [1] });
