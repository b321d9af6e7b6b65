import { emoji } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';

const red = '#d8382b';

const pictures: Pictures = {
  /** In red ink, under a contract. */
  handPrint: picture(
    170,
    170,
    emoji('hand-with-fingers-splayed', 85, 85, 166, { '#FFC83D': red, '#D67D00': '#f0857a' }),
  ),
};
export default pictures;
