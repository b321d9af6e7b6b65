/*
 * Plays whole screw boards by touch and checks what the player would see, along with the state of
 * the board behind it. Each test starts from a fresh hall, enters a board with a seeded deal, and
 * lets game time pass with run or until. To reach rare situations quickly, the helpers repaint
 * free screws, so that they are sure to go to the spare row or into a chosen box. Some tests also
 * rewrite the queue of box colours or hold back the end of a video.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, touch } from '#engine';
import { qel, ResUtils, TipsUtils } from '#framework';
import { currentLevel } from '../../../tests/levels.ts';
import { type Game, playHall, until } from '../../../tests/play.ts';
import { find, isShown, run, text } from '../../../tests/player.ts';
import type { ItemBox } from './boxes/LevelOxlo422_LSXC_ItemBox.ts';
import { LevelOxlo422_LSXC_ItemBoxMgr } from './boxes/LevelOxlo422_LSXC_ItemBoxMgr.ts';
import { LevelOxlo422_LSXC_colorComp } from './colours/LevelOxlo422_LSXC_colorComp.ts';
import type { Nail } from './pieces/Nail.ts';
import type { ScrewLevel } from './pieces/Piece.ts';
import {
  currentBoard,
  enterBoard,
  enterGuidedBoard,
  fitsBox,
  freeScrews,
  makeMove,
  playBoard,
  tapScrew,
  untilDealt,
} from './player.ts';

let game: Game;
beforeEach(async () => {
  game = await playHall({ task: 60 });
  // A video counts as watched the moment it is asked for. Tests that need one still running put in
  // an implementation that does nothing, and call the callback themselves.
  vi.spyOn(qel.AdLemb, 'requireShowVideoAd').mockImplementation(({ callback }) => callback!(true));
});

/**
 * Looked up at each call, because a restart or the next board puts another object in its place.
 */
const model = () => currentBoard().VeRuvArGame;
const spares = () => model().topHoleMgr.nails;
const locks = () => model().boxes.map(box => box.isLock());
const videos = () => vi.mocked(qel.AdLemb.requireShowVideoAd).mock.calls.length;
const waitAndTap = async (button: string) => {
  await run(0.5);
  await game.tap(button);
};
const paint = (nail: Nail, color: number) => nail.node.getComponent(LevelOxlo422_LSXC_colorComp)!.setColor(color);
/** Taps free screws that no box, open or next in the queue, will take. */
const spare = async (count: number, seconds = 0.8) => {
  // With four boxes and two queued colours at most six of the colours 0 to 6 are wanted, so one is
  // left to paint with. For boxes 3, 4, 5 and a lock without colour, and 0 and 1 in the queue, it
  // is 2.
  const wanted = [...model().boxes.map(box => box.color), ...currentBoard().colorCtrl.boxList.slice(0, 2)];
  // The free screws are listed once, before the first tap; those uncovered by these taps are not
  // among them.
  for (const nail of freeScrews().slice(0, count)) {
    paint(nail, [0, 1, 2, 3, 4, 5, 6].find(color => !wanted.includes(color))!);
    tapScrew(nail);
  }
  await run(seconds);
};
const fill = (place: number) => {
  // Three screws of its colour fill a box.
  for (const nail of freeScrews().slice(0, 3)) {
    paint(nail, model().boxes[place].color!);
    tapScrew(nail);
  }
};
const tapLock = (place: number) => touch.tap(model().boxes[place].node.worldPosition);

test('from the door to a win, its prestige, the next board and back', async () => {
  qel.GraduateSchoolMgr.requireGoToLevel();
  await untilDealt();
  const [first, prestige] = [qel.LevelGameMgr.getLevelName(), qel.IQMgr.getIQ()];
  const wins = qel.GraduateSchoolMgr.getPassCount();
  await playBoard();
  await waitAndTap('btnNext');
  // One win is worth one point of prestige and one passed board.
  expect([qel.IQMgr.getIQ() - prestige, qel.GraduateSchoolMgr.getPassCount()]).toEqual([1, wins + 1]);
  await run(1);
  await untilDealt();
  expect(qel.LevelGameMgr.getLevelName()).not.toBe(first);
  expect(ResUtils[first]).not.toBe(ResUtils[qel.LevelGameMgr.getLevelName()]);
  await waitAndTap('LevelTopBarSolt/btnClose');
  await until(() => isShown('HallRichView'));
});

test('from the last screw on the way back waits for the win', async () => {
  await enterBoard(1);
  // Stops as soon as no screw is left to move, which is before the win panel shows; in that gap
  // the button back must be blocked.
  while (model().nails.some(nail => !nail.notMove)) await makeMove();
  await expect(game.tap('LevelTopBarSolt/btnClose')).rejects.toThrow('blockNode took it');
  await until(() => isShown('MiniGameWinPnl'));
});

test('the first board has fixed colours; a plank stays on two screws, swings on one, and falls', async () => {
  await enterBoard(1);
  // The fourth box is locked and has no colour yet.
  expect(model().boxes.map(box => box.color)).toEqual([3, 4, 5, undefined]);
  expect(model().nails.map(nail => nail.color)).toEqual([3, 3, 3, 4, 4, 4, 5, 5, 5]);
  const plank = model().blocks[2];
  const seen = [];
  // Works on a copy, so that a screw leaving its plank can't make the loop skip the next one.
  for (const nail of [...plank.nailMgr.getNailList()]) {
    tapScrew(nail);
    await run(2.5);
    // Asked in this order because a fallen plank may be tilted as well. A tilt of more than 20
    // degrees to either side counts as a swing.
    seen.push(plank.isDestory ? 'fallen' : Math.abs(plank.node.angle) > 20 ? 'swung' : 'still');
  }
  // The three open boxes have used up the queue of three colours, so the box that these screws
  // filled is not replaced and three of four remain.
  expect([seen, model().boxes.length]).toEqual([['still', 'swung', 'fallen'], 3]);
});

test('a covered screw stays; shadows light up as the layers over them are cleared', async () => {
  const { KK } = await enterBoard(2);
  const covered = model().nails.find(nail => nail.node.activeInHierarchy && model().isCovered(nail))!;
  tapScrew(covered);
  expect(covered.notTouch).toBe(false);
  // A layer counts as lit when its nailLayer is active; the last child is the top layer.
  const lit = () => KK.BlockLayer.children.filter(layer => layer.find('nailLayer')!.activeInHierarchy).length;
  expect([lit(), KK.BlockLayer.children.length > 4]).toEqual([4, true]);
  // Four layers are lit at first, so the fifth from the top is dark. It has to light up once the
  // top one has no screw left.
  while (KK.BlockLayer.children.at(-1)!.find('nail')) await makeMove();
  expect(lit()).toBeGreaterThan(3);
  expect(KK.BlockLayer.children.at(-5)!.find('nailLayer')!.activeInHierarchy).toBe(true);
});

test('a box leaves when its last screw is down; a screw that waits for the next one is no dead end', async () => {
  const { colorCtrl } = await enterBoard(2);
  const [full] = model().boxes;
  // The queued box gets a colour that no open box has, so a screw painted with it has nowhere to
  // go but the row until that box comes.
  const next = (colorCtrl.boxList[0] = [7, 8, 9].find(color => !model().boxes.some(box => box.color === color))!);
  // Leaves one of the five spare holes empty.
  await spare(4);
  fill(0);
  await run(0.55);
  // After 0.55 seconds the full box must still be in its place; by 0.8 its lid is fully visible.
  expect(model().boxes[0]).toBe(full);
  await run(0.25);
  expect(full.node.find('aimNode_gaiZi')!.opacity).toBe(255);
  const [last] = freeScrews();
  paint(last, next);
  // This one takes the last hole while its box is on the way. The row drops back to four when the
  // box has come and taken it, so no revive may be offered.
  tapScrew(last);
  await run(3);
  expect([full.node.isValid, model().boxes[0].nailMgr.getNailList().includes(last), spares().length]).toEqual([
    false,
    true,
    4,
  ]);
  expect(isShown('MiniGameRevivePnl')).toBe(false);
});

test('revives open the locks from the left and then clear the row; who says no has lost, and may try again', async () => {
  await enterBoard(2);
  await spare(5);
  // Two of the four boxes are locked at first, and each revive opens the left one of those that
  // remain.
  for (const left of [
    [false, false, false, true],
    [false, false, false, false],
  ]) {
    expect(text('MiniGameRevivePnl/labDesc')).toBe('复活并解锁一个盒子');
    await waitAndTap('btnAd');
    await run(1.5);
    expect(locks()).toEqual(left);
    // The new box takes none of the five screws in the row, so one more tap is enough to bring the
    // next offer.
    await spare(1);
  }
  expect(text('MiniGameRevivePnl/labDesc')).toBe('复活并清除当前的螺丝');
  await waitAndTap('btnAd');
  await run(1);
  // Clearing moves the five screws to a hidden row instead of removing them from the game.
  expect([spares().length, model().topHideHoleMgr.nails.length]).toEqual([0, 5]);
  await spare(5);
  await waitAndTap('MiniGameRevivePnl/btnClose');
  await waitAndTap('btnReplace');
  await run(1);
  expect((await untilDealt()).VeRuvArGame.topHoleMgr.nails).toEqual([]);
});

test.each([
  ['a hole is added', () => qel.EventLemb.emit('LevelAddHole', () => {}), 5],
  ['the row is cleared', () => qel.EventLemb.emit('LevelClearTopHole'), 1],
])('taps come back when %s while a screw flies to the last hole', async (_, help, waiting) => {
  const { touchMgr } = await enterBoard(2);
  await spare(4);
  // After 0.1 seconds the fifth screw is still in the air, and taps are locked because it takes
  // the last hole. With a sixth hole all five stay in the row; if the row is cleared, the four
  // that have landed go and the fifth is left, hence 5 and 1.
  await spare(1, 0.1);
  expect(touchMgr.canTouch).toBe(false);
  help();
  await run(1.5);
  expect([touchMgr.canTouch, isShown('MiniGameRevivePnl'), spares().length]).toEqual([true, false, waiting]);
});

test('a dead end is told also when the last screw to land goes into a box', async () => {
  await enterBoard(2);
  await spare(4);
  const [waiting] = spares();
  await spare(1, 0.2);
  const [box] = model().boxes;
  // Sent straight to the box, since taps are locked while a screw flies to the last hole. It
  // starts later than that screw and so lands after it, which makes its landing the moment to
  // notice the dead end.
  currentBoard().touchMgr.moveNailToHole(freeScrews()[0], box, box.getCanPushHole()!);
  await run(1.5);
  // The first spare is still in place, so nothing has freed the row.
  expect([spares()[0] === waiting, isShown('MiniGameRevivePnl')]).toEqual([true, true]);
});

test('a lock opens once, however many videos end for it', async () => {
  const { colorCtrl } = await enterBoard(2);
  const asked = vi.mocked(qel.AdLemb.requireShowVideoAd).mockImplementation(() => {});
  const queued = colorCtrl.boxList.length;
  // Both taps come before either video ends, so two callbacks are waiting for the same lock.
  for (const _ of [1, 2]) tapLock(2);
  for (const [{ callback }] of asked.mock.calls) callback!(true);
  await run(1.5);
  // Two videos were asked for, but one lock has opened and one colour has left the queue.
  expect([videos(), locks(), queued - colorCtrl.boxList.length]).toEqual([2, [false, false, false, true], 1]);
});

test.each([
  ['while the offer is still loading', 0],
  ['under the offer', 1],
])('a lock whose video ends %s frees the board, and the offer goes', async (_, seconds) => {
  const { colorCtrl, touchMgr } = await enterBoard(2);
  const video = vi.mocked(qel.AdLemb.requireShowVideoAd).mockImplementation(() => {});
  await spare(4);
  // The box behind the lock will have the colour of the first spare and take it out of the row,
  // which ends the dead end.
  colorCtrl.boxList[0] = spares()[0].color!;
  tapLock(2);
  const endVideo = () => video.mock.lastCall![0].callback!(true);
  // Timed from the event that asks for the offer: after 0 seconds the panel is not up yet, after 1
  // it is.
  const offered = vi.fn(() => clock.after(seconds, endVideo));
  qel.EventLemb.once('LevelUnLockBoxRevive', offered);
  await spare(1, 4);
  expect([offered.mock.calls.length, isShown('MiniGameRevivePnl'), touchMgr.canTouch, spares().length < 5]).toEqual([
    1,
    false,
    true,
    true,
  ]);
  // Fills the row again to show that a later dead end still brings an offer.
  await spare(5, 1.5);
  expect(isShown('MiniGameRevivePnl')).toBe(true);
});

test('the video of an offer helps whoever watched it, also when the board went on meanwhile', async () => {
  const { colorCtrl } = await enterBoard(2);
  const asked = vi.mocked(qel.AdLemb.requireShowVideoAd).mockImplementation(() => {});
  await spare(4);
  colorCtrl.boxList[0] = spares()[0].color!;
  tapLock(2);
  await spare(1, 1.5);
  await game.tap('btnAd');
  const opened = [];
  // The videos end in the order they were asked for. The first belongs to the tapped lock: it
  // opens the third box and the offer goes. The second belongs to that offer, and still opens the
  // fourth box.
  for (const [{ callback }] of [...asked.mock.calls]) {
    callback!(true);
    await run(1.5);
    opened.push([isShown('MiniGameRevivePnl'), locks()]);
  }
  expect(opened).toEqual([
    [false, [false, false, false, true]],
    [false, [false, false, false, false]],
  ]);
});

test('when no box is left to come, a lock is not worth a video', async () => {
  const { colorCtrl } = await enterBoard(2);
  const toast = vi.spyOn(TipsUtils, 'showTips');
  // Empties the list in place, so whoever holds it sees the empty queue.
  colorCtrl.boxList.length = 0;
  tapLock(2);
  expect([toast.mock.lastCall![0], videos()]).toEqual(['没有新的盒子了，别浪费哦', 0]);
});

test('holes are added up to seven, and an empty row is not worth a video', async () => {
  await enterBoard(2);
  const toast = vi.spyOn(TipsUtils, 'showTips');
  await waitAndTap('btnRemoveNail');
  expect([toast.mock.lastCall![0], videos()]).toEqual(['孔位上没有螺丝，别浪费哦', 0]);
  // Five holes and two more make seven, and then the button goes.
  for (const _ of [1, 2]) await waitAndTap('btnAddHole');
  expect([model().topHoleMgr.getHoleList().length, isShown('btnAddHole')]).toEqual([7, false]);
});

test('broken glass takes one plank, is not spent on one that is gone, and the board is still won', async () => {
  await enterBoard(2);
  const toast = vi.spyOn(TipsUtils, 'showTips');
  const planks = model().blocks.length;
  // A free screw that fits no box and is the last one in its plank: the tap sends it to the row
  // and the plank falls.
  const [moved] = freeScrews().filter(nail => !fitsBox(nail) && nail.block.nailMgr.getNailList().length === 1);
  tapScrew(moved);
  await until(() => moved.block.isDestory);
  // The first tap pays for the glass with a video; the second finds it unused and gets a toast
  // instead.
  for (const _ of [1, 2]) await waitAndTap('btnBrokenGlass');
  expect([toast.mock.lastCall![0], videos()]).toEqual(['还有未使用的碎玻璃次数', 1]);
  // The plank of this screw has fallen already, so the tap must leave the glass unspent. The
  // fallen plank still counts in blocks, which is why the number is the old one.
  tapScrew(moved);
  expect([model().blocks.length, isShown('labBtnDesc')]).toEqual([planks, true]);
  const { block } = freeScrews()[0];
  touch.tap(block.node.worldPosition);
  await run(0.5);
  // The glass is spent by now, so a tap on another plank breaks nothing more.
  touch.tap(freeScrews()[0].block.node.worldPosition);
  expect([model().blocks.length, isShown('labBtnDesc')]).toEqual([planks - 1, false]);
  await playBoard();
});

test('the last three screws of a colour stay where their plank broke, and can be tapped there', async () => {
  await enterBoard(1);
  const [nail] = model().blocks[2].nailMgr.getNailList();
  const before = nail.node.worldPosition;
  await waitAndTap('btnBrokenGlass');
  // While the glass is in hand, a tap on a screw breaks its plank and does not send the screw to a
  // box.
  tapScrew(nail);
  await run(1);
  expect([nail.block.node.isValid, nail.node.worldPosition]).toEqual([
    false,
    { x: expect.closeTo(before.x), y: expect.closeTo(before.y) },
  ]);
  // The loose screws can all be played: the board is won without a revive.
  expect(await playBoard()).toBe(0);
});

test.each([1, 2, 3, 4, 5, 6])(
  'three wild fingers and all props neither freeze a board nor lose a screw (%i)',
  async deal => {
    // Deals 1 to 6 are played on boards 3 to 8.
    const { touchMgr } = await enterBoard(2 + deal, deal);
    const all = [...model().nails];
    for (let i = 0; i < 400 && model().nails.length > 6; i++) {
      // Three touches go down before any is lifted. With deal 1, round 2 and 40 screws they land
      // on the screws 7, 15 and 23.
      const fingers = [3, 7, 11].map(step =>
        touch.press(model().nails[(i * step + deal) % model().nails.length].node.worldPosition),
      );
      for (const finger of fingers) finger.release();
      // The first five rounds of each cycle name a prop, the rest fall back to btnAd. A cycle has
      // 8 rounds for deal 1 and 23 for deal 6, so props get rarer from deal to deal.
      const prop = find(
        ['btnAddHole', 'btnBrokenGlass', 'btnRemoveNail', 'btnAd', 'common_cover_11'][i % (5 + deal * 3)] ?? 'btnAd',
      );
      // At a dead end nothing but the revive is tapped, so that the game can go on.
      if (prop?.activeInHierarchy && (touchMgr.curShowFailing ? prop.name === 'btnAd' : true)) touch.tap(prop);
      await run(0.1);
    }
    await playBoard();
    // The list was copied before play; a screw whose node is still valid after the win has been
    // lost on the way.
    expect(all.filter(nail => nail.node.isValid)).toEqual([]);
  },
);

test('a board begins anew on request, with nothing of the old one in the air', async () => {
  const old = await enterBoard(2);
  // Restarts 0.2 seconds after the last tap, while screws are still in flight.
  await spare(2, 0.2);
  qel.EventLemb.emit('LevelRequireRestart');
  const { level } = await untilDealt();
  // The new board has one nailLiftAim of its own; any more would be left over from the old one.
  expect([old.isValid, level.find_nodes('nailLiftAim', level.node).length]).toEqual([false, 1]);
  await playBoard();
});

test('of two boards the second wakes only after the transition, and wins the level', async () => {
  const names = { 1: 'LevelOxlo423_1_A', 2: 'LevelOxlo423_2_A' };
  qel.EventLemb.once('SubLevelPrefabNameList', (_, answer) => answer(names));
  const changed = vi.fn();
  qel.EventLemb.on('subLevelChange', changed);
  const first = await enterBoard(1);
  expect(currentLevel<ScrewLevel>()!.getDefaultSubLevelPrefabNameList()).toBe(names);
  first.nextScene();
  await run(1.1);
  // After 1.1 seconds the first board is gone and the second exists but is not active, and the
  // change was told once, with the old name before the new.
  expect([first.isValid, currentBoard().node.active, changed.mock.calls]).toEqual([
    false,
    false,
    [['LevelOxlo42_115_1', 'LevelOxlo42_115_2']],
  ]);
  expect([(await untilDealt()).node.opacity, qel.LevelGameMgr.hasResult]).toEqual([255, false]);
  await playBoard();
});

test('the guide taps three screws for the player, and lets other taps through', async () => {
  await enterGuidedBoard();
  const finished = vi.fn();
  qel.EventLemb.on('LevelFinishGuide', finished);
  // The guide points at the screws after the first one of this plank, so the first serves as the
  // tap that is not part of it.
  const [other, ...shown] = model()
    .blocks.find(block => block.groupId === '1')!
    .nailMgr.getNailList();
  tapScrew(other);
  for (const nail of shown) {
    expect([nail.notTouch, finished.mock.calls.length]).toEqual([false, 0]);
    // Taps where the hand is, not at the screw, and so also checks that the hand points at the
    // right place.
    touch.tap(find('sdl_game_hand')!.worldPosition);
    await run(0.8);
    expect(nail.notTouch).toBe(true);
  }
  expect([other.notTouch, finished.mock.calls.length, isShown('newPlayer')]).toEqual([true, 1, false]);
  await playBoard();
});

test('a screw goes into the fuller of two boxes', () => {
  const boxes = new LevelOxlo422_LSXC_ItemBoxMgr();
  for (const room of [3, 1]) boxes.addItemBox({ color: 1, holeMgr: { getCanPushHoleNum: () => room } } as ItemBox);
  expect(boxes.getCanPushItemBoxByColor(1)).toBe(boxes.itemBoxList[1]);
});
