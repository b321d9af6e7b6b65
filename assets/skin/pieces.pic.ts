import { box, clip, crescent, down, fill, line } from '#art/brush.ts';
import { type Picture, type Pictures, picture } from '#art/picture.ts';
import { cream, framed, night } from './parts/paint.ts';

interface Edges {
  outline: string;
  width?: number;
  /** Below what stands out. */
  lip?: string;
  /** Along the top of what is sunk in. */
  sunk?: string;
}
/** A rounded board; it stretches in both directions. */
const board = (r: number, colour: string, { outline, width = 2, lip, sunk }: Edges): Picture => {
  // a picture that is full to its edge would have steps there when it stands askew
  const [side, depth, inset] = [2 * r + 16, lip ? 6 : 0, width / 2 + 1];
  const face = box(inset, inset, side - 2 * inset, side - 2 * inset, r);
  const whole = box(inset, inset, side - 2 * inset, side - 2 * inset + depth, r);
  const body = [
    lip && fill(whole, lip),
    fill(face, colour),
    sunk && clip(face, crescent(face, 0, 6, sunk)),
    line(whole, outline, width),
  ];
  return picture(side, side + depth, body.join(''), [r + 4, r + 8, r + 4, r + 4 + depth]);
};

const speechEdge = '#8a5a3c';
const tail = 'M4 5Q12 14 15 27Q25 17 32 5';

/** Flat pictures, none larger than 96 units: the packer keeps such pages free of loss. */
export default {
  /** Behind a popup. */
  shade: picture(8, 8, fill(box(0, 0, 8, 8), '#121634', 0.76)),
  white: picture(8, 8, fill(box(0, 0, 8, 8), '#ffffff')),
  /** Lies in a panel's wood, whose own middle would show streaks when it is stretched. */
  paper: picture(64, 64, fill(box(0, 0, 64, 64, 28), cream), [30, 30, 30, 30]),
  /** A small panel. */
  plaque: picture(72, 84, framed(72, 84, 24, 8), [30, 32, 30, 42]),
  card: board(22, '#fffdf8', { outline: '#c79f6d', lip: '#e2c494' }),
  /** A card that is not to be had yet, or no more. */
  cardOff: board(22, '#e9e0d4', { outline: '#b3a08c', lip: '#cbbca8' }),
  /** A card that is chosen. */
  cardOn: board(22, '#fff3c4', { outline: '#e8841c', width: 4, lip: '#ffc04a' }),
  /** Where a thing lies on a card. */
  well: board(17, '#cde6fa', { outline: '#93b8e2', sunk: '#b0d0f0' }),
  /** A quieter field on the cream: for texts and groups. */
  field: board(18, '#efdcb8', { outline: '#e2c89c', sunk: '#e2c89c' }),
  /** Counters, times and toasts. */
  dark: board(24, night.deep, { outline: night.rim, width: 3 }),
  bubble: board(24, '#ffffff', { outline: speechEdge, width: 2.5 }),
  /** Lies over the bubble's outline. */
  tail: picture(36, 30, fill(`${tail}V0H4Z`, '#ffffff') + line(tail, speechEdge, 2.5)),
  /** A few words at the edge of a list. */
  tag: picture(
    48,
    38,
    fill(box(1, 1, 46, 36, 17), speechEdge) + fill(box(3.5, 3.5, 41, 29, 14.5), '#fff3c4'),
    [20, 18, 20, 18],
  ),
  /** Over the last row that is seen of a long list: it is lost in the paper. */
  mist: picture(8, 72, fill(box(0, 0, 8, 72), down([0.3, cream, 0], [1, cream, 1]))),
  barBack: board(14, '#6d4a38', { outline: '#4d2b1c', width: 2.5, sunk: '#57382a' }),
} satisfies Pictures;
