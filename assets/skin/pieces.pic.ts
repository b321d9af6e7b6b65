import { down, mix, path, rect, town } from '#art/kit.ts';
import { type Picture, type Pictures, picture } from '#art/picture.ts';

/** A rounded board with a lip below it; it stretches in both directions. */
const board = (r: number, colour: string, { lip = '', depth = 6, rim = '' } = {}): Picture => {
  const side = 2 * r + 8;
  const inset = rim ? 1.5 : 0;
  return picture(
    side,
    side + depth,
    (lip && rect(0, depth, side, side, r, lip)) +
      rect(inset, inset, side - 2 * inset, side - 2 * inset, r - inset, colour, rim ? { stroke: rim, width: 3 } : {}),
    [r + 2, r + 2, r + 2, r + 2 + depth],
  );
};

/** Flat pictures, none larger than 96 units: the packer keeps such pages free of loss. */
const pieces: Pictures = {
  /** Behind a popup. */
  shade: picture(8, 8, rect(0, 0, 8, 8, 0, '#121b30', { opacity: 0.74 })),
  white: picture(8, 8, rect(0, 0, 8, 8, 0, '#fff')),
  /** Lies in a panel's wood. */
  paper: picture(72, 96, rect(0, 0, 72, 96, 28.5, down([0.34, '#fdf6e8'], [0.66, '#f3e4c8'])), [32, 32, 32, 32]),
  card: board(24, '#fffcf5', { lip: '#cfa979' }),
  /** A card that is not to be had yet, or no more. */
  cardOff: board(24, '#e8e2d8', { lip: '#bcb0a0' }),
  /** A card that is chosen. */
  cardOn: board(24, '#fff6d8', { lip: town.orangeDeep, rim: '#f7a53a' }),
  /** Where a thing lies on a card. */
  well: board(18, '#e4eef6', { depth: 0 }),
  /** A quieter field on the cream: for texts and groups. */
  field: board(20, '#f0dfc0', { depth: 0 }),
  /** The top strip of full screens, and toasts. */
  dark: board(30, mix(town.night, town.dusk, 0.25), { depth: 0, rim: '#41648f' }),
  bubble: board(26, '#ffffff', { lip: '#d8c9ae', depth: 4 }),
  tail: picture(36, 26, path('M3 0 H33 Q24 8 16 24 Q14 10 3 0Z', '#fff', { stroke: '#fff', width: 2 })),
  barBack: picture(44, 36, rect(0, 0, 44, 36, 18, '#d8bf98'), [20, 0, 20, 0]),
  corner: picture(64, 64, path('M0 0 H40 Q64 0 64 24 V64Z', '#f0453a')),
};
export default pieces;
