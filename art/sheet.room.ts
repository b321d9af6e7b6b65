// A whole scene from the kit: two people in their room, in want and in plenty.
// In the game the room is a `backdrop`, what changes is `standing` or `centred`, and `<Light>` lays the map on.
import { at, blend, spot } from './brush.ts';
import { type Look, posed } from './people/person.ts';
import { picture } from './picture.ts';
import * as kit from './rooms/index.ts';

const { depth, floors, stage, stand, walls } = kit;

const cobbler: Look = {
  age: 'old',
  hair: 'balding',
  beard: 'walrus',
  top: 'tunic',
  glasses: 'round',
  colour: '#3a62b0',
};
const wife: Look = {
  age: 'old',
  build: 'plump',
  skull: 'round',
  nose: 'small',
  lashes: true,
  hair: 'bun',
  top: 'coat',
  colour: '#c8344c',
};

const want = {
  state: 'broken',
  shell: { wall: walls.plaster(), floor: floors.boards('#8480a4'), ceiling: '#9a9088', timber: '#7d6c68' },
  onWall: at(-130, -330, kit.wallHole()) + at(-238, -434, kit.cobweb()),
  inStove: kit.inStove.ashes(),
  people: [
    posed({ ...cobbler, poor: true, colour: '#c8902c' }, 'talk sad'),
    posed({ ...wife, poor: true }, 'sit cold'),
  ],
  light: 'cold',
} as const;

/**
 * Fire and kettle are in the stove's own measures: the flame starts 12 above the hearth, and the
 * kettle at −228 is on the top of a stove 230 high.
 */
const plenty = {
  state: 'good',
  shell: { wall: walls.paper(), floor: floors.boards(), timber: '#9a3a2a' },
  onWall: at(-140, -330, kit.painting()) + at(-250, -440, kit.harvest()),
  inStove: kit.inStove.embers() + at(0, kit.hearth - 12, kit.flame()) + at(-44, -228, kit.kettle('#f0a044')),
  people: [posed({ ...cobbler, rich: true }, 'thumb glad'), posed({ ...wife, rich: true }, 'sit clap loving')],
  light: 'warm',
} as const;

const scene = ({ state, shell, onWall, inStove, people: [he, she], light }: typeof want | typeof plenty) => {
  // Later entries cover earlier ones, so the room and its walls come first and the wife follows
  // the chair she shares a place with. People get their scale from `depth` directly, without the
  // shadow `stand` adds; a negative scale turns them round. The bowl is part of the table's
  // drawing and shrinks or grows with it.
  const room = [
    kit.shell(shell),
    kit.door(state),
    onWall,
    at(230, -310, kit.view('night') + kit.window(state)),
    kit.stovepipe(60, -170, state),
    kit.lamp(-14, -360, state),
    stand(30, -10, kit.stove(state) + inStove),
    stand(310, 30, kit.bed(state), -1),
    at(10, 430, kit.rug(state)),
    stand(10, 410, kit.table(state) + at(0, 6 - kit.sizes.table, kit.bowl(state))),
    stand(240, 460, kit.chair(state), -1),
    at(-205, 450, he, 0, depth(450)),
    at(240, 460, she, 0, -depth(460)),
    stand(-320, 660, kit.jar(state)),
  ];
  // The entry at 230, −310 repeats the window's place, so the two have to be moved together.
  const map = kit.lightMap(light, [
    [-170, 170, 290, 380],
    [210, 200, 290, 360],
    [10, 260, 200, 200],
    [230, -310, 170, 170],
    [10, -220, 220, 300, 0.8],
  ]);
  // The first spot lies in the stove's mouth, the second on the lamp.
  const glow =
    light === 'warm' ? spot(30, -80, 110, 100, '#ff7a1a', 0.4) + spot(-14, -360, 110, 100, '#ff8a2a', 0.5) : '';
  // The map is measured from its corner, so it is moved back by half the stage. The glow comes
  // after it, or the map would darken it too.
  return room.join('') + blend('multiply', at(-stage.width / 2, -stage.height / 2, map.body)) + blend('screen', glow);
};

const side = (x: number, drawing: string) =>
  `<svg x="${x}" width="750" height="1334" viewBox="-375 -667 750 1334">${drawing}</svg>`;
/**
 * Two views of 750 with 16 between them: the second starts at 766 and ends at 1516.
 */
export default { room: picture(1516, 1334, side(0, scene(want)) + side(766, scene(plenty))) };
