/*
 * Plays the whole road with a player who isn't eager, then looks at the videos he took. He must
 * reach the end, and each video's name must match one of a few patterns of need.
 */
import { expect, test } from 'vitest';
import { qel } from '#framework';
import { paceTable, playRoad, seedChance } from './road/watch.ts';

const needed = {
  items: /AdFetch$|^ThrowCircle5Circles$|^CarModifyCarBigBrand$/,
  restocks: /^StoreRefresh$|^CarModifyRefresh$|^OldStuffFastBuy$/,
  raises: /^NPCCollectUpPrice$/,
  shareholders: /^GroupGuTalkAdPay$/,
  // nothing but a video moves a merge board that is full
  shuffles: /^ComposeNumberMakeCard$/,
};

test('who takes only the videos that he needs arrives too', { timeout: 600_000 }, async () => {
  seedChance();
  const road = await playRoad({ isEager: false });
  console.log(paceTable('With only the videos for items, restocks, raises, shareholders and a full merge board', road));

  expect(qel.MainTaskMgr.isEndTask()).toBe(true);
  const videos = road.flatMap(own => own.videos);
  // The lower bound keeps the check below from passing on an empty list.
  expect(videos.length).toBeGreaterThanOrEqual(22);
  expect(videos.filter(video => !Object.values(needed).some(kind => kind.test(video)))).toEqual([]);
});
