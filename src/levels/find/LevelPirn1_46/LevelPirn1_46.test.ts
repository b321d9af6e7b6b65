/*
 * Plays a level of finding things by tapping, entered afresh in each test. Checked are the filling
 * of the frames, which spot a tap finds, the cloud, the tips and the closing of spots; `finds`
 * counts the right circles so far.
 */
import { expect, test } from 'vitest';
import { Label, touch } from '#engine';
import { plus } from '#framework';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel } from '../../../../tests/play.ts';
import type { LevelPirn1_46 } from './LevelPirn1_46.ts';
import { spots } from './places.ts';
import { answers } from './words.ts';

const enter = () => playLevel<LevelPirn1_46>('LevelPirn1_46');
const finds = (level: LevelPirn1_46) => level.getMapCircleMgr().getCircleRightArr().length;

test('finds fill the frames in the order of finding, once each, and the bar shows the newest', async () => {
  const { level, text } = await enter();
  // Reversed, so that a frame filled by the answer's index would be noticed: the first find is the
  // plane, which is the last answer.
  const names = Object.keys(spots).toReversed();
  for (const [i, frame] of level.frameLayer.children.slice(0, -1).entries()) {
    // Tapped twice, to show that the second tap neither counts nor adds another tile.
    await playMove({ tap: names[i], times: 2 });
    expect([text('labFound'), frame.children.length]).toEqual([`${i + 1}/12`, 1]);
    expect(frame.find('frameName')!.getComponent(Label)!.text).toBe(answers.at(-1 - i));
    expect(Math.abs(frame.worldPosition.x - level.frameLayerBox.worldPosition.x)).toBeLessThan(260);
  }
});

test('a drag finds nothing, and of two spots under a tap only the earlier is found', async () => {
  const { level, run } = await enter();
  const at = level.lock.worldPosition;
  touch.drag(at, plus(at, { x: 30, y: 0 }), 0.2);
  await run(0.1);
  expect(finds(level)).toBe(0);
  // The tea, index 4, now lies on the lock, index 0. One tap finds the lock, so 4 is what remains,
  // and the next tap finds the tea.
  level.tea.worldPosition = at;
  await playMove({ tap: 'lock' });
  expect(level.getMapCircleMgr().filterAllHadClickCircle([0, 4])).toEqual([4]);
  await playMove({ tap: 'lock' });
  expect(finds(level)).toBe(2);
});

test('the cloud moves once, and a plane that is found is never left behind it', async () => {
  const { level } = await enter();
  const { x } = level.level193_cloud;
  // The plane is tapped while the cloud still covers it. It counts all the same, and the cloud
  // then moves its 150.
  await playMoves([{ tap: 'plane' }, { tap: 'level193_cloud' }]);
  expect([level.level193_cloud.x - x, finds(level)]).toEqual([150, 1]);
});

test('tips are placed once, for the spots that may have one, and a find hides its own', async () => {
  const { level } = await enter();
  level.getMapCircleMgr().setTipCircleIdxArr([0, 2]);
  const seen = () => level.circleTipLayer.children.flatMap((tip, i) => (tip.active ? [i] : []));
  // Two signals for the two spots that may have a tip. Finding the sign, index 2, then leaves just
  // the tip of the lock.
  for (let left = 2; left--; ) level.emit('LevelShowAnswerTips');
  expect([level.circleTipLayer.children.length, seen()]).toEqual([12, [0, 2]]);
  await playMove({ tap: 'sign' });
  expect(seen()).toEqual([0]);
});

test('a closed spot waits until it is opened, and opening the unused ones leaves finds alone', async () => {
  const { level } = await enter();
  level.closeUnusedCircleTouchCanClick(0, 1);
  await playMove({ tap: 'lock' });
  expect(finds(level)).toBe(0);
  // This scores the car without a tap, so the tap on it below adds nothing and the lock makes the
  // second find.
  level.manualClickDaAn(1);
  level.openUnusedCircleTouchCanClick(0, 1);
  await playMoves([{ tap: 'lock' }, { tap: 'car' }]);
  expect(finds(level)).toBe(2);
});
