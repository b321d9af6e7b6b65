/*
 * Plays the foot treatment in a running game by touch, starting from task 10 in the hall.
 * inTreatment sets the stage and spies on toasts and exits; the tests then cover the rightful
 * order, tools used too early, taps during a clip, the heels as a way to fail, and popups lying
 * over the list.
 */
import { expect, test, vi } from 'vitest';
import { middleOf, scenes, touch } from '#engine';
import { SpineUtils, TipsUtils } from '#framework';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { cardOf, enterTreatment, treatLeg, useTool } from './player.ts';
import { cure } from './tools.ts';

/**
 * In the order of the list, not of healing; left keeps this order in its results.
 */
const all = ['浴足剂', '指甲钳', '精油', '高跟鞋'];
const left = () => all.filter(cardOf);
const shownIn = (game: Game, slot: string) =>
  SpineUtils.getArmatureDisplay(game.find('skeLeg'))!.slot(slot)!.displayIndex;

const inTreatment = async () => {
  const game = await playHall({ task: 10 });
  await enterTreatment();
  return { game, toasts: vi.spyOn(TipsUtils, 'showTips'), exits: vi.spyOn(game.qel.SceneMgr, 'loadHallScene') };
};

test('task 10, with a wrong tool and a restart on the way', async () => {
  const { game: first, toasts } = await inTreatment();
  await useTool('浴足剂');
  await useTool('指甲钳');
  await useTool('精油');
  // Bath needs the clippers and oil needs the bath, so two of the three tries are refused and only
  // the clippers are gone.
  expect(toasts.mock.calls).toEqual([['不对不对,罚你跪键盘'], ['不对不对,罚你跪键盘']]);
  expect(left()).toEqual(['浴足剂', '精油', '高跟鞋']);

  const game = await restart(first);
  await enterTreatment();
  expect(left()).toEqual(all);
  for (const { text } of cure) await useTool(text);
  await until(() => game.qel.MainTaskMgr.isCurTaskId(11));
  // The task moves on before the scene changes, so 1.5 s later the treatment is still on view.
  await game.run(1.5);
  expect([scenes.current, game.isShown('StoryTalkRes')]).toEqual(['LegWashingScene', false]);
  await until(() => game.isShown('StoryTalkRes'));
  expect([scenes.current, game.isShown('btnWashLeg')]).toEqual(['Main2Scene', false]);
});

test('a tap uses a tool, none is taken meanwhile, and what it did stays', async () => {
  const { game } = await inTreatment();
  const foot = () => ['slot_zhijia', 'slot_zang', 'slot_zang2', 'slot_sores'].map(slot => shownIn(game, slot));
  expect(foot()).toEqual([1, 0, 0, 0]);
  touch.tap(cardOf('指甲钳')!);
  await game.run(0.5);
  // The clippers are still at work, so block takes this tap; otherwise two tools would be gone,
  // not one.
  touch.tap(cardOf('高跟鞋')!);
  await game.run(2);
  expect([left().length, foot()]).toEqual([3, [0, 0, 0, 0]]);
  await useTool('浴足剂');
  await useTool('精油');
  await game.run(4);
  expect(foot()).toEqual([0, 1, 1, 1]);
  expect(SpineUtils.getRunAnimation(game.find('skeHero')!)).toBe('idle');
});

test.for([
  ['by itself', null],
  ['once, with back before the verdict', 0.5],
  ['once, with back after the verdict', 3],
] as const)('heels too early lead home %s, and the foot can still be treated', async ([, backAt]) => {
  const { game, toasts, exits } = await inTreatment();
  await useTool('高跟鞋');
  if (backAt) {
    await game.run(backAt);
    await game.tap('btnBack');
  }
  // Long enough for the 2 s timer of #fail to show whether it leads out a second time.
  await game.run(6);
  expect(toasts.mock.calls).toEqual(backAt === 0.5 ? [] : [['处理失败，请重新来过']]);
  expect(exits).toHaveBeenCalledOnce();
  expect(game.qel.Home3Mgr.isFinishLegWashing()).toBe(false);
  await treatLeg();
  expect(game.qel.MainTaskMgr.getCurrMainTaskId()).toBe(11);
});

test('the tips name the tools in the order that heals', async () => {
  const { game } = await inTreatment();
  await game.tap('btnTips');
  await game.run(0.3);
  expect(game.text('StoryTipView/labTips').match(new RegExp(all.join('|'), 'g'))).toEqual(cure.map(tool => tool.text));
});

test.for(['btnTips', 'btnBack'])('a touch on what %s opens picks no tool', async button => {
  const { game } = await inTreatment();
  // Taken before the popup opens, so the later tap lands where the card lies beneath it.
  const heels = middleOf(cardOf('高跟鞋')!);
  await game.tap(button);
  await game.run(0.5);
  touch.tap(heels);
  await game.run(0.1);
  expect(left()).toEqual(all);
});
