// The people of office 4, for its figures and its thumbnail.
import { at } from '#art/brush.ts';
import { without } from '#art/figure.ts';
import { cast, type Look, type Scene, type SceneSlot } from '#art/people/person.ts';
import * as wardrobe from './LevelVosk2_8.ts';

const { arms, sleeves, tracksuitArm, withSleeves } = wardrobe;

/** Her limbs are drawings of the wardrobe's, so that one slot holds a whole sleeve or both legs. */
const dressed = (animations: Scene['animations'], slots: Scene['slots']) =>
  without(
    cast(wardrobe.woman, { animations, slots, detail: 1.1 }),
    /^(hairBack|ear|(arm|fore|hand|leg|shin|foot)(Near|Far))$/,
  );
/**
 * Here show is the index of the display seen at first, and -1 shows none, so a garment stays off
 * until it is put on.
 */
const behind = (displays: string[], show = -1): SceneSlot => ({ at: 'pelvis', new: true, displays, show });
/**
 * The new at must follow the spread, or the pelvis from behind would win and the garment would lie
 * behind her body.
 */
const before = (displays: string[], show = -1): SceneSlot => ({ ...behind(displays, show), at: 'scarf' });
/**
 * Starts at index 0, since dressed has removed the legs that cast draws and this slot stands in
 * for them in both figures.
 */
const legs = behind([wardrobe.tracksuitLegs], 0);
/**
 * Keeps the order of sleeves, in which the jumpers come before the coats: index 1 is the second
 * jumper's, index 3 the second coat's.
 */
const sleevesOn = (arm: keyof typeof arms) => sleeves.map(sleeve => sleeve(arms[arm]));

/**
 * Each arm exists lowered and raised, in slots of their own. The lowered ones start at 0 and the
 * raised ones at -1, so she doesn't begin with four arms; whoever raises an arm must switch its
 * sleeve's slot too. The hair starts at 2, which is morningHair, behind the two hairdos.
 */
export const indoors = dressed(
  {
    idle: { do: 'idle calm', gaze: [-2, 0] },
    idle_2: { do: 'idle happy', tilt: -7, gaze: [-5, 3] },
    idle_3: { do: 'idle happy', tilt: 7, gaze: [5, 3] },
  },
  {
    legs,
    wazi_1: behind(wardrobe.socks),
    ku_1: behind(wardrobe.trousers),
    shou_3: behind([tracksuitArm(arms.right)], 0),
    neiyishou_5: behind(sleevesOn('right')),
    shou_2: behind([tracksuitArm(arms.rightUp)]),
    neiyishou_3: behind(sleevesOn('rightUp')),
    neiyi_1: before(wardrobe.jumpers()),
    waitao_1: before(wardrobe.coats),
    shou_4: before([tracksuitArm(arms.left)], 0),
    neiyishou_7: before(sleevesOn('left')),
    shou_1: before([tracksuitArm(arms.leftUp)]),
    neiyishou_1: before(sleevesOn('leftUp')),
    toufa_1: { at: 'hair', displays: [...wardrobe.hairdos, wardrobe.morningHair], show: 2 },
  },
);

/**
 * Index 1 is the winter choice, except for the shoes, whose list is reversed so that 0 is the
 * winter pair. The coats' sleeves follow the two jumpers', hence i + 2: coat 1 gets sleeves[3]. At
 * 0.52 the bag's handle, about 84 high, ends near y 10, just below her left wrist at -10.
 */
export const outdoors = dressed(
  {
    idle: { mood: 'glad', time: 0.8, keys: [{ tilt: 3 }, { tilt: -5, shift: [0, -12] }] },
    idle_2: { do: 'cold', lean: 0, hip: [0, 0] },
  },
  {
    legs,
    wazi_1: behind(wardrobe.socks, 1),
    kuai_1: behind(wardrobe.trousers, 1),
    xie_1: behind(wardrobe.shoes.toReversed(), 0),
    dadi_1: before(
      wardrobe.jumpers().map((trunk, i) => withSleeves(trunk, sleeves[i])),
      1,
    ),
    yifu_1: before(
      wardrobe.coats.map((trunk, i) => withSleeves(trunk, sleeves[i + 2])),
      1,
    ),
    bao_1: before(
      wardrobe.bags.map(bag => at(-62, 54, bag, 4, 0.52)),
      1,
    ),
    toufa_1: { at: 'hair', displays: wardrobe.hairdos, show: 1 },
  },
);

/**
 * Every act of hers contains sit, so she can change between them without getting up.
 */
export const mother = cast(
  {
    build: 'plump',
    skull: 'round',
    hair: 'curly',
    hairColour: '#8a7c90',
    glasses: 'round',
    lips: '#d0606c',
    top: 'vest',
    colour: '#e8843c',
    trim: '#fff0d4',
    legs: '#6a4a78',
    shoes: 'slippers',
    shoeColour: '#e0587c',
  },
  {
    animations: {
      idle: { do: 'sit', gaze: [5, 2], far: { to: [84, -70], grip: 'give' } },
      play: { do: 'sit talk happy', time: 1, far: { to: [100, -66], grip: 'give' } },
      glad: 'sit clap',
      worried: 'sit cold worried',
    },
  },
);

/**
 * Both lads idle alike, and differ in how they show joy and worry.
 */
const lad = (look: Look, glad: string, worried: string) =>
  cast(look, { animations: { idle: 'idle up', glad, worried }, detail: 0.75 });
export const lads = {
  boy1: lad(
    { hat: 'earflaps', hatColour: '#8a5a3c', colour: '#e89a2c', scarf: '#3f8f83', mittens: '#3f8f83' },
    'wave',
    'cold',
  ),
  boy2: lad(
    {
      build: 'tall',
      glasses: 'round',
      hat: 'knitted',
      hatColour: '#f0c040',
      colour: '#4aa860',
      scarf: '#f4ecd8',
      mittens: '#f0c040',
    },
    'clap',
    'talk worried',
  ),
};
