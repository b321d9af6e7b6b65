/*
 * Plays the hall and taps two buttons in turn: each tap must show one spark, which is parked
 * within a second and taken up again by the next tap.
 */
import { expect, test } from 'vitest';
import { qel, ViewInfo } from '#framework';
import { playHall } from '../../../tests/play.ts';
import { find, run, tap } from '../../../tests/player.ts';

test('taps spark through it, and a spark that is over serves again', async () => {
  await playHall();
  qel.PopupLemb.show(ViewInfo.ClickPlate);
  await run(0.5);
  const sparks = () => ['nodeShowing', 'nodeHiding'].map(name => find(`ClickPlate/${name}`)!.children.length);
  for (const button of ['btnBag', 'BagView/btnClose']) {
    tap(button);
    expect(sparks()).toEqual([1, 0]);
    await run(1);
    expect(sparks()).toEqual([0, 1]);
  }
});
