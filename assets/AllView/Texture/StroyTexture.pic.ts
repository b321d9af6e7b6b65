import { at, type Body, box, clip, dot, down, each, fill, form, line, luck, oval } from '#art/brush.ts';
import { type Pictures, picture, soft } from '#art/picture.ts';
import { house } from '#art/places/buildings.ts';
import { campfire, snowman, tent } from '#art/places/props.ts';
import { pines, shrub } from '#art/places/trees.ts';
import { type Glaze, glazes, key } from '../../skin/parts/paint.ts';
import { played } from '../parts/chapterScenes.ts';
import { bend, rise } from '../parts/chapters.ts';
import { toCome } from '../parts/chaptersToCome.ts';
import { framed } from '../parts/postcard.ts';

const disc = oval(56, 56, 54);
const round = (medal: Body) => ({ ...picture(112, 112, clip(disc, medal)), detail: 1.3 });

/** What a medal lies in, whether that is grey or not. */
const socket = [
  fill(oval(70, 126, 66, 16), '#4a50c0', 0.28),
  form(oval(70, 68, 65), '#e8a040', '', { by: [3, -6], lip: 0.7, w: 3 }),
  line(oval(70, 67, 55), '#8a4412', 3),
];

/** There and back again; its ends meet, so that it is laid one over the other. */
const way = `M${-bend} ${-rise}${each(4, i => {
  const [x, y] = [i % 2 ? bend : -bend, (i - 1) * rise];
  return `C${x} ${y + rise * 0.8} ${-x} ${y + rise * 0.2} ${-x} ${y + rise}`;
})}`;
const road = [
  line(way, '#8f9fe0', 84, 0.5),
  line(way, '#ffffff', 76),
  line(way, '#a8744c', 60),
  line(way, '#dcae7c', 54),
  line(way, '#e8c496', 30),
];
/** The length of a bend is no multiple of any dash, so the cobbles are set one by one. */
const cobbles = each(18, i => {
  const t = ((i % 9) + 0.5) / 9;
  const [u, side] = [1 - t, i < 9 ? 1 : -1];
  const x = side * bend * (1 - 2 * t * t * (3 - 2 * t));
  const y = rise * ((i < 9 ? 0 : 1) + 2.4 * u * u * t + 0.6 * u * t * t + t ** 3);
  return fill(oval(x, y + (i % 2 ? 9 : -9), 9, 5), '#b98558', 0.8);
});

/** Hills of snow, one behind the other, likewise laid one over the other. */
const hills = [
  fill(box(0, 0, 650, 340), '#dbe5fb'),
  each(5, i =>
    fill(`M0 ${i * 170 - 150}q162 ${i % 2 ? -60 : 60} 325 0t325 0v240H0Z`, down([0, '#fbfcff'], [0.7, '#cfdcf8'])),
  ),
  each(14, i => dot(luck(i) * 650, 10 + luck(i + 20) * 320, 3, '#ffffff')),
];

/** Beside the way, around its foot. */
const sight = (drawing: string) => picture(220, 160, at(110, 146, drawing));
const plate = (glaze: Glaze) => picture(56, 52, key(56, 52, glaze, { radius: 16, lip: 5 }), [24, 0, 24, 0]);
const number = (glaze: Glaze) => picture(50, 54, key(50, 54, glaze, { lip: 4 }));

export default {
  numberOff: number(glazes.video),
  numberOn: number(glazes.danger),
  nameOff: plate(glazes.quiet),
  nameOn: plate(['#fff3b0', '#ffc83d', '#d98e1f']),
  socket: picture(140, 144, socket.join('')),
  road: picture(2 * bend + 90, 2 * rise, at(bend + 45, 0, [...road, cobbles])),
  hills: soft(picture(650, 340, hills.join(''))),
  sight0: sight(pines([-68, -8, 0.6]) + house(10, 0, 0.72)),
  sight1: sight(pines([-50, -14, 0.62], [8, 0, 0.88], [62, -6, 0.55])),
  sight2: sight(tent(-26, -6, 0.8) + campfire(66, 0, 0.7)),
  sight3: sight(pines([46, -12, 0.8]) + snowman(-20, 0, 1.1) + shrub(-74, 0, 0.8)),
  ...Object.fromEntries(
    [...played, ...toCome].flatMap((scene, i) => [
      [`img_ju${i + 1}`, framed(scene.view)],
      [`medal${i + 1}`, round(scene.medal)],
    ]),
  ),
} satisfies Pictures;
