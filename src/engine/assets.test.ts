/*
 * Loads a made-up bundle and pins when each answer comes. The inner loads start in the bundle's
 * own answer, so its classes are registered by then, and they are answered in turn on later
 * frames.
 */
import { expect, test } from 'vitest';
import { run } from '../../tests/player.ts';
import { assets, Component, loop } from './index.ts';

class Shopkeeper extends Component {}

test('a bundle brings its classes; what it holds comes on a later frame, and from then on at once', async () => {
  loop.reset();
  assets.reset();
  const prices = async () => ({ default: { bread: 3 } });
  assets.bundles = {
    shop: async () => ({
      default: {
        frames: {},
        pages: [],
        sounds: { 'bells/door': { url: '', seconds: 2 } },
        prefabs: {},
        skeletons: {},
        jsons: { 'lists/prices': prices, 'lists/old/prices': prices, listsOfAll: prices },
        script: async () => ({ Shopkeeper }),
      },
    }),
  };
  const answers: Record<string, unknown> = {};
  assets.loadBundle('shop', (_, shop) => {
    answers.class = assets.classes.get('Shopkeeper');
    shop!.load('lists/prices', 'json', (_, asset) => (answers.prices = asset!.data));
    // The folder is matched as "lists/", so both prices lie in it and "listsOfAll" does not: 2.
    shop!.loadFolder('lists', 'json', (_, all) => (answers.lists = all!.length));
    shop!.load('bells/door', 'sound', (_, clip) => (answers.seconds = clip!.seconds));
    answers.atOnce = assets.get('shop/lists/prices', 'json');
  });
  // Answers wait for a frame of the loop, so none has come yet, not even the bundle's.
  expect(answers).toEqual({});
  await run(0.2);
  expect(answers).toEqual({ class: Shopkeeper, atOnce: null, prices: { bread: 3 }, lists: 2, seconds: 2 });
  expect(assets.get('shop/lists/prices', 'json')?.data).toEqual({ bread: 3 });
});
