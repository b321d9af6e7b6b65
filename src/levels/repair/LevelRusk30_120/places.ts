import { everywhere, type Place } from '../../base/picture/places.ts';

/** The cabin is shown at this scale, so its places reach further than the screen's. */
export const cabinScale = 0.8;

const locker: Place = [150, -700, 320, 424];
/** What is carried is drawn around its middle. */
const around = (width: number, height: number): Place => [-width / 2, -height / 2, width, height];

// biome-ignore format: things of a kind on a line
export const places = {
  cabin: [-540, -1150, 1080, 2300], jiaShiMen: [-10, -316, 140, 300],
  guiZiMen: locker, guiZiMenOn: locker, huaOff: [230, -530, 210, 190],
  chuang: [-500, 250, 420, 400], shouBa: [320, -30, 130, 130], cart: [250, 70, 220, 390],
  camera: [-150, -610, 220, 170], snapshot: [-120, -480, 120, 130], wish: [136, -270, 160, 150],
  yiFuNv: around(170, 250), yiFuMan: around(170, 260), yanZhao: around(150, 120), hua: around(140, 160),
  luoSiDao: around(170, 114), jiuPing: around(114, 170), beiZi: around(114, 114),
  rou: around(70, 50), mian: around(90, 70),
  photo: around(540, 400), head: around(60, 60),
  napLight: everywhere,
} satisfies Record<string, Place>;

/** Feet and seats; a negative scale faces left. */
export const cast = {
  girl: { x: 336, y: 130, scale: -1.04 },
  girlStand: { x: 56, y: 270, scale: -1.12 },
  man: { x: -226, y: 620, scale: 1.2 },
  manStand: { x: -150, y: 628, scale: 1.24 },
  seat: { x: -300, y: 610, scale: 1.15 },
};

/** On the cart's lower shelf, y up. */
export const served = { jiuPing: { x: 311, y: -280 }, beiZi: { x: 363, y: -300 }, beiZi2: { x: 402, y: -300 } };
