/*
 * Plays the later rooms by touch in a running game and checks what is on the screen and which task
 * is current. The steps shared by several tests come from the player helpers, which also wait out
 * the animations. Covered are the extension, the search for clues, the hints, the cradle, the
 * early loading of rooms and first aid. Restarts and ways back in the middle check what is kept
 * and what begins again.
 */
import { describe, expect, test, vi } from 'vitest';
import { assets, middleOf, touch } from '#engine';
import { Loader2DUtils, SpineUtils, TipsUtils, ViewInfo } from '#framework';
import { type Game, playHall, restart } from '../../../tests/play.ts';
import { type Point, record } from '../../../tests/saves.ts';
import {
  dragTo,
  extendShelter,
  findClue,
  hearTalks,
  payFor,
  searchForClues,
  startExtension,
  startSearch,
} from './player.ts';

/**
 * The result keeps the order in which the names were asked, so the expected lists must have that
 * order too.
 */
const shown = (game: Game, ...names: string[]) => names.filter(game.isShown);
const taskOf = (game: Game) => game.qel.MainTaskMgr.getCurrMainTaskId();

describe('the extension', () => {
  const renewed = (game: Game) => shown(game, 'sprNewBed', 'skeRoleNew', 'sprNewDresser', 'sprNewWindow', 'sprNewBg');

  test('a miss costs nothing, a reload starts afresh, and five drops make the new room', async () => {
    let game = await playHall({ task: 20 });
    await startExtension();
    // By now the money has landed: the arrow is out, and the start button and the hall's bars are
    // gone.
    expect(shown(game, 'HallTopUIView', 'btnStart', 'skeJianTou', 'btnTips')).toEqual(['skeJianTou', 'btnTips']);
    const { position } = game.find('sprMoney1')!;
    // No spot lies under the cat, so the piece must return to its place.
    await payFor('skeCat');
    expect(game.find('sprMoney1')!.position).toEqual(position);
    // at rest none lies on a spot
    for (const piece of game.find('nodeMoney')!.children) touch.tap(piece);
    expect(renewed(game)).toEqual([]);
    // payFor takes the first active piece, which is still sprMoney1 after the miss.
    await payFor('boxGirl');
    expect(renewed(game)).toEqual(['skeRoleNew']);
    expect(shown(game, 'skeRoleOld', 'sprMoney1', 'skeJianTou')).toEqual([]);

    // One spot was paid before the restart, yet neither the new girl nor the money may be there
    // afterwards.
    game = await restart(game);
    expect([renewed(game), shown(game, 'nodeMoney')]).toEqual([[], []]);
    await startExtension();
    // Four of five, without the girl: too few for the question that ends the extension.
    for (const box of ['boxBed', 'boxDresser', 'boxWindow', 'boxBg']) await payFor(box);
    expect(game.isShown('ComfirmView')).toBe(false);
    await game.tap('Home3/btnBack');
    // A full round from the start: all five spots, then the yes, which leads from task 20 to 21.
    await extendShelter();
    expect(taskOf(game)).toBe(21);
    expect(shown(game, 'Home3', 'Home4', 'HallTopUIView')).toEqual(['Home4', 'HallTopUIView']);
  });

  test('a piece on two spots pays for the earlier', async () => {
    const game = await playHall({ task: 20 });
    await startExtension();
    await payFor('boxWindow');
    expect(renewed(game)).toEqual(['sprNewWindow']);
    // The first payment hid boxWindow, so the same drop now finds the wall behind it.
    await payFor('boxWindow');
    expect(renewed(game)).toEqual(['sprNewWindow', 'sprNewBg']);
  });

  test('the way back undoes everything, also while the money falls', async () => {
    const game = await playHall({ task: 20 });
    // Rounded, as a fall by fractions of a second need not end on the exact number.
    const places = () => game.find('nodeMoney')!.children.map(({ y }) => Math.round(y));
    const rests = places();
    await game.tap('btnStart');
    // In the middle of the fall: the first piece has come most of the way, the second has just
    // begun, and the later ones still wait for their delay.
    await game.run(0.15);
    await game.tap('Home3/btnBack');
    // Longer than the whole fall, so a callback left over from it would have brought the arrow
    // back by now.
    await game.run(1);
    expect(shown(game, 'skeJianTou', 'nodeMoney')).toEqual([]);
    await startExtension();
    expect(places()).toEqual(rests);

    // Three spots are renewed this time, so that the way back has something to take away.
    for (const box of ['boxBed', 'boxDresser', 'boxBg']) await payFor(box);
    await game.tap('Home3/btnBack');
    await game.run(0.3);
    expect(renewed(game)).toEqual([]);
    expect(shown(game, 'Home3/sprBg', 'sprGoodBed', 'sprDresser', 'HallTopUIView')).toHaveLength(4);
    await extendShelter();
    expect(taskOf(game)).toBe(21);
  });
});

describe('the search for clues', () => {
  // The numbers of the clues whose names are shown, in rising order whatever the order of finding.
  const found = (game: Game) => [1, 2, 3, 4].filter(clue => game.isShown(`Home41/labName${clue}`));

  test('each clue has its talk; after leaving or a reload all four are to be found again', async () => {
    let game = await playHall({ task: 31 });
    await game.run(0.2);
    expect(shown(game, 'btnFindLine', 'Home41/nodeTop')).toEqual(['btnFindLine']);
    await startSearch();
    await findClue(3);
    expect(found(game)).toEqual([3]);
    await game.tap('Home41/btnBack');
    await game.run(0.3);
    // A tap between two searches; the next one must still begin with nothing found.
    touch.tap(game.find('btnBox1')!);
    await startSearch();
    expect(found(game)).toEqual([]);
    // Clue 1 is left out, and three clues do not move the task on.
    for (const clue of [4, 3, 2]) await findClue(clue);
    expect(taskOf(game)).toBe(31);

    game = await restart(game);
    const talks: number[] = [];
    game.qel.EventLemb.eventOn('StoryTalkFinish', id => talks.push(id), talks);
    await searchForClues();
    // Four clues but five talks, and the task changes only after the last of them.
    expect(talks).toEqual([12, 13, 14, 15, 16]);
    expect(taskOf(game)).toBe(32);
    expect(shown(game, 'Home41', 'Home4', 'HallTopUIView')).toEqual(['Home4', 'HallTopUIView']);
    // The cradle is now the empty picture; before the loss skeBabyBed is shown instead.
    expect(shown(game, 'sprBabyBed', 'skeBabyBed')).toEqual(['sprBabyBed']);
    expect(SpineUtils.getRunAnimation(game.find('skeRoleNew')!)).toBe('angry');
  });

  test('a clue that is tapped while a talk loads waits for its own', async () => {
    const game = await playHall({ task: 31 });
    await startSearch();
    // The finger is down on clue 1 while clue 4 is tapped, so its release falls into the loading
    // of the other talk and must not count as found.
    const second = touch.press(middleOf(game.find('btnBox1')!));
    touch.tap(game.find('btnBox4')!);
    second.release();
    await hearTalks();
    expect(found(game)).toEqual([4]);
    // The ignored clue is not lost: a tap of its own still finds it.
    await findClue(1);
    expect(found(game)).toEqual([1, 4]);
  });

  test('is finished once, also while the next room is slow to come', async () => {
    const game = await playHall({ task: 31 });
    // The real function is taken out before the spy replaces it; otherwise the mock would call
    // itself.
    const { loadPrefabSuc } = Loader2DUtils;
    vi.spyOn(Loader2DUtils, 'loadPrefabSuc').mockImplementation((bundle, path, ...rest) => {
      // Home4 never arrives, so Home41 stays open after the search is over.
      if (!path.endsWith('/Home4')) loadPrefabSuc(bundle, path, ...rest);
    });
    const finishes = vi.spyOn(game.qel.Home3Mgr, 'requireCheckRoomFinish');
    await searchForClues();
    // One more talk ends in the finished room, and the count of finishes must stay at 1.
    game.qel.PopupLemb.showView(ViewInfo.StoryTalkView, 12);
    await hearTalks();
    expect([game.isShown('Home41'), finishes.mock.calls.length]).toEqual([true, 1]);
  });
});

// The s flag lets the dots run across line breaks, and each pattern asks for its words in this
// order, not just somewhere.
test.for([
  [20, startExtension, /床.*小满.*柜.*窗.*墙/s],
  [31, startSearch, /钱包.*老婆.*物资.*窗户/s],
] as const)('the tips of task %i name all there is to touch', async ([task, start, things]) => {
  const game = await playHall({ task });
  await start();
  await game.tap('nodeTop/btnTips');
  await game.run(0.3);
  expect(game.text('StoryTipView/labTips')).toMatch(things);
});

test('until he is lost the child lies in his cradle', async () => {
  const game = await playHall({ task: 29 });
  expect(shown(game, 'sprBabyBed', 'skeBabyBed', 'btnLegWash')).toEqual(['skeBabyBed']);
});

test('the later rooms are fetched when the extension begins', async () => {
  const game = await playHall({ task: 19 });
  // A function, so that the bundle is asked again after the change of task.
  const lastHome = () => assets.bundle('AllView')!.get('HallHouseRes/Texture5/home', 'frame');
  expect(lastHome()).toBeFalsy();
  game.qel.MainTaskMgr.debugChangeTaskInfoById(20);
  await game.run(0.5);
  expect(lastHome()).toBeTruthy();
});

describe('first aid', () => {
  const enter = async (point?: Point) => {
    const game = await playHall({ task: 10, ...point });
    // No task leads to this room, so the manager is made to name it as the current home before the
    // event is sent.
    vi.spyOn(game.qel.HomeMgr, 'getCurHomePrefabInfo').mockReturnValue(game.qel.HomeMgr.homes.Home2);
    game.qel.EventLemb.emit('Home3LoseBaby');
    await game.run(0.6);
    await game.tap('Home2/btnStart');
    await game.run(0.2);
    return game;
  };

  test('does not start without all four remedies', async () => {
    // One remedy is set to none; the tap in enter must then leave the start button where it is.
    const game = await enter({ items: { 506: 0 } });
    expect(shown(game, 'Home2/btnStart', 'Home2/nodeTop')).toEqual(['Home2/btnStart']);
  });

  test('is offered anew when the page closed in the middle', async () => {
    // A saved treatment that was begun and had its first remedy, but was not finished.
    const half = { isStartBaoZa: 1, isFinishBaoZa: 0, useShuangYangShui: 1 };
    const game = await enter({ storage: { Home2Mgr: record('info', half) } });
    expect(shown(game, 'Home2/btnStart', 'Home2/nodeTop')).toEqual(['Home2/nodeTop']);
  });

  test('takes them in their order only, and from the first after the way back', async () => {
    const game = await enter();
    const toast = vi.spyOn(TipsUtils, 'showTips');
    const apply = async (...icons: number[]) => {
      for (const icon of icons) {
        await dragTo(`Home2/sprIcon${icon}`, 'boxLeg');
        await game.run(1.5);
      }
    };
    // Icons 3 and 2 are the first and second remedy, so neither brings a toast.
    await apply(3, 2);
    await game.tap('Home2/btnBack');
    await game.run(0.3);
    await game.tap('Home2/btnStart');
    // After the way back the second remedy is too early again, which gives the single toast
    // expected below.
    await apply(2);
    expect(toast.mock.calls).toEqual([['选错了']]);
    await apply(3, 2, 1);
    expect(SpineUtils.getRunAnimation(game.find('skeRole')!)).toBe('idle3');
    // The last remedy goes on its own, because the pose checked before it belongs to the third.
    await apply(4);
    expect(game.qel.Home2Mgr.isFinishBaoZa()).toBe(true);
    expect(game.isShown('Home2/nodeBoard')).toBe(false);
  });
});
