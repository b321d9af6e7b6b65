import { HomeConst } from '../HomeConst.ts';

const { Bed, Bg, Dresser, Girl, Window } = HomeConst.Home3Item;

/** What money renews. A piece that lies on two of them pays for the earlier. */
export const spots = [
  { name: Bed, box: 'boxBed', old: ['sprGoodBed'], fresh: ['sprNewBed'] },
  { name: Girl, box: 'boxGirl', old: ['skeRoleOld'], fresh: ['skeRoleNew'] },
  { name: Dresser, box: 'boxDresser', old: ['sprDresser', 'skeCat'], fresh: ['sprNewDresser', 'skeCat'] },
  { name: Window, box: 'boxWindow', old: ['skeWindow'], fresh: ['sprNewWindow'] },
  { name: Bg, box: 'boxBg', old: ['sprBg'], fresh: ['sprNewBg'] },
] as const;
