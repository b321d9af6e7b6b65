/*
 * Plays the hall and drives PopupLemb and its queue through shows, closes, scene changes and
 * failing or slow loads. Each test starts with a new game and an empty log. Nothing moves between
 * calls unless game.run lets time pass, so the seconds given to it decide which step of an opening
 * or closing is observed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets, clock, Node, Widget } from '#engine';
import { expectErrors } from '../../../tests/log.ts';
import { type Game, playHall } from '../../../tests/play.ts';
import { BasePopup, EventLemb, ViewDisplaySttgBackOut, ViewDisplaySttgRightNow, ViewInfo } from '../index.ts';

const { SettingView, StoreView, TipsBlueView, WarnView } = ViewInfo;
const announced = [
  'ShowViewBegin',
  'ShowView',
  'ShowViewFinish',
  'HideViewBegin',
  'HideViewFinish',
  'CloseViewBefore',
  'CloseView',
  'CloseViewLazy',
] as const;

let game: Game;
let log: string[];
beforeEach(async () => {
  game = await playHall();
  log = [];
});

test('a view tells each of its steps, in the order that the features rely on', async () => {
  for (const name of announced) new EventLemb().eventOn(name, row => row === SettingView && log.push(name));
  // Hooks write into the same log as the events, so their order relative to each other is checked
  // too.
  for (const hook of ['onStartAfter', 'onDisplay', 'onShow', 'onHide', 'finalize'] as const)
    vi.spyOn(BasePopup.prototype, hook).mockImplementation(() => void log.push(hook));
  // The slice yields CloseViewBefore, CloseView and CloseViewLazy, so a full close has seven
  // entries.
  const closing = ['HideViewBegin', 'onHide', 'HideViewFinish', 'finalize', ...announced.slice(5)];
  const { PopupLemb } = game.qel;

  PopupLemb.show(SettingView);
  await game.run(0.2);
  expect(log.splice(0)).toEqual(['ShowViewBegin', 'ShowView', 'onStartAfter']);
  await game.run(0.2);
  expect(log.splice(0)).toEqual(['onDisplay', 'onShow', 'ShowViewFinish']);
  PopupLemb.closeView(SettingView);
  await game.run(0.2);
  // The log is not emptied here, so the next check sees all seven entries from the start.
  expect(log).toEqual(closing.slice(0, 2));
  await game.run(0.2);
  expect(log.splice(0)).toEqual(closing);

  // what comes and goes at once does so within the call
  const sttg = new ViewDisplaySttgRightNow();
  PopupLemb.show(SettingView, null, { sttg });
  // ShowView comes last because this sttg finishes inside showViewSttg, before the line that emits
  // it. No time passes, so onStartAfter is absent.
  expect(log.splice(0)).toEqual(['ShowViewBegin', 'onDisplay', 'onShow', 'ShowViewFinish', 'ShowView']);
  PopupLemb.closeView(SettingView, sttg);
  expect(log).toEqual(closing);
});

test('a closing screen takes no taps; what lies under it does', async () => {
  game.qel.PopupLemb.show(SettingView);
  await game.run(0.5);
  game.qel.PopupLemb.closeView(SettingView);
  await game.run(0.1);
  expect(game.find('SettingView')).toBeTruthy();
  // The closing view still lies on top; the tap gets through because closeView made its node
  // untouchable.
  await game.tap('btnBag');
});

test('what waits or still loads when the scene changes holds nothing up', async () => {
  const { PopupLemb, PopupQueueLemb, GameClockMgr, SceneMgr } = game.qel;
  PopupLemb.show(StoreView);
  // WarnView becomes the queue's current view, so TipsBlueView has to wait for its close.
  PopupQueueLemb.showView(WarnView, { content: '', btnStr: '' });
  PopupQueueLemb.showView(TipsBlueView, { content: '', time: 9 });
  await game.run(0.5);
  expect([WarnView, TipsBlueView].map(row => game.isShown(row.name))).toEqual([true, false]);

  const changed = new Promise<void>(done => SceneMgr.loadHallScene(done));
  while (game.isShown(StoreView.name)) await game.run(0.05);
  await changed;
  const { time } = GameClockMgr.getGameDaysInfo();
  // This shows at once only if the queue was cleared; a leftover WarnView as current would keep it
  // waiting.
  PopupQueueLemb.showView(TipsBlueView, { content: '', time: 9 });
  await game.run(2);
  expect(game.isShown(TipsBlueView.name)).toBe(true);
  expect(GameClockMgr.getGameDaysInfo().time).toBeGreaterThan(time);
});

// The numbers are the seconds until a load fails and the tries expected by the end.
test.each([
  ['fails at once', 0, 10],
  ['fails after a long silence', 15, 1],
])('a screen whose prefab %s holds nothing up, and can be asked for again', async (_, seconds, most) => {
  expectErrors('no network', 'PopupLemb uiData', '不在尝试');
  const { BagView } = ViewInfo;
  const { PopupQueueLemb, PopupLemb } = game.qel;
  const bundle = assets.bundle('AllView')!;
  const real = bundle.load.bind(bundle);
  let tries = 0;
  const load = vi.spyOn(bundle, 'load').mockImplementation((path, kind, done) => {
    // Other prefabs load as usual, so WarnView can still appear.
    if (path !== BagView.path) return real(path, kind, done);
    tries++;
    clock.after(1000 * seconds, () => done?.(new Error('no network'), null));
  });
  PopupQueueLemb.showView(BagView);
  PopupQueueLemb.showView(WarnView, { content: '', btnStr: '' });
  await game.run(2);
  // Input stays blocked while the tries go on.
  await expect(game.tap('btnGoout')).rejects.toThrow('block took it');
  await game.run(6 + seconds, 0.1);
  // WarnView shows because giving up calls the queue's next, although BagView never closed.
  expect([tries, game.isShown(WarnView.name)]).toEqual([most, true]);
  load.mockRestore();
  PopupLemb.closeView(WarnView);
  await game.run(0.5);
  // Giving up also took BagView out of the showing rows; otherwise this request would be refused
  // as already shown.
  await game.tap('btnBag');
  await game.run(0.5);
  expect(game.isShown(BagView.name)).toBe(true);
});

test('a screen whose pictures take long leaves the player free, and comes all the same', async () => {
  const bundle = assets.bundle('AllView')!;
  let come = () => {};
  vi.spyOn(bundle, 'load').mockImplementationOnce((path, kind, done) => {
    // The replacement holds for one call only, so this later call reaches the real load.
    come = () => bundle.load(path, kind, done);
  });
  await game.tap('btnBag');
  // Just past the 20 seconds after which PopupLemb lifts its block and tells the player.
  await game.run(21, 0.1);
  expect(game.text('Toast')).toMatch('遇到一点问题');
  await game.tap('btnGoout');
  come();
  await game.run(1);
  expect(game.isShown('BagView')).toBe(true);
});

test('a mistyped path is logged, and opens no coming frame', async () => {
  expectErrors('There is no prefab "AllView/StoreVeiw"', 'PopupLemb');
  // The bundle is there but lacks this path, so it ends without another try.
  game.qel.PopupLemb.show({ ...StoreView, path: 'StoreVeiw' });
  await game.run(8);
  expect(game.find('StoreView')).toBeNull();
});

test('a panel is aligned at its full size, and one that is hidden still closes', async () => {
  const view = game.find('Canvas')!.addChild(new Node('view'));
  view.setSize(750, 1600);
  const panel = new Node('pnlMain');
  panel.addComponent(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
  view.addChild(panel);
  const [sttg, done] = [new ViewDisplaySttgBackOut(), vi.fn()];
  sttg.showViewSttg(view, done);
  // The view grows while the panel is still opening; the panel must end at the new height, at
  // scale 1.
  view.setSize(750, 1700);
  await game.run(0.5);
  expect([panel.height, panel.scale]).toEqual([1700, 1]);
  panel.active = false;
  sttg.closeViewSttg(view, done);
  await game.run(0.5);
  // One call from showing and one from closing.
  expect(done).toHaveBeenCalledTimes(2);
});
