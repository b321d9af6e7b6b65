/*
 * Plays the cheat panels in a running hall: who may open them, what each kind of button changes,
 * and what is left after a restart. Most cases start from `open`, which gives 100 Gold and
 * replaces the toasts by a spy, then press buttons by their captions through `cheat`. Results are
 * read from the managers, the labels on screen or the stored saves.
 */
import { expect, test, vi } from 'vitest';
import { loop, middleOf, scenes, touch } from '#engine';
import { GMConstKeyConfig, GMOldStuffChanceType, qel, TipsUtils, tbl, ViewInfo } from '#framework';
import { playHall, restart, until } from '../../../tests/play.ts';
import { record } from '../../../tests/saves.ts';
import { caption, cheat, openCheats } from '../player.ts';

const held = (id = 1) => qel.ItemGameMgr.getItemAmount(id).getSimpleNumber();
const release = (key: string, keyCode: number) => loop.events.emit('keyup', key, { keyCode });
/**
 * The spy is set after the panel has opened, so `toast` tells the last message since then, or
 * undefined if there was none.
 */
const open = async () => {
  const game = await playHall({ task: 13, items: { 1: 100 } });
  await openCheats();
  const toasts = vi.spyOn(TipsUtils, 'showTips').mockImplementation(() => {});
  return { ...game, toast: () => toasts.mock.lastCall?.[0] };
};

test.for([
  { who: 'a tester', isTester: true, isKOL: false, opens: true },
  { who: 'a streamer', isTester: false, isKOL: true, opens: true },
  { who: 'a player', isTester: false, isKOL: false, opens: false },
])('F2 opens the panel for $who: $opens', async ({ isTester, isKOL, opens }) => {
  const game = await playHall({ task: 13 });
  // Both tags are mocked before the key is released, so the answer doesn't depend on the platform.
  // The key codes must be heard in all three cases, even where no panel opens.
  vi.spyOn(qel.SdkTagMgr, 'isTester').mockReturnValue(isTester);
  vi.spyOn(qel.SdkTagMgr, 'isKOL').mockReturnValue(isKOL);
  const heard = vi.fn();
  qel.EventLemb.on('KeyBoardUp', heard);
  release('F2', 113);
  await game.run(0.3);
  release('F3', 114);
  await game.run(0.3);
  expect([game.isShown('GMView'), heard.mock.calls]).toEqual([opens, [[113], [114]]]);
});

test('Gold doubles once for a tap, again and again while held, and can be cleared', async () => {
  const game = await open();
  await cheat('金钱翻倍');
  // 100 held, plus 100 and the extra 10.
  expect(game.text('GMView/labMoney')).toBe('210');
  const finger = touch.press(middleOf(caption('金钱翻倍')));
  await game.run(0.2);
  // After 0.2 seconds the hold has not acted yet.
  expect(held()).toBe(210);
  await game.run(0.6);
  const grown = held();
  finger.release();
  await game.run(0.3);
  // From 210 the steps are 430, 870 and 1750, so passing 1700 takes at least three repeats. The
  // second value shows that letting go adds nothing more.
  expect([grown > 1700, held()]).toEqual([true, grown]);
  await cheat('清理金币');
  expect(game.text('GMView/labMoney')).toBe('0');
});

test('the small panel only doubles', async () => {
  const game = await playHall({ task: 13, items: { 1: 100 } });
  qel.PopupLemb.show(ViewInfo.GMKolView);
  await game.run(0.6);
  touch.tap(caption('金钱翻倍', 'GMKolView'));
  // This panel's button adds no extra 10, so 100 becomes exactly 200.
  expect([held(), game.find('ScrollViewBtn')!.children.length]).toEqual([200, 2]);
});

test('the buttons count, give and finish, and what they leave can be started from', async () => {
  const game = await open();
  for (const what of ['交易所交易', '合成研究所', '组装武器', '实验中心']) await cheat(`${what}次数+1`);
  expect([
    qel.ExchangeHallMgr.getExchangeHallInfo().exchangeTime,
    qel.ComposeNumberMgr.getScore(),
    qel.CarModifyMgr.getAddCarModifyTimes(),
    JSON.parse(game.storage.get('GraduateSchoolMgr')!).secret.info.passCount,
  ]).toEqual([1, 1, 1, 1]);
  await cheat('任务-完成所有');
  await cheat('获得全部道具');
  await restart(game);
  // Each item was given at least 5, the lower end of the random range, so after the restart none
  // may hold fewer.
  expect(tbl.ItemTable.VOList.filter(({ id }) => held(id) < 5)).toEqual([]);
  expect(qel.MainTaskMgr.isTaskFinish(60)).toBe(true);
});

test('a task is set by its id', async () => {
  await open();
  await cheat('设置任务ID', '16');
  expect([qel.MainTaskMgr.getCurrMainTaskId(), qel.MainTaskMgr.isTaskFinish(15)]).toEqual([16, true]);
});

test.for([
  ['前往城市', () => qel.PopupLemb.isViewShowing(ViewInfo.HallRichView)],
  ['逆袭剧情-回林家', () => scenes.current === 'StoryPlot201'],
  ['剧情-古装人出现', () => scenes.current === 'StoryPlot202'],
] as const)('%s leads there', async ([words, isThere]) => {
  const game = await open();
  await cheat(words);
  // Changing scenes takes time, so the test waits for the place itself and only then checks that
  // the panel is gone.
  await until(isThere);
  await game.run(0.5);
  expect(game.isShown('GMView')).toBe(false);
});

test('a cleared game starts anew, without what was counted for earlier tasks', async () => {
  const game = await open();
  // Stands for a counter that an earlier task left in the storage; clearing must take it along.
  game.storage.set('MNTD9999', record('i', { times: 3 }));
  await cheat('清理缓存');
  // Added after the clearing and before the restart: these 3 must not find their way back into the
  // emptied save.
  qel.ItemGameMgr.requireAddItem(20, 3);
  await game.run(3);
  const { storage } = await restart(game);
  expect([qel.MainTaskMgr.isTaskFinish(1), storage.has('MNTD9999'), held(20)]).toEqual([false, false, 0]);
});

test('typed amounts are added, and what is no amount changes nothing', async () => {
  const game = await open();
  const wrong = '输入有误';
  // Each row holds the button, the typed text, the Gold expected on top, and the toast. "5|2" is 5
  // times 100, so 500; an empty box counts as 0 and still succeeds. "1|9999" is a well-formed
  // amount, which the inventory turns down with its own message.
  for (const [words, typed, more, toast] of [
    ['加金币', '5|2', 500, '添加金币成功'],
    ['加金币', '', 0, '添加金币成功'],
    ...['abc', '-5', '1|x', '1|0.5', 'Infinity'].map(typed => ['加金币', typed, 0, wrong] as const),
    ['加金币', '1|9999', 0, '超过最大数字'],
    ['获得道具(非大数)', '1,7,9', 7, '获得道具成功'],
    ...['1', 'x,7', '1,x'].map(typed => ['获得道具(非大数)', typed, 0, wrong] as const),
    ['添加钻石', '5', 0, '没有钻石这种道具'],
    ...['[', '5', '[["1","3"],["1","x"]]'].map(typed => ['添加excel格式道具', typed, 0, wrong] as const),
    ['添加excel格式道具', '[["1","1|2"],["1","3"]]', 103, undefined],
    ['设置任务ID', 'x', 0, wrong],
    ['设置任务ID', '9999', 0, wrong],
    ['加道具', '3', 0, '请先选择道具'],
  ] as const) {
    const before = held();
    // Without clearing, a row that expects no toast would see the one of the row before.
    vi.mocked(TipsUtils.showTips).mockClear();
    await cheat(words, typed);
    expect([words, typed, held() - before, game.toast()]).toEqual([words, typed, more, toast]);
  }
});

test('an item is picked from all but the currencies', async () => {
  const game = await open();
  const { id, name } = tbl.ItemTable.findById(20)!;
  const before = held(id);
  await cheat('【道具选择】');
  // Item 20 is the first that is offered, so its name heads the list.
  expect(game.text('addItemLayout')).toBe(name);
  touch.tap(caption(name));
  expect([game.isShown('itemList'), game.text('nodeAddItemsItemName')]).toEqual([false, `【${name}】`]);
  await cheat('加道具', '3');
  expect([held(id) - before, game.toast()]).toEqual([3, '添加道具成功']);
});

test('overrides hold until the next start', async () => {
  const game = await open();
  const { CircleFixSpeed, CirclePrice, OldStuffChance } = GMConstKeyConfig;
  const values = () => [CircleFixSpeed, CirclePrice, OldStuffChance].map(key => qel.GMCtrl.getVal(key));
  await cheat('套雪人定速', '100');
  // None of these may replace the 100 set before, which the check of the values below relies on.
  for (const typed of ['-1', '101', 'abc']) {
    await cheat('套雪人定速', typed);
    expect(game.toast()).toBe('设置错误');
  }
  // Each pair first opens a list and then picks from it.
  for (const name of ['btnCirclePriceUp', 'btnCirclePriceHightest', 'btnOldStuffChanceUp', 'btnOldStuffChanceFake']) {
    await game.tap(name);
    await game.run(0.2);
  }
  expect(values()).toEqual([100, 2, GMOldStuffChanceType.Fake]);
  await game.tap('GMView/btnClose');
  await game.run(0.6);
  await game.tap('btnGM');
  await game.run(0.3);
  // The panel was closed and opened anew, so these labels come from the stored overrides and not
  // from the earlier clicks.
  expect([game.text('labCirclePriceDesc'), game.text('labOldStuffDesc')]).toEqual(['【必定最高】', '【必定赝品】']);
  await restart(game);
  // The fixed speed has no value at all after a start, while the two choices fall back to 0.
  expect(values()).toEqual([undefined, 0, 0]);
});
