/*
 * Plays the market through its screens, from the street into the factory, and checks the managers
 * behind it. `goOut` starts a game at a given task with chosen items and no gold, and `goIn` goes
 * on to the factory floor. Since the purse starts empty, the gold held later equals what the pot
 * paid. Time passes only as the helpers let the game run, so the waits are tuned to the one-second
 * income timer.
 */
import { expect, test, vi } from 'vitest';
import { ComFlyMoney, qel, ViewInfo } from '#framework';
import { dice, Monkey } from '../../../tests/monkey.ts';
import { type Game, playHall, restart, until } from '../../../tests/play.ts';
import { press } from '../../../tests/player.ts';
import { startMachine, startMachines } from './player.ts';

const Gold = 1;
/**
 * Not in the order of the stalls: 538 opens stall 1, 536 stall 3 and 537 stall 7.
 */
const batteries = [532, 533, 534, 535, 536, 537, 538, 539];
const oneOfEach = (ids: number[]) => Object.fromEntries(ids.map(id => [id, 1]));
const held = (id: number) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();
const pot = () => qel.MarketMgr.getTotalSecIncome().getSimpleNumber();
/**
 * A hidden pile yields an empty array, which `flatMap` drops, so only the names of visible piles
 * remain.
 */
const piles = (game: Game) => game.find('gridMoneyLayer')!.children.flatMap(pile => (pile.active ? pile.name : []));

const goOut = async (task: number, ...items: number[]) => {
  const game = await playHall({ task, items: { [Gold]: 0, ...oneOfEach(items) } });
  await press('btnGoout');
  return game;
};
const goIn = async (task: number, ...items: number[]) => {
  const game = await goOut(task, ...items);
  await press('btnGameList');
  return game;
};

test('eight batteries start eight machines, which ends task 29', async () => {
  const game = await goOut(29, ...batteries);
  await startMachines();
  await until(() => qel.MainTaskMgr.isTaskFinish(29));
  // From here on everything comes out of the save. The rate is read without prestige, so that the
  // 18,000 depends on the table alone.
  await restart(game);
  expect(batteries.filter(held)).toEqual([]);
  expect(qel.MarketMgr.getTotalSecIncomeSecWithNoAnyAddition().getSimpleNumber()).toBe(18_000);
  expect(pot()).toBeGreaterThan(0);
});

test('the hand points at the first stall, which opens only for its own battery', async () => {
  const game = await goIn(29, 536);
  expect(game.find('MarketView/guideLayer')!.worldPosition).toEqual(game.find('btnGrid1/sprAdd')!.worldPosition);
  // Stall 1 wants 538 and only 536 is held, so handing in changes nothing and the hand stays.
  await startMachine(1);
  expect([qel.MarketMgr.isNoUnLockAnyOne(), game.isShown('MarketView/guideLayer')]).toEqual([true, true]);
  await startMachine(3);
  expect(['btnGrid3/sprIcon', 'btnGrid3/sprAdd', 'MarketView/guideLayer'].map(game.isShown)).toEqual([
    true,
    false,
    false,
  ]);
  // The stall is open by now, so the tap must not bring up the panel again.
  await press('btnGrid3');
  expect([game.isShown('UnlockGridPnl'), held(536)]).toEqual([false, 0]);
});

test('prestige changes what later seconds add, not what is in the pot', async () => {
  const game = await goIn(29, 538, 537);
  // The two stalls earn 6300 together before prestige: times 1.25 that is 7875, times 2 it is
  // 12,600.
  const factor = vi.spyOn(qel.IQMgr, 'getCurrAdditionWithSelfRadio').mockReturnValue(1.25);
  for (const stall of [1, 7]) await startMachine(stall);
  expect(game.text('labTopSecIncome')).toBe('收益:7875/秒');
  // Waits for the timer to change the pot and returns the difference, which is one whole second of
  // income. Rounding takes off the floating-point remainder.
  const nextSecond = async () => {
    const before = pot();
    await until(() => pot() !== before);
    return Math.round(pot() - before);
  };
  expect(await nextSecond()).toBe(7875);
  factor.mockReturnValue(2);
  expect(await nextSecond()).toBe(12_600);
});

test('any pile pays the whole pot, and all stay away for five seconds', async () => {
  const game = await goIn(29, 538, 537);
  for (const stall of [1, 7]) await startMachine(stall);
  await game.run(2);
  const waiting = pot();
  await game.tap('pile7');
  expect([held(Gold), pot()]).toEqual([waiting, 0]);
  // The piles return with the fifth refresh after the tap. As the first may come at once or a full
  // second later, the fifth falls between 4 and 5 seconds: 3.9 is just before that span, and 3.9 +
  // 1.3 = 5.2 just after it.
  await game.run(3.9);
  expect(piles(game)).toEqual([]);
  await game.run(1.3);
  expect(piles(game)).toEqual(['pile1', 'pile7']);

  // nothing is left over to fly in the street
  await game.tap('MarketView/btnClose');
  await game.run(0.1);
  const note = game.find('HallTopUIView')!.getComponentsInChildren(ComFlyMoney)[0].sprMoney!;
  expect(game.isShown(`HallTopUIView/nodeMid/${note.name}`)).toBe(false);
});

test('the bubble in the street pays the pot, which stays full when the purse refuses it', async () => {
  const game = await goOut(29, 538);
  await startMachines();
  await game.run(3);
  const waiting = pot();
  expect(waiting).toBeGreaterThan(0);
  // Refuses a single payment, so the tap on the bubble further down goes through. The manager
  // calls `requireAddItemAndNotify`, and the test counts on that going through `requireAddItem`.
  vi.spyOn(qel.ItemGameMgr, 'requireAddItem').mockReturnValueOnce(false);
  qel.MarketMgr.requireAcceptTotalSecIncome('MarketView');
  expect(pot()).toBe(waiting);
  await game.tap('btnMarketSecIncome');
  expect([held(Gold), pot()]).toEqual([waiting, 0]);
});

test('a battery that runs its machine is no longer listed, guaranteed or sold', async () => {
  const game = await goOut(29, 532, 536);
  await startMachines();
  // The second round repeats the checks on the loaded save, so none of them may hang on something
  // kept in memory.
  for (const again of [false, true]) {
    if (again) await restart(game);
    const listed = qel.ShoppingListMgr.getShoppingList().map(({ id }) => id);
    // The default sort compares as text, which is right here because the ids all have three
    // digits.
    expect(listed.sort()).toEqual([533, 534, 535, 537, 538, 539]);
    expect(qel.ShoppingListMgr.getOneCertainObtainItemIdThatIHasNone(batteries)).toBe(533);
    // The goods are drawn by chance, so sixty refreshes are gathered to let each battery on sale
    // turn up.
    const offered = Array.from({ length: 60 }, () => {
      qel.StoreMgr.requireUpdateGoodList(true);
      return qel.StoreMgr.getCurrGoodList().map(({ id }) => id);
    }).flat();
    expect(batteries.filter(id => offered.includes(id))).toEqual([537, 538, 539]);
  }
});

test('the dot asks for a battery that is held, once the factory is bought', async () => {
  expect((await goOut(20, 538)).isShown('dotGameList')).toBe(false);
  const game = await goOut(29);
  expect(game.isShown('dotGameList')).toBe(false);
  // Two are given and the stall takes one. The dot has to go out although one is still held,
  // because its stall is open.
  qel.ItemGameMgr.requireAddItem(538, 2);
  expect(game.isShown('dotGameList')).toBe(true);
  await startMachines();
  expect(game.isShown('dotGameList')).toBe(false);
});

test('the prestige popup tells the rate, and leads to the office', async () => {
  const game = await goIn(29, 538);
  await startMachine(1);
  await press('btnPrestige');
  // The popup's label has the bare rate, so the prefix of the view's label is put in front before
  // comparing.
  expect(`收益:${game.text('labCurrIncome')}`).toBe(game.text('labTopSecIncome'));
  await press('PrestigeIncomeView/btnSure');
  expect(['OfficeView', 'MarketView'].map(game.isShown)).toEqual([true, false]);
});

test('the monkey spends each battery on its own machine', async () => {
  // 532 is held back, so its stall has to stay closed whatever is tapped.
  const game = await goIn(29, ...batteries.slice(1));
  const monkey = new Monkey(dice(4));
  for (let round = 0; round < 8; round++) {
    // The taps of the last round may have closed the view or led elsewhere.
    if (!game.isShown('MarketView')) qel.PopupLemb.showView(ViewInfo.MarketView);
    await game.run(0.3);
    await monkey.play(20, 'btnPrestige');
  }
  await monkey.leave();
  const spent = batteries.filter(id => qel.MarketMgr.isItemSpent(id));
  // Without this the next check would also pass if nothing had been opened and no battery used.
  expect(spent.length).toBeGreaterThan(0);
  expect(spent).toEqual(batteries.slice(1).filter(id => !held(id)));
  expect(monkey.faults).toEqual([]);
});
