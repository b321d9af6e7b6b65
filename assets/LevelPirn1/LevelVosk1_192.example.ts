/*
 * Plays the level in the order of its tips, and once more with moves made before their time.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const open = (drag: string, door: number, wait = 1): Move => ({ drag, onto: `boxDoor${door}`, tip: door, wait });

const firstFour = [open('key1', 1), open('skeGroundhogBox', 2, 2), open('c4', 3, 2), open('skeHammerBox', 4, 2.2)];
const lay: Move = { drag: 'skeBirdBox', onto: 'birdHouseBox', wait: 1.3 };
const lift: Move = { slide: 'stone', by: { x: 0, y: 90 }, wait: 0.5 };
const blow: Move = { slide: 'cloud', by: { x: -90, y: 0 }, wait: 0.5 };
/**
 * There is no door 5 to open, so the tips go from 4 to 6.
 */
const [egg, knock, key] = [open('egg', 6), open('skeGirlBox', 7, 2), open('key2', 8)];

/**
 * In the second order `lay` is tried twice too soon and must be done again after the first four
 * doors. `lift` isn't repeated: the stone stays moved.
 */
export default officeExample({
  'by its tips': [...firstFour, lay, egg, knock, lift, key, { ...blow, tip: 9 }],
  'with all tried too early': [blow, lift, lay, lay, ...firstFour, egg, lay, knock, blow, key, { ...blow, tip: 9 }],
});
