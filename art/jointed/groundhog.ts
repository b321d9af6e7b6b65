/*
 * Builds a standing groundhog that can shout, and a shouting head alone for a sign. Both take the
 * head from one function that gets the mouth as a drawing, so they cannot drift apart. In the
 * figure the shut and the open mouth are two displays of the head, switched during the animation.
 * Eyes and sound waves are parts of their own that hang on the head and follow its trembling.
 */
import { contact, each, fill, flat, form, line, oval, part, rod, shade, spot } from '../brush.ts';
import type { Figure } from '../figure.ts';
import { blink, eyes } from './beast.ts';
import { jointed, type PartMove } from './jointed.ts';

const [fur, cream, paws] = ['#9a5c3a', '#ffe6bc', '#5e3630'];
const ear = (x: number, y: number) => part(oval(x, y, 10), fur, fill(oval(x + 1, y + 1, 5), '#f2a08c'));
/**
 * Painted after the mouth, so the teeth show whether it is shut or open.
 */
const teeth = flat('M8 7h16v13H8Z', '#ffffff', 1.4) + line('M16 8v11', '#b8a0a8', 1.2);

/** Its middle at 0, 0, without the eyes. */
const head = (mouth: string) =>
  ear(24, -30) +
  form('M-36 2C-40 -46 40 -46 38 -8C54 8 42 34 4 34Q-42 34 -36 2Z', fur, [
    fill(oval(16, 14, 28, 20), cream),
    spot(-16, 10, 13, 9, '#ff8a6a'),
  ]) +
  ear(-26, -28) +
  mouth +
  teeth +
  line('M0 4Q8 11 16 5Q24 11 32 3', paws, 2.2) +
  flat(oval(17, -2, 8, 5.5), paws);
const wideOpen = part(oval(16, 25, 17, 22), '#8c2238', fill(oval(16, 42, 12, 10), '#ff8a8a'));
const itsEyes = eyes([-2, -15], 29, 6.5);
const waves = (colour: string, width: number) =>
  line('M56 6q9 16 0 32M70 -4q15 26 0 52M84 -14q21 36 0 72', colour, width);

/** For a sign. */
export const shoutingHead = (colour: string) => head(wideOpen) + itsEyes + waves(colour, 6);

/** On its hind legs, 150 tall. In "play_3" it draws breath and shouts; in "idle_3" it goes on shouting. */
export const groundhog = (): Figure => {
  // The middle of the head. Head, eyes and waves are all shifted by it, since each is drawn about
  // 0, 0.
  const neck: [number, number] = [2, -106];
  // Holds `from` for `still` values, then swings to `to` and back, `rounds` times. With 2, 0, 12,
  // 18 it gives 12, 18, 12, 18, 12: it ends where it began, so a loop does not jump.
  const trembling = (rounds: number, still: number, from: number, to: number) => [
    ...Array<number>(still).fill(from),
    ...Array.from({ length: rounds * 2 + 1 }, (_, i) => (i % 2 ? to : from)),
  ];
  // Opens the mouth and shows the waves just after second `from`; with 0 they are there from the
  // start. The added 0.01 keeps the two keys of `show` apart even then.
  const shouting = (from: number, rounds: number, still: number): Record<string, PartMove> => ({
    head: {
      show: [
        [0, from ? 0 : 1],
        [from + 0.01, 1],
      ],
      angle: trembling(rounds, still, 12, 18),
    },
    waves: {
      show: [
        [0, from ? -1 : 0],
        [from + 0.01, 0],
      ],
      x: trembling(rounds, still, 0, 14),
    },
    eyes: { scaleY: 0.3 },
  });
  // The waves start at -1, hidden, which also keeps them out of the figure's box. The end of
  // "play_3", stretched to 1.12 with the head at 12, is where "idle_3" starts.
  return jointed(
    {
      shadow: { draw: contact(0, -2, 46) },
      tail: { draw: rod('M-30 -14Q-58 -12 -60 -40', shade(fur), 15), pivot: [-30, -14] },
      body: {
        draw: [
          form('M-28 -92H30Q52 -40 40 -16Q2 4 -38 -16Q-52 -40 -28 -92Z', fur, fill(oval(12, -42, 25, 33), cream)),
          each([-18, 24], x => part(oval(x, -6, 17, 8), paws)),
          rod('M-22 -68Q-16 -46 2 -54M38 -68Q42 -52 30 -54', fur, 11),
          each([4, 28], x => part(oval(x, -55, 7), paws)),
        ].join(''),
        pivot: [0, 0],
      },
      head: { draw: [head(''), head(wideOpen)], at: neck, pivot: [0, -84], on: 'body' },
      eyes: { draw: itsEyes, at: neck, on: 'head' },
      waves: { draw: waves('#27406b', 11) + waves('#ffffff', 6), at: neck, on: 'head', show: -1 },
    },
    {
      idle: [2.4, { eyes: blink, head: { angle: [0, 6, 0, -3, 0] }, tail: { angle: [0, 16, 0, 16, 0] } }],
      play_3: [1, { ...shouting(0.25, 4, 3), body: { scaleY: [1, 0.86, 1.14, 1.12, 1.14, 1.12, 1.12] } }],
      idle_3: [0.4, { ...shouting(0, 2, 0), body: { scaleY: 1.12 } }],
    },
  );
};
