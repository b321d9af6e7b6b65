import { across, path, rect } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { onFloor, thing } from '#art/places/rooms.ts';

const white = '#f7efe2';
const curtain = across('#e2857a', '#f0a59a');
const leaf = (x: number, side: number) =>
  path(`M${x} 58 l${side * 46} -20 v250 l${side * -46} -24Z`, '#b9d7ec', { stroke: white, width: 10, opacity: 0.92 });

const pictures: Pictures = {
  /** Wide open, and the wind is in the curtains. */
  openWindow: picture(
    330,
    330,
    rect(53, 48, 224, 224, 8, 'none', { stroke: white, width: 18 }) +
      leaf(60, -1) +
      leaf(270, 1) +
      rect(20, 24, 290, 14, 7, '#d98e1f') +
      path('M36 34 h74 q34 70 92 96 q-44 26 -84 8 q10 44 46 74 q-66 4 -92 -50 q-26 -60 -36 -128Z', curtain) +
      path('M226 34 h70 q-2 60 26 104 q-36 10 -58 -14 q-4 50 10 82 q-44 -22 -50 -82Z', curtain) +
      rect(34, 275, 262, 18, 6, '#ffffff'),
  ),
  purse: onFloor(90, 80, thing('purse', 0, 0, 66), 14),
};
export default pictures;
