// The slots of a person, and what a pose shows in them.
import { at, cap, contact, each, fill, form, line, oval, type Point, patch } from '../brush.ts';
import { type Drawing, markup } from '../figure.ts';
import { heightOf, hipOf } from './builds.ts';
import { collar, pelvis, skirt, trunk } from './clothes.ts';
import { beard, crowned, ear, face, nose, spectacles } from './face.ts';
import { brows, eyes, flush, mouth } from './features.ts';
import { hairBack, hairFront, hairOf } from './hair.ts';
import { type Hat, hats } from './hats.ts';
import { foot, foreArm, hand, type Side, shin, thigh, upperArm } from './limbs.ts';
import type { Person } from './look.ts';
import { moods, signs } from './moods.ts';
import type { Play } from './moves.ts';
import { of } from './pose.ts';

/** All that decides what is shown at one time. */
export interface Moment extends Play {
  /**
   * True for a short stretch of a longer play. A mood with an eye state of its own overrides it.
   */
  blinks?: boolean;
  /**
   * Switches on and off while somebody talks, and picks the mood's speaking mouth.
   */
  speaks?: boolean;
}
/** Gives '' where there is nothing to show. */
type Draw = (who: Person, now: Moment) => string;
type Part = [bone: string, draw: Draw];

/**
 * A play without a mood leaves the person's usual face.
 */
const feelingOf = (who: Person, now: Moment) => moods[now.mood ?? who.mood];
const hatOf = (who: Person): Hat | undefined => who.hat && hats[who.hat];
/**
 * Also true for two kinds of hair whatever their fringe: the face is then drawn without it, and
 * snow lies lower.
 */
const isBald = (who: Person) => !hairOf(who).fringe || who.hair === 'balding' || who.hair === 'combover';
/**
 * The height follows what the snow lies on: -100 for a hat, -68 for a bald head, -90 for hair.
 */
const snowOn = (who: Person) => cap(-44, who.hat ? -100 : isBald(who) ? -68 : -90, 84, 20);
const thing = (drawing?: Drawing) => (drawing ? markup(drawing) : '');
/**
 * Wraps what a blanket has to hide: trunk, limbs, shadow and things held. The parts of the head
 * are not wrapped and stay in sight. A new part of the body needs this too, or it is drawn along
 * with the blanket.
 */
const uncovered = (bone: string, draw: Draw): Part => [bone, (who, now) => (now.blanket ? '' : draw(who, now))];

const upper = (side: Side) => uncovered(of('arm', side), who => upperArm(who, side));
/**
 * Spread into `parts`, the order of these keys is the order of drawing: the thing lies behind the
 * hand, and the hand behind the end of the forearm.
 */
const lower = (side: Side): Record<string, Part> => ({
  [of('held', side)]: uncovered(of('held', side), (_, now) => thing(now[side]?.holds)),
  [of('hand', side)]: uncovered(of('hand', side), (who, now) => hand(who, now[side]?.grip ?? 'rest')),
  [of('fore', side)]: uncovered(of('fore', side), who => foreArm(who, side)),
});
const leg = (side: Side): Record<string, Part> => ({
  [of('leg', side)]: uncovered(of('leg', side), who => thigh(who, side)),
  [of('shin', side)]: uncovered(of('shin', side), who => shin(who, side)),
  [of('foot', side)]: uncovered(of('foot', side), foot),
});

/** Where the neck of somebody who lies is, and how long the rest of them. */
const bedOf = ({ body }: Person): Point => [
  heightOf(body) * 0.47 - hipOf(body) + body.neck[1],
  hipOf(body) - body.neck[1],
];
/**
 * Its distance from the neck and its size both grow with `head`, so that a larger head still lies
 * on it.
 */
const pillow = (who: Person) =>
  at(
    bedOf(who)[0] - 56 * who.body.head,
    -28,
    form('M-66 -32Q0 -48 66 -24Q76 4 66 26Q0 34 -64 28Q-76 0 -66 -32Z', '#ffffff'),
    4,
    who.body.head,
  );
/**
 * Drawn for a length of 240 from the neck down and scaled to the person at the end. It brings a
 * hand of its own, since the usual ones are hidden.
 */
const blanket = (who: Person, colour: string) => {
  const [neck, length] = bedOf(who);
  const squares = each(24, i => {
    // Six columns of four rows, counted down each column: 5 is column 1, row 1, and its square
    // starts at 64, -84.
    const [column, row] = [i >> 2, i % 4];
    const square = `M${20 + column * 44} ${row * 40 - 124}h44q-6 20 0 40h-44q-6 -20 0 -40Z`;
    // Every other square is left out, as on a chessboard, so that the blanket's own colour shows
    // between them. The colour changes after every two numbers: 5 gives index 2.
    return (column + row) % 2 ? '' : fill(square, ['#f3d9a4', '#ef8a80', '#8fc49a'][(i >> 1) % 3]);
  });
  const mends = patch(110, -50, 36, 32, '#b9705a', -8) + patch(200, -24, 30, 28, '#c9a86a', 10);
  const quilt =
    'M40 -86C68 -116 108 -100 140 -96C168 -92 176 -110 200 -98C216 -90 222 -90 232 -106C248 -122 266 -104 268 -72Q276 -20 272 20Q236 32 196 22T106 24T14 22C10 -20 18 -58 40 -86Z';
  // Later drawings cover earlier ones: the white fold lies over the quilt's edge, and the hand on
  // top of all.
  const drawn = [
    form(oval(22, -46, 40, 36), who.colour),
    form(
      quilt,
      colour,
      (who.poor ? mends : squares) + line('M148 -86q-14 30 -8 60M222 -86q-8 22 -2 44', '#27406b', 3, 0.3),
      { by: [6, -16] },
    ),
    form('M40 -90Q54 -106 72 -104C46 -66 42 -20 46 26Q26 30 12 22C8 -20 16 -60 40 -90Z', '#ffffff'),
    at(12, -26, hand(who, 'rest'), -104),
  ];
  // The scale acts in both directions: for a length of 180 everything is 0.75 as large, the
  // thickness too.
  return at(neck, 0, drawn, 0, length / 240);
};

/** The hindmost first. */
export const parts: Record<string, Part> = {
  ground: uncovered('ground', ({ body }, { seat }) => (seat ? '' : contact(6, -2, body.hem[0] + 18))),
  pillow: ['root', (who, now) => (now.blanket ? pillow(who) : '')],
  back: ['head', who => crowned(who, hatOf(who)?.back?.(who.hatColour, who.trim) ?? '')],
  hairBack: ['head', hairBack],
  armFar: upper('far'),
  ...lower('far'),
  ...leg('far'),
  pelvis: uncovered('hips', (who, { seat }) => (seat === undefined ? '' : pelvis(who))),
  ...leg('near'),
  top: uncovered('chest', (who, { seat }) => trunk(who, seat !== undefined)),
  skirt: uncovered('skirt', (who, { seat, kneels }) =>
    skirt(who, seat !== undefined ? 'seated' : kneels ? 'kneeling' : 'hanging'),
  ),
  armNear: upper('near'),
  scarf: uncovered('chest', collar),
  blanket: ['root', (who, now) => (now.blanket ? blanket(who, now.blanket) : '')],
  face: ['head', who => face(who, isBald(who) ? '' : hairOf(who).fringe)],
  flush: ['head', (who, now) => each([feelingOf(who, now).flush], kind => (kind ? flush(who, kind) : ''))],
  eyes: [
    'head',
    (who, now) => {
      const { state, lid, gaze } = feelingOf(who, now);
      // The mood's eye state goes before a blink, but the pose's gaze goes before the mood's.
      return eyes(who, { state: state ?? (now.blinks ? 'shut' : undefined), lid, gaze: now.gaze ?? gaze });
    },
  ],
  mouth: ['head', (who, now) => mouth(who, feelingOf(who, now)[now.speaks ? 'speaks' : 'mouth'])],
  beard: ['head', beard],
  nose: ['head', nose],
  hair: ['head', hairFront],
  ear: ['head', who => (hairOf(who).hidesEar || hatOf(who)?.covers === 'ear' ? '' : ear(who))],
  brows: ['head', (who, now) => brows(who, feelingOf(who, now).brows)],
  glasses: ['head', spectacles],
  hat: [
    'head',
    who => crowned(who, (hatOf(who)?.front(who.hatColour, who.trim) ?? '') + (who.cold ? snowOn(who) : '')),
  ],
  item: uncovered('item', (_, now) => thing(now.carries)),
  ...lower('near'),
  sign: [
    'sign',
    (who, now) => each([feelingOf(who, now).sign], name => (name ? at(...signs[name][0], signs[name][1]) : '')),
  ],
};

/** Some parts that share a bone, as one drawing. */
export const drawn = (who: Person, now: Moment, ...names: string[]) => each(names, name => parts[name][1](who, now));
/** All that lies on the skull and under glasses and hat. */
export const faceParts = ['face', 'flush', 'eyes', 'mouth', 'beard', 'nose', 'hair', 'ear', 'brows'];
