/*
 * Plays timed levels through the hall and checks the moments when the countdown meets something
 * else: added time before the level is playable, a winning drop at the last second, and a video
 * that ends around the time-out. The tests send the host's events themselves and read the clock's
 * label and the panels.
 */
import { expect, test, vi } from 'vitest';
import { touch } from '#engine';
import { qel } from '#framework';
import officeOne from '../../../../assets/LevelPirn1/LevelVosk2_7.example.ts';
import { currentLevel, untilPlayable } from '../../../../tests/levels.ts';
import { playMoves, wayOf } from '../../../../tests/office.ts';
import { playHall, playLevel, until } from '../../../../tests/play.ts';
import { isShown, press, run, text } from '../../../../tests/player.ts';
import { holdVideos } from '../../../../tests/videos.ts';
import { MiniGameConfig } from '../../entry/MiniGameConfig.ts';

test.for([
  ['LevelVosk2_7', '4:00'],
  ['LevelPirn1_46', '4:00'],
  ['LevelPirn1_45', '5:00'],
  ['LevelPirn3_25', '4:00'],
])('time that is paid for before the pictures of %s are there counts', async ([name, shown]) => {
  await playHall({ task: 40 });
  qel.LevelGameMgr.requireEnterLevelScence(MiniGameConfig[name]);
  // Small steps, so that the event falls after the level exists and before it is playable.
  while (!currentLevel()) await run(1 / 30);
  qel.EventLemb.emit('LevelRequireAddTime');
  await untilPlayable();
  expect(text('timeLabelNode')).toBe(shown);
});

test('what was dropped with the last second wins, and no more time is offered', async () => {
  await playLevel('LevelVosk2_7', { task: 40 });
  const moves = officeOne.wins['by its tips'];
  await playMoves(moves.slice(0, -1));
  // No time passes between this drop and the time-out, so the win is still pending when the time
  // ends.
  touch.drag(...wayOf(moves.at(-1)!));
  qel.EventLemb.emit('LevelTimeOut');
  // The expectation runs at every poll: the time-out panel may not even flash up before the win.
  await until(() => {
    expect(isShown('MiniGameTimeOutPnl')).toBe(false);
    return isShown('MiniGameWinPnl');
  });
});

test.each([
  ['before it comes', 0],
  ['while it loads', 0.12],
  ['as it pops up', 0.2],
  ['when it stands', 1],
])('time that is added %s takes the offer of more time away, and play goes on', async (_, seconds) => {
  await playLevel('LevelVosk2_7', { task: 40 });
  await playMoves(officeOne.wins['by its tips'].slice(0, 1));
  const endVideo = holdVideos();
  await press('btnAddTime');
  const isOut = vi.fn();
  qel.EventLemb.on('LevelTimeOut', isOut);
  // Bounded, so that a clock that never ends fails the test instead of hanging it.
  for (let left = 200; left && !isOut.mock.calls.length; left--) await run(1, 0.5);
  await run(seconds);
  endVideo[0](true);
  await run(3);
  // A minute was added, and about three seconds of it have been played.
  expect([isShown('MiniGameTimeOutPnl'), text('timeLabelNode')]).toEqual([false, expect.stringMatching(/^0:5[67]$/)]);
});
