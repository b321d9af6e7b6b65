import { floors, walls } from '#art/rooms/index.ts';
import { fineHome } from './parts/fineHome.ts';

/** The house in the camp: tiles and white beams. */
export default fineHome(
  { wall: walls.paper('#cfe8dc', '#f7efe2'), floor: floors.tiles(), ceiling: '#f4e8d6', timber: '#e0c8a8' },
  '#5f7fc9',
  '#8a5a96',
);
