// What has no four legs. All face right and stand on 0, 0, in the size that they have beside a person.
import { contact, each, edge, fill, flat, form, line, oval, pale, part, rod, shade, spot } from '../brush.ts';
import type { Figure } from '../figure.ts';
import { blink, eyes } from './beast.ts';
import { jointed } from './jointed.ts';

/**
 * Colours and marks only: the shape and the moves are the same for every bird made by `flier`.
 */
interface Plumage {
  colour: string;
  breast: string;
  /** Also the tail's. */
  wings: string;
  beak: string;
  /** Painted on head and neck. */
  marks?: string;
}

/** It sits in "idle" and hovers in "fly". */
const flier = ({ colour, breast, wings, beak, marks = '' }: Plumage): Figure => {
  const folded = part(
    'M10 -46Q-10 -58 -46 -42Q-40 -36 -32 -36Q-32 -29 -22 -29Q10 -18 10 -46Z',
    wings,
    line('M-16 -50q6 10 0 22M-26 -48q5 8 0 16', shade(wings), 3),
  );
  // Drawn twice, in the plain wing colour for the near wing and in its shade for the far one,
  // which sets the two apart when both are up.
  const spread = (tone: string) =>
    part(
      'M10 -44C14 -80 -14 -106 -48 -112Q-52 -98 -40 -92Q-52 -82 -36 -74Q-44 -62 -28 -58Q-28 -42 10 -44Z',
      tone,
      line('M-40 -92l22 10M-36 -74l20 5M-28 -58l14 1', shade(tone), 2.2),
    );
  const trunk = 'M-40 -40Q-10 -46 4 -56C0 -92 48 -92 46 -62Q45 -54 42 -50C50 -24 26 -10 2 -11Q-26 -12 -40 -40Z';
  // The order matters: the trunk covers the root of the tail, and the beak lies over the head.
  // Breast, marks and cheek go in as the inside of the trunk's form, since body and head are one
  // outline.
  const body = [
    part('M-26 -42L-66 -52Q-72 -44 -64 -39Q-72 -30 -60 -28L-24 -22Z', wings),
    form(trunk, colour, fill(oval(28, -24, 26, 24), breast) + marks + spot(24, -58, 8, 5, '#ff8a7a'), { by: [4, -4] }),
    part('M41 -70L59 -62L41 -56Z', beak),
  ].join('');
  // Both wings share this beat and so stay together. The negative scale throws a wing over to the
  // other side of its pivot: the near tip, 68 above the pivot, comes to 34 below it.
  const beat = { scaleY: [1, -0.5, 1, -0.5, 1] };
  // `whole` has no drawing; it is the joint that carries body, eyes and wings. The legs are not on
  // it, so they stand still while the bird tilts about their upper end at −14. `show` picks a
  // drawing by its index, and −1 hides the part: "fly" puts the legs away, changes the near wing
  // from folded to spread and brings out the far one.
  return jointed(
    {
      legs: { draw: each([-4, 12], x => rod(`M${x} -14V-3M${x - 4} -3h13`, beak, 2.4)) },
      whole: { pivot: [0, -14] },
      farWing: { draw: spread(shade(wings)), at: [16, -2], pivot: [12, -46], on: 'whole', show: -1 },
      body: { draw: body, on: 'whole' },
      eyes: { draw: eyes([28, -69], 14, 5), on: 'whole' },
      wing: { draw: [folded, spread(wings)], pivot: [0, -44], on: 'whole' },
    },
    {
      idle: [2, { whole: { angle: [0, 0, -10, 0, 0] }, eyes: blink }],
      fly: [
        1,
        { whole: { y: [0, 10, 0] }, legs: { show: -1 }, wing: { show: 1, ...beat }, farWing: { show: 0, ...beat } },
      ],
    },
  );
};

/**
 * The marks are a band across the neck, from x 2 to 46.
 */
export const pigeon = () =>
  flier({
    colour: '#fbfaff',
    breast: '#ffffff',
    wings: '#d6e0fa',
    beak: '#f2766a',
    marks: line('M2 -52Q22 -40 46 -48', '#58c8b4', 7),
  });

/**
 * The wings are a paler tone of the given colour, so one argument recolours the bird; breast and
 * beak stay as they are.
 */
export const bird = (colour = '#3f9be8') =>
  flier({ colour, breast: '#ffd98a', wings: pale(colour, 0.2), beak: '#f7a92e' });

/** A length of snake along a line. */
export const snakeSkin = (d: string, width = 22) =>
  rod(d, '#ffd23e', width) + line(d, '#f0782c', width * 0.5, 1, `0.1 ${width}`);

/** Its middle at 0, 0. */
export const snakeHead =
  form('M-24 0C-26 -28 14 -28 22 -12C42 -10 40 18 12 19Q-22 22 -24 0Z', '#ffd23e', spot(-8, 8, 9, 6, '#ff7a6a'), {
    by: [3, -4],
  }) +
  line('M2 8Q16 15 30 6', edge('#ffd23e'), 2.2) +
  eyes([-2, -7], 19, 6);

/** Coiled, with its head up. */
export const snake = (): Figure =>
  jointed(
    {
      shadow: { draw: contact(0, -2, 62) },
      tail: { draw: snakeSkin('M-40 -14Q-70 -14 -66 -48', 11), pivot: [-40, -14] },
      neck: { draw: snakeSkin('M4 -40C36 -56 -12 -76 14 -102'), pivot: [4, -40] },
      coils: { draw: snakeSkin('M-40 -17Q0 -6 44 -17') + snakeSkin('M-28 -38Q2 -27 32 -38') },
      tongue: {
        draw: flat('M0 0h14l8 -6l-4 8l5 7l-9 -5h-14Z', '#f0504c', 1),
        at: [50, -104],
        pivot: 'left',
        on: 'neck',
      },
      head: { draw: snakeHead, at: [20, -110], on: 'neck' },
    },
    {
      idle: [
        2.4,
        {
          neck: { angle: [6, -6, 6] },
          head: { angle: [-4, 6, -4] },
          tail: { angle: [0, 14, 0, 14, 0] },
          tongue: { scaleX: [1, 0.1, 1, 0.1, 0.1, 0.1, 1] },
        },
      ],
    },
  );
