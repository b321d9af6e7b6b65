/*
 * Plays feedback and the rating question through the running game, with touches and a simulated
 * clock. The plain page serves where only places and buttons matter; `launch` adds a local service
 * and a fake host where the form must really be sent or the host decides whether it is offered.
 * Most checks compare the floating button with the strip's button, whose place it inherits, so the
 * waits between steps matter: places are told and remembered on timers.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { Button, loop, type Node, screen, Toggle, touch } from '#engine';
import { qel, ScenePlotConst, ViewInfo } from '#framework';
import { playEdition } from '../../../tests/hosts/edition.ts';
import { fakeHost } from '../../../tests/hosts/fakeHost.ts';
import { startService } from '../../../tests/hosts/service.ts';
import { enterLevel } from '../../../tests/levels.ts';
import { logged } from '../../../tests/log.ts';
import { playHall, until } from '../../../tests/play.ts';
import { find, isShown, run } from '../../../tests/player.ts';
import { hearToasts } from '../../../tests/toasts.ts';
import { measure } from '../../engine/textures.ts';
import { writeFeedback } from './player.ts';

/**
 * The feedback buttons on show, the strip's first.
 */
const entries = () => ['btnFanKui', 'btnFly'].filter(isShown);
/**
 * The 0.01 keeps two reckonings of one place from rounding apart: 12.4999 and 12.5001 both give
 * 13.
 */
const placeOf = (name: string) => Object.values(find(name)!.worldPosition).map(n => Math.round(n + 0.01));
const goOut = () => {
  qel.HallViewMgr.requireGoOutside();
  return run(1);
};
/**
 * The old size is copied before the change, and put back when the test ends, so that the next test
 * starts from it.
 */
const resize = (width: number, height: number) => {
  const before = { ...screen.window };
  onTestFinished(() => screen.resize(before.width, before.height));
  screen.resize(width, height);
};

/**
 * By default the host's `audit_status` is 0 and the switch is on, which is the case in which KS
 * offers feedback.
 */
const launch = async (name: 'tt' | 'ks', audit_status = 0, feedback_show_tongyong = 1) => {
  const game_conf = [{ key: 'game_control', isOpen: 1, value: { feedback_show_tongyong } }];
  const service = await startService({ audit_status, game_conf });
  const fake = fakeHost({ service: service.url });
  const game = await playEdition(name, { fake, page: { [name]: fake.host }, point: { task: 13 } });
  await game.reachHall();
  return { game, fake, service };
};

// The button is followed through one life: out of the house, dragged, into a level, resized,
// tapped, and gone in a story scene.
test('the floating button takes over from the strip, is dragged, clings, and keeps its place into a level', async () => {
  const game = await playHall({ task: 13 });
  expect(entries()).toEqual(['btnFanKui']);
  await goOut();
  expect([entries(), placeOf('btnFly')]).toEqual([['btnFly'], placeOf('btnFanKui')]);

  touch.drag(find('btnFly')!, { x: 300, y: screen.height / 4 }, 0.3);
  await game.run(2);
  // A function, because the height is read anew after the resize: the button has to stand at a
  // quarter of the new height. Let go at x 300, it has slid to 36.
  const left = () => [36, Math.round(screen.height / 4)];
  // The drag is far longer than the 30 that still count as a tap, so the form stays shut.
  expect([placeOf('btnFly'), isShown('FeedBackView')]).toEqual([left(), false]);
  await enterLevel('LevelBare');
  resize(390, 844);
  await game.run(1);
  expect(placeOf('btnFly')).toEqual(left());
  await game.tap('btnFly');
  await until(() => isShown('FeedBackView'));
  // One tap must ask for the form once; a second request would be logged as already showing.
  expect(logged.filter(line => /已经显示.*FeedBack/.test(line))).toEqual([]);

  qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot1);
  await until(() => isShown('StoryPlot1'));
  await game.run(1);
  expect(find('FeedBackFlyBtnView')).toBeNull();
});

test.for([
  [750, 1334],
  [390, 844],
  [820, 1180],
])('at %i × %i it covers at first no button of the hall or of a level', async ([width, height]) => {
  await playHall({ task: 30 });
  resize(width, height);
  const covered: string[] = [];
  const look = async () => {
    await run(1);
    // Where both buttons were on show, the strip's would be taken.
    const [entry] = entries().map(name => find(name)!);
    // Boxes that merely touch do not meet: one from 0 to 100 and another starting at 100 fail `b.x
    // < a.x + a.width`.
    const meets = ({ worldBox: a }: Node, b = entry.worldBox) =>
      a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
    loop.root.walk(node => {
      const isButton = node.getComponent(Button) || node.getComponent(Toggle);
      // Names pile up over all the places visited, so that a failure at the end lists every button
      // covered.
      if (node !== entry && node.activeInHierarchy && isButton && meets(node)) covered.push(node.name);
    });
  };
  await look();
  await goOut().then(look);
  for (const row of [ViewInfo.BagView, ViewInfo.StreetStallView, ViewInfo.StoreView]) {
    qel.PopupLemb.show(row);
    await look();
    qel.PopupLemb.closeView(row);
  }
  qel.HallViewMgr.requireGoRich();
  await look();
  for (const level of ['LevelVosk2_7', 'LevelOxlo423_1']) await enterLevel(level).then(look);
  expect(covered).toEqual([]);
});

test('it starts at the strip also after the window has changed at home, or when the strip has not told', async () => {
  await playHall({ task: 13 });
  resize(390, 844);
  // The strip's button tells its place 0.1 s after a resize, so it needs this half second at home
  // before it is hidden.
  await run(0.5).then(goOut);
  const start = placeOf('btnFanKui');
  expect(placeOf('btnFly')).toEqual(start);
  // With null, `#place` returns at once, and the button has to stand right without being told.
  vi.spyOn(qel.FeedBackBevoLemb, 'getFlyBtnPos').mockReturnValue(null);
  await enterLevel('LevelBare');
  expect(placeOf('btnFly')).toEqual(start);
});

test("it steps off a screw board's boxes, and is back at its place afterwards", async () => {
  await playHall({ task: 30 });
  const start = placeOf('btnFanKui');
  const standsLower = async (level: string) => {
    await enterLevel(level).then(() => run(1));
    // World y grows upwards, so a positive difference means that the button stands lower than its
    // place.
    return start[1] - placeOf('btnFly')[1];
  };
  expect(await standsLower('LevelOxlo423_1')).toBeGreaterThan(100);
  const { y, height } = find('btnFly')!.worldBox;
  // The top edge of the button lies under the lowest edge of the boxes.
  expect(y + height).toBeLessThan(find('boxLayer')!.worldBoxWithChildren.y);
  // Zero shows that the step down was not remembered as the player's own place: `#remember` adds
  // it back before recording.
  expect(await standsLower('LevelBare')).toBe(0);

  await enterLevel('LevelOxlo423_1').then(() => run(1));
  // Once touched, the button no longer heeds the ceiling, so even on the screw board it stays at
  // the height where it is dropped.
  touch.drag(find('btnFly')!, { x: 100, y: start[1] }, 0.3);
  await run(1);
  expect(placeOf('btnFly')).toEqual(start);
});

test('where nothing can be sent the form says so and keeps the text', async () => {
  const game = await playHall();
  const toasts = hearToasts();
  // A blank text is refused by the form itself, the second goes as far as the failed sending. The
  // tap after the loop brings the same toast again, which proves that a failure frees the button.
  for (const words of [' ', '鱼塘卡住了']) {
    if (isShown('FeedBackView')) await game.tap('FeedBackView/btnClose').then(() => run(0.5));
    await writeFeedback('game_stuck', words);
    await game.tap('btnSubmit');
    await run(1);
  }
  await game.tap('btnSubmit');
  expect(toasts()).toEqual(['请补充问题的具体描述', '暂时无法发送，请稍后再试', '暂时无法发送，请稍后再试']);
  expect(game.text('editDetail')).toBe('鱼塘卡住了');
});

test('on TT the form goes out once with its screenshots, and closes when it has arrived', async () => {
  const { game, fake, service } = await launch('tt');
  // The paths name no real pictures, so their size is supplied here.
  vi.spyOn(measure, 'picture').mockResolvedValue({ width: 39, height: 84 });
  fake.answers.chooseImage = { tempFilePaths: ['one', 'two'] };
  await writeFeedback('data_loss', '钱不见了');
  await game.tap('btnAdd');
  await game.run(0.5);
  expect(find('FeedBackView/content')!.children.filter(entry => entry.active)).toHaveLength(2);
  // The second tap follows after 0.15 s and must not send the form again.
  for (let i = 0; i < 2; i++) await game.tap('btnSubmit').then(() => run(0.15));
  await game.run(1);
  expect(service.bodies('feedback/send')).toMatchObject([{ category: 'data_loss', content: '钱不见了' }]);
  expect(fake.called('uploadFile').map(upload => upload.filePath)).toEqual(['one', 'two']);
  expect(isShown('FeedBackView')).toBe(false);
});

test.for([
  [0, 1, true],
  [1, 1, false],
  [0, 0, false],
] as const)('KS under review %i with the switch at %i offers feedback: %s', async ([review, on, isOffered]) => {
  await launch('ks', review, on);
  await goOut();
  expect(entries()).toEqual(isOffered ? ['btnFly'] : []);
  if (!isOffered) return;
  await writeFeedback('ad_unable', '没有广告');
  // On KS the form hides its part for screenshots.
  expect(isShown('btnAdd')).toBe(false);
});

test.for([
  ['ios', 1, 0, true],
  ['ios', 0, 0, false],
  ['ios', 1, 7, false],
  ['android_live', 1, 0, false],
] as const)(
  '%s, with the switch at %i for %i levels on, asks for a rating: %s',
  async ([name, isOpen, ahead, isAsked]) => {
    const game = await playEdition(name, { point: { task: 13 } });
    await game.reachHall();
    qel.ServerLemb.setElderIn(false);
    // The question needs a level that the player has reached: 0 ahead is the current one, 7 ahead
    // is still out of reach.
    const value = { gameId: qel.LevelLemb.getCurGameId(), level: qel.LevelLemb.getCurLevel() + ahead };
    qel.EventLemb.emit('TimeToInitGameConfig', [{ key: 'commentCtrl', isOpen, value }], true);
    const asks = () => enterLevel('LevelBare').then(() => game.run(1).then(() => isShown('CommentPlate')));
    expect(await asks()).toBe(isAsked);
    if (isAsked) await game.tap('CommentPlate/btnYes');
    // After an answer the next level asks no more; where nothing was asked before, it stays so.
    expect(await asks()).toBe(false);
  },
);
