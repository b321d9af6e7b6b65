import { at } from '#art/brush.ts';
import { jointed } from '#art/jointed/jointed.ts';
import { hearth, inStove } from '#art/rooms/index.ts';

/** What lies in the stove until there is firewood. */
export default jointed({ '3966_daoju': { draw: at(0, -hearth, inStove.ashes()) } }, { idle: [1] });
