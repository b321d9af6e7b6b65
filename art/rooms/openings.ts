// Windows are drawn around their middle, as large as they are on the back wall; the door where it is in the side wall.
import {
  at,
  box,
  cap,
  clip,
  crescent,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  oval,
  poly,
  rod,
  shade,
  snow,
} from '../brush.ts';
import { onSide, side } from './shell.ts';
import { room, type State } from './sizes.ts';
import { icicles, plank } from './wear.ts';

const gold = '#ffc83d';
/**
 * The opening itself, reaching 92 to each side of the middle. The view is clipped to it and the
 * frame runs along it; sashes, shards and curtains have numbers of their own.
 */
const pane = box(-92, -92, 184, 184, 3);

const hours = {
  day: { sky: down('#4fa4f0', '#d8f0ff'), peak: '#a4b4ec', snow: '#ffffff', fir: '#2f8f86' },
  night: { sky: down('#16286a', '#4a78c4'), peak: '#6f8ad0', snow: '#c4d4f8', fir: '#234a80' },
};

/** The land behind a window. */
export const view = (hour: keyof typeof hours) => {
  const look = hours[hour];
  // Three tiers, each 26 high but starting only 15 below the last, so they overlap by 11 while the
  // half width grows from 12 to 17 to 22.
  const fir =
    each(3, i => fill(`M0 ${-58 + i * 15}l${12 + i * 5} 26h${-24 - i * 10}Z`, look.fir)) +
    fill('M0 -58l7 15l-7 -4l-7 4Z', look.snow);
  // Painted from far to near. The mountain goes down to 70, behind the top of the near snow, so no
  // strip of sky is left between them.
  return clip(pane, [
    fill(pane, look.sky),
    dot(48, -52, 19, '#fffbe6'),
    fill('M-92 70V30L-26 -34L26 24L52 2L92 40V70Z', look.peak),
    fill('M-26 -34L2 -3l-16 -4l-10 14l-12 -14l-20 2Z', look.snow),
    fill('M-92 92V58Q-40 34 6 56T92 50V92Z', look.snow),
    at(-62, 72, fir) + at(58, 74, fir, 0, 0.8),
    each(18, i => dot(luck(i) * 180 - 90, luck(i + 40) * 150 - 90, 2.2, '#ffffff')),
    crescent(pane, 7, 9, '#2a1c48', 0.4),
  ]);
};

/** The frame and its sill, around nothing. */
export const windowFrame = (colour: string) =>
  rod(pane, colour, 14) + form(box(-116, 96, 232, 20, 5), colour, '', { by: [2, -5] });
/** Snow on the sill, and ice under it. */
export const frost = () => icicles(-106, 116, 215) + cap(-114, 94, 228, 20);

/** One half of a window, hinged at 0, 0 and reaching to the right. */
export const sash = (colour: string) => {
  // The leaf ends at 82: hung at −86, and mirrored at 86, the two halves cover 82 to 4 on either
  // side of the middle.
  const leaf = box(4, -82, 78, 164, 2);
  return (
    fill(leaf, '#cdeeff', 0.22) +
    line('M20 -40l26 -26M24 -26l14 -14M22 44l24 -24', '#ffffff', 4, 0.7) +
    rod(`${leaf}M4 0H82`, colour, 7)
  );
};

const shards = () =>
  each(
    [
      'M-86 -86H-16l-26 22l4 20l-22 -4l-26 34Z',
      'M86 86H16l22 -20l-2 -26l24 12l26 -38Z',
      'M-86 86V30l22 30l20 -4l20 30Z',
    ],
    d => fill(d, '#d8f0ff', 0.75) + line(d, '#ffffff', 2),
  );

const curtain = (colour: string) =>
  form(
    'M0 0H60C58 64 40 110 16 136C28 166 32 200 30 226Q14 234 -2 226Z',
    colour,
    line('M18 4Q20 76 8 132M40 4Q38 76 12 134M12 144V226', shade(colour), 3),
  ) + rod('M0 136l18 2', gold, 6);

/** The frame with its glass; lay it over a `view`. Only a good one has curtains, of `cloth`. */
export const window = (state: State, cloth = '#d8463c') => {
  const sashes = (colour: string) => at(-86, 0, sash(colour)) + at(86, 0, sash(colour), 0, -1);
  // Functions, so that only the state asked for is drawn.
  return {
    // The plank must follow the frame, since it lies across it: 224 long and tilted by 13 degrees,
    // it still reaches about 109 to each side.
    broken: () =>
      shards() +
      rod('M0 -90V-32l-8 14M-90 0H-50M90 -6H56', '#8a7068', 6) +
      windowFrame('#8a7068') +
      at(0, 26, plank(224, 26), -13) +
      frost(),
    poor: () => sashes('#b98a5c') + windowFrame('#9a7058'),
    good: () =>
      sashes('#fff0d4') +
      windowFrame('#fff0d4') +
      at(-122, -112, curtain(cloth)) +
      at(122, -112, curtain(cloth), 0, -1) +
      rod('M-130 -114H130', gold, 7),
  }[state]();
};

export const door = (state: State, colour = '#d0402f') => {
  // Heights are given as they are in the corner, and `onSide` stretches them toward the player:
  // the 328 from `high` to `low` become about 453 at `near` and 362 at `far`.
  const [near, far, high, low] = [-366, -282, room.beam + 62, room.floor];
  const [x, y] = onSide(-324, high + 100);
  const frame = form(side(near - 12, far + 10, high - 12, low + 2), state === 'good' ? '#6d2a22' : '#5a4640');
  const handle = (paint: string) => line(oval(...onSide(far - 14, -200), 6, 11), paint, 4);
  if (state === 'good') {
    // Two outlines in one path. They leave 32 between them, with the handle's height of −200 in
    // the middle.
    const panels = side(near + 12, far - 10, high + 18, -216) + side(near + 12, far - 10, -184, low - 20);
    const charm = poly([
      [x, y - 42],
      [x + 26, y],
      [x, y + 42],
      [x - 26, y],
    ]);
    return frame + form(side(near, far, high, low), colour, line(panels, gold, 3)) + flat(charm, gold) + handle(gold);
  }
  // the wind whistles through a broken one
  const gap = state === 'broken' ? 6 : 0;
  // Four boards of 21 fill exactly the 84 from `near` to `far`.
  const board = (i: number) =>
    form(
      side(near + i * 21, near + (i + 1) * 21 - gap, high + gap * luck(i) * 4, low - gap * luck(i + 9) * 6),
      '#c9a47c',
      '',
      { by: [4, 0] },
    );
  // The pale ground lies under the boards, so it shows through their gaps.
  return (
    frame +
    fill(side(near, far - 8, high + 6, low - 6), '#bfe6ff') +
    each(4, board) +
    at(x, y - 36, plank(100, 20, '#dcb98a'), 8) +
    at(x, -80, plank(106, 20, '#dcb98a'), -30) +
    (gap
      ? snow(`M${onSide(near - 30, low + 6)}q20 -50 50 -50q30 -50 70 -44q50 20 10 40q10 30 -50 30q-20 30 -80 24Z`)
      : handle('#4a4058'))
  );
};
