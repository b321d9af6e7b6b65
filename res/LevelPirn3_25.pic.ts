/*
 * Puts together the pictures of a tall house at night, with a broken ladder, balconies and the
 * people on them. The parts from the house, balcony and things modules are merged by name with a
 * few drawings made here, and cutOut receives them along with the places and a level of detail for
 * many of the names. Positions come from the shared places module, so the figures are put on
 * stands defined there. The thumbnail is composed separately from some of the same parts, in its
 * own order of painting.
 */
import { at, box, cap, clip, down, each, fill, line, oval, snow, sparkle } from '#art/brush.ts';
import { type Look, posed } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { picture, soft } from '#art/picture.ts';
import { snowman } from '#art/places/props.ts';
import { atStand, cutOut, thumbnail } from '#art/scenes.ts';
import { places, stairHeight, standing } from '#levels/drama/LevelPirn3_25/places.ts';
import { doubting, lifting, looks } from '../assets/LevelPirn1/parts/LevelPirn3_25.ts';
import { rails, rooms } from './LevelPirn3_25/balconies.ts';
import * as house from './LevelPirn3_25/house.ts';
import { stairs, things } from './LevelPirn3_25/things.ts';

/**
 * What remains in outside goes straight into the drawings, so each new export of house.ts becomes
 * one too. stone is taken out because it is a colour, and open and shut because they appear under
 * other names.
 */
const { open, shut, stone, ...outside } = house;

/** Where she lands: down in the yard, and softly. */
const peephole = oval(0, 30, 244);
/**
 * The figure is painted between two layers of snow, and the nearer one buries its lower half. The
 * sky box is slightly larger than the circle of radius 244, so no corner stays empty.
 */
const snowdrift = [
  clip(peephole, [
    fill(box(-250, -220, 500, 500), down('#1e2a80', '#8c54b0')),
    each([-170, -120, 130, 180], (x, i) => sparkle(x, -40 - (i % 3) * 50, 12)),
    snow('M-260 130Q-100 70 60 110T260 90V290H-260Z') + snowman(168, 130, 1.9),
    at(-30, 330, posed({ ...looks.role, cold: true }, 'shrug surprised out'), -4, 1.08),
    snow(
      'M-260 190Q-190 170 -160 150Q-130 176 -100 152Q-70 184 -30 160Q10 184 40 152Q70 176 100 150Q160 190 260 180V290H-260Z',
      { w: 2.4 },
    ),
    cap(-190, 90, 40, 22) + cap(90, 60, 30, 18),
  ]),
  line(peephole, '#27406b', 20) + line(peephole, '#fff3dc', 13),
];

const placed = (name: keyof typeof standing, drawn: string) => atStand(standing[name], drawn);
/**
 * The overrides must follow the spread, or the hat and clothes of the usual look would win.
 */
const atHome: Look = { ...looks.role, hat: undefined, top: 'sweater', warm: true };

/**
 * On equal names the later spread wins, so names must differ between the modules. The haze keeps
 * its opacity of 0.72 down to the middle and then fades to nothing.
 */
const drawings = {
  ...outside,
  ...rooms,
  ...rails,
  ...things,
  ...stairs,
  level89_windows_1: open,
  level89_windows_2: shut,
  haze: soft(picture(1000, 440, fill(box(0, 0, 1000, 440), down([0.5, '#0e1248', 0.72], [1, '#0e1248', 0])))),
  snowdrift,
  granny: placed('granny', posed(looks.granny, 'wave')),
  mother: placed('mother', posed(looks.mother, 'wave')),
  nv3: placed(
    'nv3',
    posed(atHome, { do: 'idle loving', tilt: -6, far: { to: [84, -62], grip: 'hold', holds: props.tea } }),
  ),
};

/** Seven floors have to fit the weight of one scene. */
const detailOf = (group: object, detail: number) => Object.fromEntries(Object.keys(group).map(key => [key, detail]));

/**
 * The single entries must follow the groups to override them: ladder, gap and home belong to
 * outside and would otherwise get 0.42. In the thumbnail man1 comes before the railing and so
 * stands behind it, while role comes after it.
 */
export default {
  ...cutOut(places, drawings, {
    ...detailOf(rooms, 0.5),
    ...detailOf(rails, 0.56),
    ...detailOf(stairs, 0.6),
    ...detailOf(things, 0.7),
    ...detailOf(outside, 0.42),
    ladder: 0.7,
    gap: 0.7,
    home: 0.52,
    snowdrift: 0.44,
    level89_windows_1: 0.6,
    level89_windows_2: 0.6,
    granny: 0.62,
    mother: 0.62,
    nv3: 0.66,
  }),
  thumbnail: thumbnail(
    [
      ...(['sky', 'town', 'wall', 'ladder', 'street', 'room_1'] as const).flatMap(key => drawings[key]),
      stairs.level89_stairs_4 + at(0, -stairHeight, house.gap),
      placed('man1', posed(looks.man1, { ...lifting, mood: 'stern' })),
      ...rails.rail_1,
      placed('role', posed(looks.role, doubting)),
    ],
    [-370, -180, 750],
  ),
};
