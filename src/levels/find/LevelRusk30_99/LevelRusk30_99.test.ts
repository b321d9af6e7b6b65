/*
 * Plays the level through its touch surface and checks weight, looks, cues, music and the moments
 * when input is refused. The moves come from the example's list of nine deeds, and the tests pick
 * single ones out of it by position. Every test starts from enter, which taps away the opening
 * phone view and adds shorthands for her current animation and weight.
 */
import { expect, test } from 'vitest';
import { SlotSkeleton } from '#engine/skeleton';
import { AudioManager } from '#framework';
import { deeds, skirt } from '../../../../assets/LevelPirn1/LevelRusk30_99.example.ts';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { LevelRusk30_99 } from './LevelRusk30_99.ts';

const [[projector], [speaker], , [poster], [fridge], , , [pockets], [bath]] = deeds;

const enter = async () => {
  const game = await playLevel<LevelRusk30_99>('LevelRusk30_99');
  await playMove({ tap: 'shouJiKCView' });
  const { level } = game;
  const move = () => level.skeGirl.getComponent(SlotSkeleton)!.animation;
  return { ...game, level, move, weight: () => level.getJiaGeMgr().getCurJiaGe() };
};

test('the counter counts at once, and its label shows the sum of that later moment', async () => {
  const { level, text, run, weight } = await enter();
  await playMove({ ...poster, wait: 0 });
  expect([weight(), text('priceLabel2')]).toEqual([190, '200']);
  // The poster has taken 10 off the weight, but its label waits. Adding 5 in between makes 195,
  // and the poster's delayed label update must then show 195 too, not the 190 of its own moment.
  level.getJiaGeMgr().changeCurJiaGe(5);
  await run(0.1);
  expect(text('priceLabel2')).toBe('195');
  await run(3);
  expect(text('priceLabel2')).toBe('195');
});

test('her look follows the weight, also after a deed that she does elsewhere', async () => {
  const { move, text } = await enter();
  const seen: string[] = [];
  for (const deed of deeds) {
    await playMoves(deed);
    seen.push(move());
  }
  // The first seven deeds take off 10 each, the pockets 20 and the bath 10. So she keeps idle down
  // to 160 after the fourth, has idle_2 from 150 to 110, and reaches idle_3 at 100.
  expect(seen).toEqual([...Array(4).fill('idle'), ...Array(4).fill('idle_2'), 'idle_3']);
  expect(text('priceLabel2')).toBe('100');
});

test('one cue at a time leads on, past what is found', async () => {
  const { level } = await enter();
  const cues = [level.tapProjector, level.tapSpeaker, level.wayToFridge, level.twice, level.wayToBath];
  const shown = () => cues.filter(cue => cue.active).map(({ name }) => name);
  const seen = [shown()];
  for (const deed of [fridge, speaker, projector, pockets, bath]) {
    await playMove(deed);
    seen.push(shown());
  }
  // Fridge and speaker are found first, yet the projector's cue stays. Once the projector is done,
  // the cue jumps over both of them to the pockets.
  expect(seen.map(names => names.join())).toEqual([...Array(3).fill('tapProjector'), 'twice', 'wayToBath', '']);
});

test('nothing counts twice, her pockets stay empty, and she always comes back to the scale', async () => {
  const { level, weight } = await enter();
  const home = level.boxGirl.position;
  await playMoves([pockets, fridge, bath]);
  await playMoves([pockets, fridge, bath, { drag: 'boxGirl', onto: 'haiBao' }].map(move => ({ ...move, logs: '' })));
  // Pockets 20, fridge 10 and bath 10 leave 160 of the 200, and the repeats with the drag to the
  // poster change nothing.
  expect([weight(), level.boxGirl.position]).toEqual([160, home]);
  expect(bones.getSlotIndex(level.skeGirl, 'pocketNear')).toBe(-1);
});

test.for([
  ['during her jumps after the dancers', { ...projector, wait: 4 }, 190],
  ['once the skirt is stuck', { ...skirt, wait: 2.6 }, 200],
] as const)('nothing can be done %s', async ([, move, left]) => {
  const { weight } = await enter();
  // The speaker would take off 10 if it counted, so 190 stays 190 after the projector, and 200
  // stays 200 after the skirt.
  await playMoves([move, { ...speaker, logs: '', wait: 0 }]);
  expect(weight()).toBe(left);
});

test('its music plays while it lasts, also on a second visit', async () => {
  const game = await enter();
  const music = () => AudioManager.Instance._musicPath;
  expect(music()).toContain('1709_Bei');
  game.level.replayLevel();
  // The old level puts the former music back when it is destroyed, so the check waits until that
  // is over and the new level is up.
  await until(() => !game.level.isValid && game.isShown('shouJiKCView'));
  await game.run(1);
  expect(music()).toContain('1709_Bei');
  await game.tap('LevelTopBarText/btnClose');
  await until(() => game.isShown('OfficeView'));
  expect(music()).not.toContain('1709_Bei');
});
