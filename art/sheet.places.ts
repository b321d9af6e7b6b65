import { cropped } from './figure.ts';

import * as city from './places/city.ts';
import * as houses from './places/houses.ts';
import * as land from './places/land.ts';
import * as rooms from './places/rooms.ts';
import * as yard from './places/yard.ts';

const inStates = (name: string, draw: (state: rooms.State) => string, states: rooms.State[] = ['poor', 'good']) =>
  states.map(state => [`${name} ${state}`, draw(state)]);
/** Lived in, and dark under the snow. */
const byDay = (name: string, draw: (look: { dark: boolean }) => string) => [
  [name, draw({ dark: false })],
  [`${name} dark`, draw({ dark: true })],
];
const all: rooms.State[] = ['broken', 'poor', 'good'];
const floor = 600;
const room = (wall: string, ground: string) => land.scene([wall, ground, rooms.skirting(floor)]).body;

/** What rooms, streets and cities are composed of, in its states. */
const drawings = [
  ['planks, boards', room(rooms.walls.planks(floor), rooms.floors.boards(floor))],
  ['paper, tiles', room(rooms.walls.paper(floor), rooms.floors.tiles(floor))],
  ['tin, boards', room(rooms.walls.tin(floor), rooms.floors.boards(floor, '#6f7385'))],
  ['stone, tiles', room(rooms.walls.stone(floor), rooms.floors.tiles(floor, '#c9cbd6', '#9fa3b5'))],
  ...inStates('bed', state => rooms.bed(0, 0, 370, state), all),
  ...inStates('chair', state => rooms.chair(0, 0, 160, state), all),
  ...inStates('table', state => rooms.table(0, 0, 190, state)),
  ...inStates('dresser', state => rooms.dresser(0, 0, 190, state)),
  ...inStates('stove', state => rooms.stove(0, 0, 220, -420, state)),
  ...inStates('window', state => rooms.window(0, 0, 200, 200, state)),
  ...inStates('rug', state => rooms.rug(0, 0, 400, undefined, state)),
  ['cot', rooms.cot(0, 0, 210)],
  ['shelf', rooms.shelf(0, 0, 236, ['radio', 'candle', 'books'])],
  ['lamp', rooms.lamp(0, 160, 100)],
  ['frame', rooms.frame(0, 0, 120, 'snowman')],
  ...byDay('house', look => houses.house(0, 0, 160, { wall: '#c0714c', roof: '#7b3b34', ...look })),
  ['house long', houses.house(0, 0, 160, { wall: '#8f7aa6', roof: '#54466f', long: true, smoke: true })],
  ['house poor', houses.house(0, 0, 160, { wall: '#8a7a6a', roof: '#5f5560', poor: true, dark: true })],
  ...byDay('works', look => houses.works(0, 0, 200, look)),
  ...byDay('quonset', look => houses.quonset(0, 0, 190, look)),
  ...byDay('skyscraper', look => houses.skyscraper(0, 0, 100, 260, look)),
  ['streetLamp', houses.streetLamp(0, 0, 130)],
  ['lampString', houses.lampString(0, 0, 200, 0)],
  ...byDay('stall', look => yard.stall(0, 0, 190, ['watch', 'radio', 'canned-food'], look)),
  ...byDay('busHome', look => yard.busHome(0, 0, 196, look)),
  ...byDay('heap', look => yard.heap(0, 0, 200, look)),
  ...byDay('fishPond', look => yard.fishPond(0, 0, 220, look)),
  ...byDay('iceCave', look => yard.iceCave(0, 0, 190, look)),
  ...byDay('lookout', look => yard.lookout(0, 0, 150, look)),
  ['car', yard.carViews().right],
  ['snowman', yard.snowman(0, 0, 128)],
  ['barrelFire', yard.barrelFire(0, 0, 60)],
  ['washing', yard.washing(0, 0, 150)],
  ['sledge', yard.sledge(0, 0, 80, yard.crate(0, -20, 40))],
  ...byDay('exchange', look => city.exchange(0, 0, 190, look)),
  ...byDay('observatory', look => city.observatory(0, 0, 200, look)),
  ...byDay('laboratory', look => city.laboratory(0, 0, 196, look)),
  ...byDay('camp', look => city.camp(0, 0, 210, look)),
  ...byDay('bazaar', look => city.bazaar(0, 0, 196, look)),
  ...byDay('villa', look => city.villa(0, 0, 170, look)),
  ...byDay('slope', look => city.slope(0, 0, 170, look)),
  ...byDay('headquarters', look => city.headquarters(0, 0, 170, 200, look)),
  ['lampTree', city.lampTree(0, 0, 140)],
  ['pine', land.pine(0, 0, 160)],
  ['bare', land.bare(0, 0, 160)],
  ['rock', land.rock(0, 0, 80)],
  ['drift', land.drift(0, 0, 180)],
  ['pool', land.pool(0, 0, 180, 60)],
  ['peak', land.peak(0, 0, 170, 200, '#8b9dca')],
  ...Object.keys(land.skies).map(hour => [`sky ${hour}`, land.sky(hour as keyof typeof land.skies, 700)]),
] as [string, string][];

export default Object.fromEntries(drawings.map(([name, drawing]) => [name, cropped(drawing).picture]));
