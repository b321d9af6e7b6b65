/*
 * Plays the hall by taps and simulated time and checks what is shown, asking the managers directly
 * mostly for amounts or to skip ahead. A fresh hall starts before each test, and `reach` replaces
 * it with one that starts from a prepared save. The helpers read `game` when they are called, so
 * after a restart they look at the new hall.
 */
import { beforeEach, expect, test } from 'vitest';
import { ItemConst, qel } from '#framework';
import { type Game, startHall } from '../../../tests/play.ts';
import { record, savedAt } from '../../../tests/saves.ts';

const { Gold } = ItemConst.ItemId;
const letter = 553;
const gold = () => qel.ItemGameMgr.getItemAmount(Gold).getSimpleNumber();

let game: Game;
const begin = async (storage: Record<string, string> = {}) => {
  game = await startHall(storage);
};
/**
 * Answers in the order in which the names were given, so the expected lists below must keep that
 * order too.
 */
const shown = (...names: string[]) => names.filter(game.isShown);
/** A player who has got so far, at home and with every talk heard. */
const reach = async (task: number, hadBuyCompanyIdList: number[] = []) => {
  const BuyCompanyMgr = record('info', { hadBuyCompanyIdList });
  await begin(savedAt({ task, items: { [Gold]: 1_000_500 }, storage: { BuyCompanyMgr } }));
  await game.run(6);
};
beforeEach(() => begin());

test('one place at a time, and always a way on', async () => {
  await reach(36);
  const places = () => shown('HallHouseView', 'HallOutsideView', 'HallRichView');
  const ways = () => shown('btnGoout', 'btnBackHome', 'btnStoryLine', 'btnRich', 'btnOutside');
  const go = async (button: string) => {
    await game.tap(button);
    await game.run(0.5);
    return [places(), ways()];
  };
  expect([places(), ways()]).toEqual([['HallHouseView'], ['btnGoout', 'btnStoryLine']]);
  const street = [['HallOutsideView'], ['btnBackHome', 'btnRich']];
  expect(await go('btnGoout')).toEqual(street);
  // Without the letter the gate only shows a toast, so place and buttons must stay those of the
  // street. The same tap leads on once the letter is in the bag.
  expect(await go('btnRich')).toEqual(street);
  expect(game.text('Toast')).toBe('需要拥有 邀请函 才能进入');
  qel.ItemGameMgr.requireAddItem(letter, 1);
  expect(await go('btnRich')).toEqual([['HallRichView'], ['btnBackHome', 'btnOutside']]);
  expect(await go('btnOutside')).toEqual(street);
  expect(await go('btnBackHome')).toEqual([['HallHouseView'], ['btnGoout', 'btnStoryLine']]);
  await go('btnStoryLine');
  expect(shown('item0/sprIcon', 'item0/sprHere')).toEqual(['item0/sprIcon']);
});

test('what is bought wears no padlock, also before it can be entered', async () => {
  await reach(34, [3]);
  await game.tap('btnGoout');
  await game.run(1);
  const looks = () => shown('btnFixCar/stateLocked', 'btnFixCar/stateBuy', 'btnFixCar/stateOpen');
  expect(looks()).toEqual(['btnFixCar/stateOpen']);
  // Company 3 is owned in the save, which is enough for the open look, but at task 34 the tap must
  // still lead nowhere.
  await game.tap('btnFixCar');
  await game.run(0.5);
  expect(shown('CarSelectView', 'FixCarView')).toEqual([]);
});

test('a bubble pays: notes fly, the counter rolls, and a reload keeps it', async () => {
  await reach(15, [4]);
  await game.tap('btnGoout');
  await game.run(1);
  const before = gold();
  const pot = qel.SecIncomeMgr.getTotalSecIncome('UnderWaterView').getSimpleNumber();
  // An empty pot would let the sum below hold without anything having been paid.
  expect(pot).toBeGreaterThan(0);
  await game.tap('btnUnderWaterSecIncome');
  expect(gold()).toBe(before + pot);
  expect(game.isShown('btnUnderWaterSecIncome')).toBe(false);
  const notes = () => game.find('nodeMid')!.children.filter(note => note.active).length;
  expect(notes()).toBe(36);
  await game.run(1);
  expect(notes()).toBe(0);
  // Read before the restart, because `game` then points to the new hall and the old text could no
  // longer be compared.
  const counted = game.text('HallTopUIView/labMoney');
  expect(counted).toBe(qel.ItemGameMgr.getItemAmount(Gold).formatString(2));

  await begin(Object.fromEntries(game.storage));
  expect(gold()).toBe(before + pot);
  expect(game.text('HallTopUIView/labMoney')).toBe(counted);
});

test('the collector leaves when nothing more is asked of him, and stays away', async () => {
  await reach(7);
  await game.tap('btnGoout');
  await game.run(1);
  expect(game.isShown('btnNPCCollect')).toBe(true);
  qel.MainTaskMgr.debugChangeTaskInfoById(8);
  expect(game.text('nodeTaskDesc')).toContain(qel.MainTaskMgr.getCurTaskDesc());
  expect(game.isShown('btnNPCCollect')).toBe(false);
  // Gaining a role after the task has moved on must not bring him back.
  qel.RoleLevelCtrl.requireAddRole(1000);
  expect(game.isShown('btnNPCCollect')).toBe(false);
});

test('the task unfolds when asked, and folds by itself or at a tap', async () => {
  await reach(13);
  const isOpen = () => game.isShown('nodeTaskDesc');
  expect(isOpen()).toBe(false);
  await game.tap('btnTask');
  await game.run(0.9);
  expect(game.text('nodeTaskDesc')).toContain(qel.MainTaskMgr.getCurTaskDesc());
  await game.tap('btnTask');
  await game.run(0.9);
  expect(isOpen()).toBe(false);
  await game.tap('btnTask');
  // No time passes between these two taps, and the second doesn't fold the text again: it is still
  // open after 3 seconds and has folded by itself after 5.
  await game.tap('btnTask');
  await game.run(3);
  expect(isOpen()).toBe(true);
  await game.run(2);
  expect(isOpen()).toBe(false);
});

test('the dot on a company for sale goes with the purchase', async () => {
  await reach(34);
  qel.ItemGameMgr.requireAddItem(Gold, 900_000_000);
  await game.tap('btnGoout');
  await game.run(1);
  expect(game.isShown('dotFixCar')).toBe(true);
  // No time runs between the purchase and the check, so the dot has to go within this call.
  qel.BuyCompanyMgr.requireBuyCompany('FixCarView');
  expect(game.isShown('dotFixCar')).toBe(false);
});
