/*
 * Draws the small signs of the interface. Most bodies are drawn around 0, 0, and `small` moves
 * them to the middle of a 64 × 64 picture; strokes get their outline from a wider line underneath.
 * The few pictures of another size are placed by hand.
 */
import { at, dot, edge, fill, form, line, oval, part, poly } from '#art/brush.ts';
import { emoji, gloss } from '#art/icon.ts';
import { onPage, picture } from '#art/picture.ts';
import { note, notes } from '#art/things/money.ts';
import * as signs from '#art/things/signs.ts';

/**
 * Red marks a rise as well as the cross and the dot; green marks a fall and the tick.
 */
const [red, green, orange] = ['#ee4b3c', '#4fc45a', '#ffb63a'];

/** Some are shown half as large again, on the round buttons. */
const small = (body: string) => ({ ...picture(64, 64, at(32, 32, body)), detail: 4 / 3 });
/**
 * At 62 the emoji leaves a margin of 1 on each side of the 64.
 */
const plain = (name: string) => small(emoji(name, 0, 0, 62));
/** A thick stroke with an outline. */
const stroke = (d: string, colour: string, width: number, outline = edge(colour)) =>
  line(d, outline, width + 4.4) + line(d, colour, width);
/**
 * `on` is the colour of the ground, from which the outline is derived. A width of 7 gives an
 * outline 11.4 wide, 2.2 to each side.
 */
const white = (d: string, width: number, on = '#b9784a') => stroke(d, '#ffffff', width, edge(on));
/**
 * The unturned arrow points right. Turns run clockwise, so 90 points down and -90 up.
 */
const arrow = (turn: number) => small(at(0, 0, white('M-18 0H16M2 -15L17 0L2 15', 9), turn));
/**
 * Lies evenly around 0, 0, so `fall` can reuse it with a half turn.
 */
const upwards = poly([0, -29, 27, 2, 11, 2, 11, 27, -11, 27, -11, 2, -27, 2], 4);
/**
 * The sign's outline takes its tone from the button's own colour.
 */
const button = (colour: string, sign: string, width = 7) =>
  small(
    form(oval(0, 0, 29), colour, '', { by: [0, -5] }) +
      gloss('M-21 -10Q-17 -20 -8 -23', 3, 0.6) +
      white(sign, width, colour),
  );

/**
 * The names in the string repeat keys of the object below; rename both together.
 */
export default onPage('hall', 'note notes dot sun moon prestige settings', {
  /** Flies to the counter. */
  note: picture(80, 52, at(40, 26, note())),
  notes: small(at(-32, -32, notes, 0, 64 / 96)),
  prestige: small(signs.prestige),
  sun: small(signs.sun),
  moon: small(signs.moon),
  phone: small(signs.phone),
  bag: small(signs.bag),
  home: small(signs.home),
  clapper: small(signs.clapper),
  dot: picture(
    32,
    32,
    dot(16, 16, 15.5, '#ffffff') + part(oval(16, 16, 12), red) + fill(oval(19, 11, 4, 2.6), '#ffffff', 0.75),
  ),
  locked: small(signs.padlock(false)),
  unlocked: small(signs.padlock(true)),
  tick: small(stroke('M-20 2L-6 16L21 -15', green, 11) + gloss('M4 2L19 -15', 3, 0.5)),
  cross: small(stroke('M-17 -17L17 17M17 -17L-17 17', red, 11) + gloss('M7 -9L16 -18', 3, 0.5)),
  plus: button(orange, 'M0 -14V10M-12 -2H12'),
  minus: button(orange, 'M-12 -2H12'),
  arrowRight: arrow(0),
  arrowDown: arrow(90),
  arrowLeft: arrow(180),
  arrowUp: arrow(-90),
  rise: small(part(upwards, red)),
  fall: small(at(0, 0, part(upwards, green), 180)),
  refresh: small(white('M17 -10A20 20 0 1 0 20 7M20 -21V-7H6', 7)),
  hand: picture(96, 96, at(28, 6, signs.hand, -14, 0.86)),
  settings: small(signs.settings),
  sound: plain('speaker-high-volume'),
  clock: small(signs.clock),
  scroll: plain('scroll'),
  gift: small(signs.gift),
  mail: small(signs.mail),
  trophy: small(signs.trophy),
  crown: plain('crown'),
  warning: plain('warning'),
  heart: plain('heart-suit'),
  energy: plain('high-voltage'),
  magnifier: plain('magnifying-glass-tilted-left'),
});
