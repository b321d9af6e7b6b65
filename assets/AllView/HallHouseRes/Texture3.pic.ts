import { floors, walls } from '#art/rooms/index.ts';
import { fineHome } from './parts/fineHome.ts';

/** The extension: papered, with new boards. */
export default fineHome({ wall: walls.paper(), floor: floors.boards() }, '#f0606c', '#3f8f83');
