/** Minutes of play by hand: through the places, into their screens and out again, money taken on the way. */
import { Texture } from 'pixi.js';
import { Node } from '#engine';
import { run as pass, tap } from '../../tests/player.ts';
import { playFrames } from './frames.ts';
import { openTown } from './town.ts';

const way = [
  'btnFishSecIncome',
  'btnStore',
  'btnClose',
  'btnFixCarSecIncome',
  'btnFish',
  'btnClose',
  'btnRich',
  'btnOutside',
  'btnBackHome',
  'btnBag',
  'btnClose',
  'btnSetting',
  'btnClose',
  'btnHead',
  'btnClose',
  'btnGoout',
];

/** What the bench counts and calls. */
export const town = {
  nodes: Node.prototype,
  textures: Texture.prototype,
  objects: Object.prototype,
  async playMinute(): Promise<void> {
    for (const name of way) {
      tap(name);
      await pass(60 / way.length);
      playFrames(1);
    }
  },
};

export const run = async (): Promise<void> => {
  await openTown();
  Object.assign(window, { town });
};
