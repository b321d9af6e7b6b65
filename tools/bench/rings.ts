/** The ring toss: every four seconds five rings are taken, aimed and thrown. */

import { ThrowCirclePlayType } from '#activities/ringToss/ThrowCircleConst.ts';
import { type Touch, touch } from '#engine';
import { qel } from '#framework';
import { find, tap, run as wait } from '../../tests/player.ts';
import { playScene } from './bare.ts';
import { openTown } from './town.ts';

export const run = async (which: string): Promise<void> => {
  await openTown();
  tap('btnCircle');
  await wait(1);
  // the ring is fetched before the count begins, and no popup covers the booth
  tap('btnPlay');
  await wait(1);
  qel.ThrowCircleMgr.requireThrow = () => {};
  let finger: Touch;
  await playScene(which, frame => {
    if (frame % 240 === 0) {
      // whatever the last throw still does
      qel.ThrowCircleMgr.requireGameReady();
      qel.ThrowCircleMgr.requirePlay(ThrowCirclePlayType.PlayWithCircle5);
    }
    if (frame % 240 === 100) finger = touch.press(find('place5')!.worldPosition);
    if (frame % 240 === 160) finger.release();
  });
};
