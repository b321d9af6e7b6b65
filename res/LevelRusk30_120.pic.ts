// Office 13: an airliner's cabin after the crew's nap.
import { at, box, dot, flat, fluff, form, line, oval, rimmed } from '#art/brush.ts';
import { cast as figure, headIcon, posed } from '#art/people/person.ts';
import { lightMap } from '#art/rooms/index.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { still } from '#art/still.ts';
import { cast, places, served } from '#levels/repair/LevelRusk30_120/places.ts';
import * as shared from '../assets/LevelPirn1/parts/LevelRusk30_120.ts';
import { cabin, cart, cockpitDoor, hull, locker } from './LevelRusk30_120/cabin.ts';
import * as things from './LevelRusk30_120/things.ts';

const { captain, cream, gold, he, herNap, hisNap, mask, navy, red, scarf, screwdriver, seat, she, sky, wholeSeat } =
  shared;
const { shapes, wanted, snore } = things;
const placed = (who: keyof typeof cast, body: string) => atStand(cast[who], body);
const inLocker = (body: string) => at(338, -428, body, 38, 0.95);
const loose = (body: string) => rimmed(body, '#ffffff', 4);

const bed = wholeSeat(-30) + at(-112, -214, form(box(-56, -40, 112, 80, 30), cream), -30);
const masked = figure(he.napping, {
  animations: { hisNap },
  slots: { yan: { at: 'hat', new: true, show: 0, displays: [mask] } },
});
const [him, her] = [bed + still(masked, 'hisNap', 0), wholeSeat() + posed(she.napping, herNap) + seat.arm];

/** Both asleep before the cabin, 540 × 400 around 0, 0. */
const nap = [
  at(0, 50, hull + cockpitDoor, 0, 0.56),
  at(170, 200, her, 0, -0.86) + at(-100, 225, him, 0, 0.95) + snore(-50, -70),
].join('');
const corners = 'M-246 -130v-46h46M246 -130v-46h-46M-246 130v46h46M246 130v46h-46';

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
  yiFuNv: loose(things.herUniform),
  yiFuMan: loose(things.hisUniform),
  yanZhao: at(0, -16, scarf, 0, 1.3),
  hua: loose(things.flowers),
  luoSiDao: loose(at(-68, 28, screwdriver, 68)),
  jiuPing: rimmed(things.wine, '#ffffff', 2.4),
  beiZi: things.glass,
  rou: things.steak,
  mian: things.noodles,
  photo: nap + line(box(-290, -220, 580, 440), navy, 36) + line(corners, '#ffffff', 6) + dot(214, -146, 13, red),
  head: headIcon(captain, gold, 60),
  napLight: lightMap('night', [
    [-190, 320, 220, 230],
    [260, -60, 160, 190],
    [100, 0, 130, 220],
    [-90, 200, 110, 140],
    [250, 230, 130, 150, 0.8],
    [-40, -300, 200, 220, 0.7],
    [-290, -150, 130, 190],
    [270, -340, 130, 110, 0.8],
  ]),
};

export default {
  ...cutOut(places, drawings, { cabin: 0.62, chuang: 0.8, cart: 0.8, guiZiMen: 0.8, guiZiMenOn: 0.8, photo: 0.75 }),
  thumbnail: thumbnail(nap, [-255, -220, 510]),
};
