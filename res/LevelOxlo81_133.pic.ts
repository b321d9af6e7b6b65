// Office 20: marble and teal on the left, earth and straw on the right, and at the end one room with both.
import { at } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { stack } from '#art/things/money.ts';
import { places } from '#levels/find/LevelOxlo81_133/places.ts';
import { certificate, sweeping, twins } from '../assets/LevelPirn1/parts/LevelOxlo81_133.ts';
import * as rooms from './LevelOxlo81_133/rooms.ts';
import * as things from './LevelOxlo81_133/things.ts';

/**
 * The keys are what ties a drawing to its entry in places, since cutOut gets both along with the
 * details keyed by the same names. Renaming one here means renaming it there. Some entries are
 * finished drawings, while money is built here by putting the shared glow around a stack.
 */
const drawings = {
  clinic: rooms.clinic,
  cradles: things.cradles,
  level110_paper1: certificate,
  marble: rooms.hall,
  yard: rooms.yard,
  safe: things.safe,
  money: things.glowing(at(0, -3, stack, 0, 0.9)),
  tag: things.tag,
  level110_desk_2: things.childsDesk,
  level110_book_1: things.tallBooks,
  level110_book_2: things.floorBooks,
  toys: things.toys,
  level110_desk_3: things.dustyDesk,
  level110_desk: things.gamingDesk,
  car: things.car,
  parcels: things.parcels,
  level110_broom: things.leaningBroom,
  stump: things.stump,
  litter: things.litter,
  hens: things.hens,
  steamers: things.steamers,
  level110_desk_4: things.herDesk,
  certificates: things.certificates,
  level110_paper: things.standingLetter,
  hourglass: things.hourglass,
  wish: things.wish,
  level110_background_81: rooms.oldCottage,
  level110_background_82: rooms.newCottage,
  level110_cabinet_1: things.oldCabinet,
  level110_cabinet_2: things.newCabinet,
  level110_desk_51: things.oldTable,
  level110_desk_52: things.newTable,
  level110_chair_41: things.oldChair,
  level110_chair_42: things.newChair,
};

/** Four places and eight figures have to fit into one level's weight. */
const details = Object.fromEntries(
  Object.entries(places).map(([key, [, , width]]) => [key, width >= 500 ? 0.56 : width > 150 ? 0.72 : 1]),
);

/**
 * The details passed to cutOut come from the third value of a place, its width: 500 or more gives
 * 0.56, above 150 gives 0.72, and the rest 1, so a width of exactly 150 still gets 1. In the
 * thumbnail the children stand at -220 and 214, on either side of the divide that sideBySide draws
 * at x 0.
 */
export default {
  ...cutOut(places, drawings, details),
  thumbnail: thumbnail(
    [
      rooms.sideBySide,
      at(-220, 190, posed(twins.boy, { do: 'give proud', holds: at(0, -18, stack, 0, 0.6) }), 0, 1.6),
      at(214, 190, posed(twins.girl, sweeping(0.8)), 0, -1.6),
    ],
    [-350, -390, 700],
  ),
};
