type Place = [left: number, top: number, width: number, height: number];

/** Where the pictures of the right quarter lie, y down; the left one is its mirror image. */
export const places = {
  fence: [0, -300, 364, 324],
  floor: [0, 20, 440, 330],
  food: [196, -24, 176, 216],
  house: [-4, -500, 404, 246],
  bg: [-16, -306, 470, 690],
  cellar: [0, 366, 460, 270],
  /** Before the house, at the screen's lower edge. */
  ground: [0, 470, 500, 200],
} satisfies Record<string, Place>;
export type Piece = keyof typeof places;
