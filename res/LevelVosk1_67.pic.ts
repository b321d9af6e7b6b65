// Office 17: hide-and-seek on a stage.
import { at } from '#art/brush.ts';
import { posed } from '#art/people/person.ts';
import { lightMap } from '#art/rooms/index.ts';
import { cutOut, thumbnail } from '#art/scenes.ts';
import { places, seekers } from '#levels/find/LevelVosk1_67/places.ts';
import { mallet, slant, steward } from '../assets/LevelPirn1/parts/LevelVosk1_67.ts';
import { furniture } from './LevelVosk1_67/furniture.ts';
import { icon, maids } from './LevelVosk1_67/maids.ts';
import { stage } from './LevelVosk1_67/stage.ts';

/**
 * Gathers the stage, the furniture and the maids into one table of drawings and hands it, with the
 * places, to cutOut. The light map is built once and used twice: as a drawing of its own and for
 * the thumbnail.
 */
const light = lightMap('night', [
  [10, -270, 420, 300],
  [0, 300, 430, 300],
  [0, 40, 480, 160],
  [-276, -180, 150, 260],
  [290, -200, 140, 320],
  [-286, 260, 150, 220],
  [296, 260, 150, 220],
]);

/**
 * The mallet takes its scale from seekers.matron, so it follows her size when that changes. An
 * icon's number and hair pick the same look as in maids.ts.
 */
const drawings = {
  chamber: stage,
  light,
  ...furniture,
  ...maids,
  chuizi: at(196, 414, mallet, -slant, seekers.matron.scale),
  dn1_0: icon(0),
  dn1_2: icon(1, 'bun'),
  dn1_3: icon(2, 'bun'),
  dn1_4: icon(1),
  dn1_6: icon(5),
  dn1_7: icon(4, 'bun'),
  dn1_8: icon(1, 'bun'),
  dn1_9: icon(4),
  dn1_10: icon(3, 'bun'),
  dn1_11: icon(2),
};

/**
 * flatMap unpacks drawings that are lists, such as chamber, and takes single ones, such as girl_4,
 * as they are. The keys stand in painting order, with the chamber at the back.
 */
export default {
  ...cutOut(places, drawings, { chamber: 0.75, curtainCall: 0.7, xin_2: 0.8 }),
  thumbnail: thumbnail(
    [
      ...(['chamber', 'qiangzi', 'beizi_1', 'cabinet_2', 'girl_4'] as const).flatMap(key => drawings[key]),
      at(184, 270, posed(steward, 'think'), 0, -1.15),
    ],
    [-380, -480, 660],
    light,
  ),
};
