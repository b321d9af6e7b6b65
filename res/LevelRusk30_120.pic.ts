// Office 13: an airliner's cabin after the crew's nap.
import {
  at,
  blur,
  box,
  dot,
  down,
  each,
  fade,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  type Point,
  poly,
} from '#art/brush.ts';
import { cast as figure, headIcon, posed } from '#art/people/person.ts';
import { lightMap, silhouette } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { cast, places, served } from '#levels/repair/LevelRusk30_120/places.ts';
import * as shared from '../assets/LevelPirn1/parts/LevelRusk30_120.ts';
import { cabin, cart, cockpitDoor, hull, locker } from './LevelRusk30_120/cabin.ts';
import * as things from './LevelRusk30_120/things.ts';

const { captain, cream, gold, he, herNap, hisNap, mask, navy, red, scarf, screwdriver, seat, she, sky, wholeSeat } =
  shared;
const { shapes, wanted, snore } = things;
/**
 * Ties a drawing to where a member of the cast stands. The cabin paints the girl's seat without
 * its arm, and shouBa supplies that arm here, at her own stand.
 */
const placed = (who: keyof typeof cast, body: string) => atStand(cast[who], body);
/**
 * One spot and tilt for both the flowers and their dashed outline, so that the real bunch covers
 * its empty place exactly.
 */
const inLocker = (body: string) => at(338, -428, body, 38, 0.95);
/** With its shadow on the wall or floor that it lies against. */
const shaded = (body: string, x = 7, y = 5) => fade(0.36, at(x, y, silhouette(body, '#2a1430'))) + body;

/** Through the windows on the left, each further from the cockpit and wider, down into the aisle. */
const beams = each([1.2, 1.74, 2.52], near => {
  // With wide = 1 the corners are -176, -40 and -148, -6 at the window and 118, 320 and -24, 320
  // on the floor. A larger value spreads both ends about the same middle.
  const beam = (wide: number, colour: string) => {
    const shape: Point[] = [
      [-162 - 14 * wide, -40],
      [-162 + 14 * wide, -6],
      [84 + 34 * wide, 320],
      [-10 - 14 * wide, 320],
    ];
    // Full strength down to 0.72 of the height, then out to nothing, so the light ends on the
    // floor without a hard edge.
    return fill(poly(shape), down([0, colour], [0.72, colour], [1, colour, 0]));
  };
  // The violet beam is wider and goes first, leaving a coloured rim around the cream one. The
  // shift of -190 is the horizon in cabin.ts, and the three values of near are those of its
  // portholes; change them together or the light leaves the windows.
  return at(0, -190, blur(5, beam(1.4, '#b0a8e8') + beam(1, '#fff4dc')), 0, near);
});
/**
 * The body is split off because napLight is rebuilt below with the beams added to the pools. The
 * beams count from the middle, hence the shift there by half the width and height.
 */
const { body: pools, ...napLight } = lightMap('night', [
  [-170, 260, 130, 170],
  [232, -60, 130, 170, 0.8],
  [0, -170, 190, 150, 0.8],
  [-50, -420, 170, 110, 0.7],
  [280, 190, 110, 150, 0.7],
]);

/**
 * The cream cushion is turned by the same -30 that the seat is given.
 */
const bed = wholeSeat(-30) + at(-112, -214, form(box(-56, -40, 112, 80, 30), cream), -30);
const masked = figure(he.napping, {
  animations: { hisNap },
  slots: { yan: { at: 'hat', new: true, show: 0, displays: [mask] } },
});
/**
 * Order makes them sit: the seat goes behind the body, and her arm rest in front of it. He is held
 * at the start of hisNap.
 */
const [him, her] = [bed + still(masked, 'hisNap', 0), wholeSeat() + posed(she.napping, herNap) + seat.arm];

/** Both asleep before the cabin, 540 × 400 around 0, 0. */
const nap = [
  at(0, 50, hull + cockpitDoor, 0, 0.56),
  at(170, 200, her, 0, -0.86) + at(-100, 225, him, 0, 0.95) + snore(-50, -70),
].join('');
/**
 * Four open corner marks. The photo strokes them twice, 13 wide in navy and then 6 in white, which
 * leaves a navy rim of 3.5 on both sides.
 */
const corners = 'M-246 -130v-46h46M246 -130v-46h-46M-246 130v46h46M246 130v46h-46';

/**
 * In the cart, served counts heights upward while drawing counts downward, hence -y. The name
 * jiuPing gets the bottle's outline, and any other name the glass's.
 */
const drawings = {
  cabin,
  jiaShiMen: cockpitDoor,
  guiZiMen: locker.shut,
  guiZiMenOn: locker.open(inLocker(wanted(shapes.flowers))),
  huaOff: inLocker(things.flowers),
  chuang: placed('man', bed),
  shouBa: placed('girl', seat.arm),
  cart: cart(
    Object.entries(served)
      .map(([name, { x, y }]) => at(x, -y, wanted(name === 'jiuPing' ? shapes.bottle : shapes.glass)))
      .join(''),
  ),
  camera: things.camera,
  snapshot: at(
    -60,
    -424,
    flat(box(-48, -44, 96, 100, 4), '#ffffff') +
      at(-40, -36, headIcon({ ...she.napping, mood: 'asleep' }, sky, 80).body),
    8,
  ),
  wish:
    flat(oval(172, -132, 8), '#ffffff') +
    form(fluff(216, -204, 60, 50, 10), '#ffffff', '', { by: [2, -3], lean: '#8fa8e0' }) +
    at(214, -214, scarf, 0, 0.92),
  yiFuNv: shaded(things.herUniform, 9, 8),
  yiFuMan: shaded(things.hisUniform, 9, 8),
  yanZhao: at(0, -16, scarf, 0, 1.3),
  hua: shaded(things.flowers),
  luoSiDao: shaded(at(-68, 28, screwdriver, 68), 2, 9),
  jiuPing: shaded(things.wine, 11, 0),
  beiZi: shaded(things.glass, 9, 0),
  rou: things.steak,
  mian: things.noodles,
  photo: [
    nap,
    line(corners, navy, 13) + line(corners, '#ffffff', 6) + dot(206, -136, 13, red),
    line(box(-268, -198, 536, 396, 2), '#7a4a34', 5),
  ],
  head: headIcon(captain, gold, 60),
  napLight: { ...napLight, body: pools + at(napLight.width / 2, napLight.height / 2, beams, 0, 1 / 1.26) },
};

/**
 * The thumbnail starts at -255 and is 510 wide, so the sleepers' scene stays centred on x 0.
 */
export default {
  ...cutOut(places, drawings, { cabin: 0.62, chuang: 0.8, cart: 0.8, guiZiMen: 0.8, guiZiMenOn: 0.8, photo: 0.75 }),
  thumbnail: thumbnail(nap, [-255, -220, 510]),
};
