/*
 * Defines the animated critters by name. Most are a single drawing: whole makes it the only part
 * and assigns each animation's move to that part. The farmer and the herder come from cast instead
 * and share one table of animations.
 */
import { form, oval } from '#art/brush.ts';
import { emoji } from '#art/icon.ts';
import { grows, jointed, type PartMove } from '#art/jointed/jointed.ts';
import { people } from '#art/people/cast.ts';
import { cast } from '#art/people/person.ts';

/** One drawing that moves as a whole. */
const whole = (draw: string, moves: Record<string, [seconds: number, move: PartMove]>) =>
  jointed(
    { whole: { draw } },
    Object.fromEntries(Object.entries(moves).map(([name, [seconds, move]]) => [name, [seconds, { whole: move }]])),
  );
/**
 * It ends at the size it began with, so it can repeat without a jump.
 */
const idle: [number, PartMove] = [1.2, grows([1, 1.05, 1])];
/**
 * The argument is the emoji's name, not the critter's: the sheep is drawn from "ewe". A run is a
 * hop of 8 up and back in 0.3 seconds.
 */
const runner = (name: string) => whole(emoji(name, 0, 0, 84), { idle, run: [0.3, { y: [0, 8, 0] }] });
/**
 * Both people use this table, so a change reaches the farmer and the herder alike.
 */
const animations = { idle: 'idle', pull: 'haul', idle_2: 'sad', idle_3: 'happy' };

/**
 * Some animations end with nothing to see: boom and the portal's close shrink to 0, and the
 * waterfall fades to opacity 0. Others end changed: the puffer at 1.7 times its size, and the
 * dying fish upside down.
 */
export default {
  sheep: runner('ewe'),
  boar: runner('boar'),
  puffer: whole(emoji('blowfish', 0, 0, 76), { idle, play: [0.3, grows([1, 1.7])] }),
  boom: whole(emoji('collision', 0, -25, 240), { boom: [0.4, grows([0.3, 1.2, 0])] }),
  waterfall: whole(emoji('sweat-droplets', 0, 0, 140), { play: [0.6, { y: [300, 0], opacity: [255, 255, 0] }] }),
  fish: whole(emoji('tropical-fish', 0, 0, 110), {
    idle,
    win: [0.5, { y: [0, 70, 0] }],
    win_2: [0.6, { angle: [-10, 10, -10] }],
    die: [0.3, { scaleY: [1, -1] }],
  }),
  portal: whole(form(oval(0, 0, 40, 58), '#a66bf0'), {
    appear: [0.2, grows([0, 1])],
    idle,
    close: [0.2, grows([1, 0])],
  }),
  farmer: cast(people.grandpa, { animations, detail: 0.5 }),
  herder: cast(people.girl, { animations, detail: 0.5 }),
};
