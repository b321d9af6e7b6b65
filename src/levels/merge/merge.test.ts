/*
 * Plays the merge level from outside, by taps and simulated time, and compares stacks, labels and
 * gold with what is expected. Most cases open a stored stage, tap, wait until the board has
 * settled and then read the result. Stacks are written as text, bottom slot order from the first:
 * '1 4*3' is one 1 with three 4s. Helpers near the top open the level, restart the game on its
 * stored state and collect events. Spies and global switches that a case changes have to be undone
 * when it ends, or they reach the next one.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { design, screen, touch } from '#engine';
import { type EventName, ProductConfig, qel } from '#framework';
import { AdConst } from '#host';
import { enterLevel } from '../../../tests/levels.ts';
import { expectErrors } from '../../../tests/log.ts';
import { savedStage } from '../../../tests/mergeBoards.ts';
import { type Game, playHall, playLevel, restart, until } from '../../../tests/play.ts';
import { find, isShown, run, tap, text } from '../../../tests/player.ts';
import { record } from '../../../tests/saves.ts';
import { LevelOxlo81_Vrel_subParent } from './board/LevelOxlo81_Vrel_subParent.ts';
import { LevelOxlo81_98_A } from './board/LevelOxlo81_Vrel_subParentFS.ts';
import { currentBoard, followTutorial, mergeUntilScore, stacks, tapSlots, untilSettled } from './player.ts';
import { LevelOxlo81_103 } from './stages/LevelOxlo81_103.ts';

const level = 'LevelOxlo81_103';
/**
 * A hundred million, the unit in which purses and rewards are given below.
 */
const yi = 100_000_000;
const cardCount = () => currentBoard().game.gameM.gridList.flatMap(slot => slot.cards).length;
const gold = () => qel.ItemGameMgr.getItemAmount(1).getNormalNumber();
/**
 * Reads the look of the button: full opacity stands for one that can be used.
 */
const isFree = (button: string) => find(button)!.opacity === 255;

/** The town's income would blur what the game costs and pays. */
const stopIncome = () => {
  // The real method is bound before the spy replaces it, so large amounts can still be passed on.
  // The limit is 10 yi because the first target pays exactly that; plain numbers and smaller
  // amounts are swallowed.
  const add = qel.ItemGameMgr.requireAddItem.bind(qel.ItemGameMgr);
  vi.spyOn(qel.ItemGameMgr, 'requireAddItem').mockImplementation(
    (id, amount) => typeof amount !== 'number' && amount.getNormalNumber() >= 10 * yi && add(id, amount),
  );
};
const open = async (storage?: Record<string, string>, purse = 100 * yi) => {
  const game = await playLevel(level, { items: { 1: purse }, storage });
  stopIncome();
  await untilSettled();
  return game;
};
/** The page is closed as it is. */
const comeBack = async (game: Game) => {
  // The spy is set again after the restart and before the level is entered, so that no income
  // slips in between.
  const again = await restart(game);
  stopIncome();
  await enterLevel(level);
  await untilSettled();
  return again;
};
/**
 * The returned array is live and fills as events arrive, so it has to be made before the action.
 * An entry is the name and its arguments joined by spaces; without arguments it is the name alone.
 */
const heard = (...names: EventName[]) => {
  const all: string[] = [];
  for (const name of names) qel.EventLemb.on(name, (...args: unknown[]) => void all.push([name, ...args].join(' ')));
  return all;
};

test.each([
  [750, 1334],
  [360, 880],
  [820, 1100],
])('at %i × %i the hand leads a new player to two merges, once', async (width, height) => {
  screen.resize(width, height);
  onTestFinished(() => screen.resize(design.width, design.height));
  const game = await open();
  tapSlots(3);
  // The first step wants slot 1, so the tap on slot 3 must change neither the text nor the
  // selection.
  expect([text('$text'), currentBoard().game.touchMgr.startGrid]).toEqual(['点击选择。', null]);
  await followTutorial(9);
  // Nine steps hold both merges and the guided deal, which is free. The rest of the tutorial
  // includes a real deal, and that one takes 100,000.
  expect([stacks(), text('$text'), gold()]).toEqual([['', '', '3*2', '', ''], '这是本关的合成目标！', 100 * yi]);
  await followTutorial();
  expect([isShown('$text'), gold(), cardCount() > 2]).toEqual([false, 100 * yi - 100_000, true]);
  const left = stacks();
  await comeBack(game);
  expect([isShown('newPlayer'), stacks()]).toEqual([false, left]);
});

test('the hand keeps to its target when the window changes its shape, also between two steps', async () => {
  onTestFinished(() => screen.resize(design.width, design.height));
  await open();
  // The targets of the first nine steps, in the order in which the guide points at them.
  const targets = ['grid1', 'grid3', 'mergeBtn', 'faPaiBtn', 'grid1', 'grid2', 'grid2', 'grid3', 'mergeBtn'];
  for (const [i, name] of targets.entries()) {
    screen.resize(...((i % 2 ? [820, 1100] : [360, 880]) as [number, number]));
    await run(1.2, 0.1);
    const [target, hand] = [find(name)!, find('sdl_game_hand')!.worldPosition];
    // In the target's own coordinates the hand must lie within half its width and height of the
    // middle; the tap then goes to the hand, not to the target.
    const { x, y } = target.toLocal(hand);
    expect([name, Math.abs(x) < target.width / 2, Math.abs(y) < target.height / 2]).toEqual([name, true, true]);
    touch.tap(hand);
  }
  await untilSettled();
  expect(stacks()).toEqual(['', '', '3*2', '', '']);
});

test.each([0.02, 0.12, 2])('a tap on the hand in every frame of %f s gets through the tutorial', async frame => {
  await open();
  // The budget is 30 simulated seconds: about 1500 taps at 0.02 s, but only 15 at 2 s. It stops at
  // the text about the goal, because further taps would reach the deal and change the stacks.
  for (let left = 30; left > 0 && !(isShown('$text') && text('$text').includes('目标')); left -= frame) {
    touch.tap(find('sdl_game_hand')!.worldPosition);
    await run(frame, frame);
  }
  await untilSettled();
  expect(stacks()).toEqual(['', '', '3*2', '', '']);
});

// Five slots are open at the start, so taking the hint's single step makes six.
test('after the tutorial the hand shows the slot that a number has freed', async () => {
  await open();
  await followTutorial();
  await mergeUntilScore(1);
  expect(text('$text')).toBe('点击解锁。');
  await followTutorial(1);
  expect([isShown('newPlayer'), currentBoard().game.gameM.getCurUnlockGridNum()]).toEqual([false, 6]);
});

// Tapping an empty slot, or the same slot twice, changes nothing, and 4s can't go onto a 2. A slot
// holds ten: of three 4s only two fit onto the eight, and one stays behind.
test('a run is lifted, put back, refused and moved; a waiting slot says what it waits for', async () => {
  await open(savedStage(1, ['1 4*3', '4*8', '2']));
  tapSlots(4, 1, 1, 4);
  tapSlots(1, 3);
  await untilSettled();
  expect([stacks(4), isFree('mergeBtn')]).toEqual([['1 4*3', '4*8', '2', ''], false]);
  tapSlots(1, 6, 2);
  expect([text('$text').replace(/<.*?>/g, ''), text('grid6/labConditionDesc')]).toEqual([
    '下一个目标 5 解锁新槽位',
    '数字5可解锁',
  ]);
  await untilSettled();
  expect([stacks(2), isFree('mergeBtn')]).toEqual([['1 4', '4*10'], true]);
});

test('below the first target a waiting slot names that one', async () => {
  await open(savedStage(1, ['1*3', '2']));
  tapSlots(6);
  expect(text('$text').replace(/<.*?>/g, '')).toBe('下一个目标 5 解锁新槽位');
});

// The first merge turns two slots of ten 4s into two 5s each, and the second does the same with 9
// + 1. The number 5 is thus made three times but pays 10 yi once, from 100 to 110. The price
// doubles from 100,000 to 200,000.
test('a target pays once, frees a slot and doubles the price; no deal is paid for during its merge', async () => {
  await open(savedStage(1, ['4*10', '4*10', '4*9', '4']));
  const told = heard('ChatRewardItem', 'SarvPassOneLevel');
  tap('mergeBtn');
  await run(0.3);
  tap('faPaiBtn');
  await untilSettled();
  tapSlots(4, 3, 6);
  await untilSettled();
  tap('mergeBtn');
  await untilSettled();
  expect([stacks(4), gold(), told.length]).toEqual([['5*2', '5*2', '5*2', ''], 110 * yi, 2]);
  expect(['labScore', 'labNextTargetNum', 'labItemReward', 'labCost'].map(text)).toEqual([
    '1',
    '6',
    '钞票*20亿',
    '20万',
  ]);
  // The sixth slot has been tapped open, while the seventh still waits for the next target.
  expect([isShown('target0/lvSprRight'), isShown('grid6/gridLock'), isShown('grid7/lockBg')]).toEqual([
    true,
    false,
    true,
  ]);
  expect([0, 1, 2, 3, 4].filter(i => isShown(`target${i}/sprLight`))).toEqual([1, 2, 3, 4]);
  expect(isShown('target0/lvCard')).toBe(false);
});

// The purse is one short of two deals at 100,000, so the second is refused with 99,999 left. The
// stacks are read right after the tap, which shows that the deal is stored before its cards land.
test('a deal takes Gold only when it comes, and is kept from its first frame', async () => {
  const game = await open(savedStage(1, ['3']), 199_999);
  await game.tap('faPaiBtn');
  const dealt = stacks();
  await comeBack(game);
  const refusals = heard('ItemNotEnough');
  await game.tap('faPaiBtn');
  expect([stacks(), cardCount() > 1, gold(), refusals]).toEqual([dealt, true, 99_999, ['ItemNotEnough']]);
});

test('at six free places the shuffle takes the place of the deal, for a video that is watched', async () => {
  await open(savedStage(1, ['1*5 2*5', '2*5 3*5', '3*5 1*4', '4*9', '1*5', null, null, null, null, '']));
  expect([isFree('faPaiBtn'), isShown('xiPaiBtn')]).toEqual([true, false]);
  // With ten places to a slot, the first five have 0, 0, 1, 1 and 5 free, seven in all. This card
  // leaves six; the empty tenth slot doesn't count. Since it bypasses the game, the buttons must
  // be updated by hand.
  currentBoard().game.gameM.gridList[3].cards.push({ lv: 3 });
  currentBoard().game.touchMgr.updateFaPaiCanClickState();
  // Only the first video reports that it wasn't watched; the second call goes to the real method.
  // That is why the button is still there after the first tap and gone after the second.
  const video = vi.spyOn(qel.AdLemb, 'requireShowVideoAd').mockImplementationOnce(({ callback }) => callback?.(false));
  for (const isOffered of [true, false]) {
    expect([isFree('faPaiBtn'), isShown('xiPaiBtn')]).toEqual([false, true]);
    tap('xiPaiBtn');
    await run(0.2);
    expect(isShown('xiPaiBtn')).toBe(isOffered);
  }
  // The shuffle gathers equal numbers, ten at most to a slot: fourteen 1s become 10 and 4, eleven
  // 3s become 10 and 1.
  await untilSettled();
  expect([stacks(10), video.mock.calls[0][0].type]).toEqual([
    ['4*9', '3*10', '2*10', '1*10', '3', '', '', '', '', '1*4'],
    AdConst.Type.ComposeNumberMakeCard,
  ]);
});

// Both rows play on the same board, the second from where the first ended. In the first the card
// moves on from slot 10 to slot 4. In the second, five and five 2s merge in slot 10 and the two 3s
// end up in slot 1.
test('a slot opens for a video, and locks again when a move or its merge empties it', async () => {
  await open(savedStage(1, ['2*5', '2*5', '1', '1', '1']));
  const isLocked = () => isShown('grid10/gridLock');
  for (const [moves, after] of [
    [
      [3, 10, 10, 4],
      ['2*5', '2*5', '', '1*2'],
    ],
    [
      [1, 10, 2, 10],
      ['3*2', '', '', '1*2'],
    ],
  ] as const) {
    tapSlots(10);
    await run(0.7);
    expect(isLocked()).toBe(false);
    for (const slot of moves) {
      tapSlots(slot);
      await untilSettled();
    }
    tap('mergeBtn');
    await untilSettled();
    expect([stacks(4), isLocked()]).toEqual([after, true]);
  }
});

// The times cut the ending at different points: within the merge, around the payment and after the
// change of stage. Whichever it is, the last target must add its 500 yi exactly once, from 100 to
// 600.
test.each([0.1, 0.7, 1.2, 2, 3, 5])(
  'left %f s after the last merge of a stage, it pays once and the next begins',
  async seconds => {
    const game = await open(savedStage(1, ['9*10'], [5, 6, 7, 8]));
    tap('mergeBtn');
    await run(seconds);
    await comeBack(game);
    // If the page was closed before the merge was stored, the ten 9s are back and have to be
    // merged again.
    if (stacks()[0] === '9*10') tap('mergeBtn');
    await untilSettled();
    const numbers = currentBoard().game.gameM.gridList.flatMap(slot => slot.cards.map(card => card.lv));
    expect([qel.ComposeNumberMgr.getCurrSubLevel(), text('labScore'), text('labNextTargetNum'), gold()]).toEqual([
      2,
      '10',
      '11',
      600 * yi,
    ]);
    expect([
      numbers.length > 0,
      numbers.filter(lv => lv < 7 || lv > 10),
      find('subLevelLayer')!.children.length,
    ]).toEqual([true, [], 2]);
  },
);

// The 16 is the last target of stage two, so the new board is already up while the cards moved on
// the old one land. The stored record must still be that of stage one.
test('cards that land on the old board do not store the new one before its deal', async () => {
  await open(savedStage(1, ['9*10', '2*9'], [5, 6, 7, 8]));
  tap('mergeBtn');
  await run(1);
  tapSlots(2, 3);
  await run(1);
  expect([currentBoard().manjiLvNum, qel.ComposeNumberMgr.getRecordList()!.dataLogo]).toEqual([16, '5_10']);
});

// The finished numbers stop at 8 although two 10s lie on the board, so the payment is made up for
// on opening and the stage moves on.
test('a board that was stored with an unpaid last target pays it and ends', async () => {
  await open(savedStage(1, ['10*2'], [5, 6, 7, 8]));
  expect([text('labScore'), currentBoard().manjiLvNum]).toEqual(['10', 16]);
});

test("a tester's loss begins the stage anew, behind a block; his deal is of the highest number", async () => {
  await open(savedStage(2, ['12*3'], [11, 12]));
  qel.EventLemb.emit('ClickComposeNumberFaPaiBtnWithMaxNumber');
  expect(stacks().join()).toMatch(/^(12(\*\d+)?|,)+$/);
  // The loss is sent twice in a row, and the stage must still restart properly. Numbers already
  // finished stay so: after 11 and 12 the next target is 13.
  for (const _ of [1, 2]) qel.EventLemb.emit('MiniGameConstEventGameFail', 999);
  expect([isShown('blockNode'), isFree('faPaiBtn')]).toEqual([true, false]);
  await untilSettled();
  expect([isShown('blockNode'), text('labNextTargetNum'), currentBoard().game.gameM.getCurMaxLv() < 11]).toEqual([
    false,
    '13',
    true,
  ]);
});

// The ten 4s would have made a 5, but the ending comes first; the next stage must still start with
// its own target, 11.
test('a stage that a tester ends in the middle of a merge leaves the next one alone', async () => {
  await open(savedStage(1, ['4*10']));
  tap('mergeBtn');
  qel.EventLemb.emit('MiniGameConstEventGameWin');
  await untilSettled();
  expect([qel.ComposeNumberMgr.getCurrSubLevel(), text('labNextTargetNum')]).toEqual([2, '11']);
});

test('the super deal, whose button is hidden, gives ten deals of one number', async () => {
  await open(savedStage(1, []));
  qel.EventLemb.emit('LevelSupplementing');
  const dealt: string[] = [];
  for (let deal = 0; deal < 10; deal++) {
    tap('faPaiBtn');
    await untilSettled(0.5);
    // The slots are emptied after each deal, so a full board can't stop the ten. The removal goes
    // past the game, hence the update of the button's state below.
    const cards = currentBoard().game.gameM.gridList.flatMap(slot => slot.cards.splice(0));
    dealt.push(`${[...new Set(cards.map(card => card.lv))]}:${text('superFaPaiBtn')}`);
    currentBoard().game.touchMgr.updateFaPaiCanClickState();
  }
  expect(dealt.join(' ')).toBe('3:9 3:8 3:7 3:6 3:5 3:4 3:3 3:2 3:1 3:0');
  expect([isShown('superFaPaiBtn'), currentBoard().game.isSuperFaPaiMode()]).toEqual([false, false]);
});

/** Outside the town: the same prefab with the plain script, and no bar over it. */
const openPlainBoard = (storage?: Record<string, string>) => {
  // Only the prototype chain is changed, so methods come from the plain board, while the
  // constructor still runs through the town's class. The chain is put back when the test ends,
  // since the class is shared by all tests here.
  const hosted = Object.getPrototypeOf(LevelOxlo81_98_A.prototype);
  Object.setPrototypeOf(LevelOxlo81_98_A.prototype, LevelOxlo81_Vrel_subParent.prototype);
  onTestFinished(() => void Object.setPrototypeOf(LevelOxlo81_98_A.prototype, hosted));
  vi.spyOn(LevelOxlo81_103.prototype, 'initTopBar').mockReturnValue();
  return open(storage);
};

// The last step is a real deal, and the gold is still untouched after it.
test('a board with its own buttons leads through the tutorial, and deals for nothing', async () => {
  await openPlainBoard();
  await followTutorial(9);
  expect(stacks()).toEqual(['', '', '3*2', '', '']);
  await followTutorial();
  expect([isShown('newPlayer'), cardCount() > 2, gold()]).toEqual([false, true, 100 * yi]);
});

test.each([
  [false, ['LevelSupplementPlate']],
  [true, []],
])('with the test switch at %s, the button of the super deal asks the host for %j', async (isOn, asked) => {
  // The switch must be set before the tap: when on, the mode opens at once and the host isn't
  // asked; when off, only the request goes out. It is global, so it is reset afterwards.
  await openPlainBoard(savedStage(1, ['1']));
  ProductConfig.OxloTestLevel = isOn;
  onTestFinished(() => void (ProductConfig.OxloTestLevel = false));
  const requests = heard('LevelSupplementPlate');
  tap('superFaPaiBtn');
  expect([currentBoard().game.isSuperFaPaiMode(), requests]).toEqual([isOn, asked]);
});

test('closed buttons take no taps until they are opened', async () => {
  await openPlainBoard(savedStage(1, ['1*10']));
  const { touchMgr } = currentBoard().game;
  for (const [action, after] of [
    ['closeAllBtnTouch', '1*10'],
    ['openAllBtnCouth', '2*2'],
  ] as const) {
    touchMgr[action]();
    // The stack is compared without letting time pass, so the merge must change the cards at once,
    // ahead of its animation.
    touch.tap(find('mergeBtn')!.worldPosition);
    expect(stacks(1)).toEqual([after]);
  }
});

// Fifty cards fill the five slots, and their six different numbers need a sixth pile, for which
// slot 10 is opened first. Merging the 9s makes a 10, the last target, and every target then rises
// by six: 5, 6, 7, 8, 10 become 11, 12, 13, 14, 16.
test('a board with its own buttons shuffles when it is full, opens a video slot and goes on by six', async () => {
  await openPlainBoard(savedStage(1, ['9*5 1*5', '9*5 1*5', '2*9 3', '3*9 2', '4*9 5']));
  expect([isFree('faPaiBtn'), isFree('mergeBtn')]).toEqual([false, false]);
  tapSlots(10);
  await run(1);
  tap('xiPaiBtn');
  await untilSettled();
  expect(stacks(10)).toEqual(['9*10', '5', '4*9', '3*10', '2*10', '', '', '', '', '1*10']);
  tap('mergeBtn');
  await run(2);
  await untilSettled();
  expect([currentBoard().lvTargetList, cardCount() > 0, gold()]).toEqual([[11, 12, 13, 14, 16], true, 100 * yi]);
});

test('no hurry and no long frame leaves the board locked or a picture out of its place', async () => {
  await open(savedStage(2, ['7*10', '7*5', '7*5', '8*6', '8*4']), 1e14);
  const targets = [
    'mergeBtn',
    'mergeBtn',
    'faPaiBtn',
    'xiPaiBtn',
    ...[1, 2, 3, 4, 5, 1, 2, 3, 4, 5, 6, 10, 11].map(n => `grid${n}`),
  ];
  // The choice isn't seeded, so a failure may not come back on the next run.
  const pick = <T>(list: T[]) => list[Math.floor(Math.random() * list.length)];
  for (let round = 0; round < 20; round++) {
    for (let taps = 0; taps < 60; taps++) {
      touch.tap(find(pick(targets))!);
      // Each tap is followed by a single frame, from no time at all up to 2 s; 20 rounds of 60
      // make 1200 taps.
      const frame = pick([0, 0.02, 0.02, 0.05, 0.12, 0.12, 2]);
      await run(frame, frame);
    }
    await untilSettled();
    const { game, moveItemLayer } = currentBoard();
    // A lifted run stands out of its place, so the selection is cleared before positions are
    // measured.
    game.touchMgr.resetAllGridSelectState();
    await run(1, 0.2);
    const astray = game.grids.flatMap(grid =>
      grid.slot.cards.filter((card, i) => {
        const { x, y, scale, zIndex } = game.moveItemOf(card).node;
        return Math.hypot(x - grid.node.x, y - grid.getPosByIndex(i).y) > 0.1 || scale !== 1 || zIndex !== i;
      }),
    );
    // One picture for each card: a surplus child would be left over from a merge or a deal.
    expect([astray, moveItemLayer.children.length]).toEqual([[], cardCount()]);
    expect(isFree('faPaiBtn')).toBe(!isShown('xiPaiBtn'));
  }
});

// The price doubles with each point of score: 100,000 × 2^13 is 819,200,000. At 5000 it stands at
// its ceiling of 10 yi.
test.each([
  [1, 0, '5,6,7,8,10', 100_000],
  [2, 13, '11,12,13,14,16', 819_200_000],
  [168, 5000, '8,9,10,11,13', 10 * yi],
])('stage %i, at a score of %i, has the targets %s and the price %i', async (rank, score, targets, price) => {
  await playHall({ storage: { ComposeNumberMgr: record('info', { rank, score }) } });
  const stage = qel.ComposeNumberSingleton;
  // As many as 400 numbers are requested, so that each one in the range is practically certain to
  // turn up; the set then counts the different ones.
  const dealt = (highest: number) => new Set(stage.getLvAreaArr(stage.getCountLevelNum(highest), 400)).size;
  expect([`${stage.getNewLvTargetList()}`, stage.getSubLevelPrice().getNormalNumber()]).toEqual([targets, price]);
  expect([4, 5, 7, 9].map(dealt)).toEqual([3, 4, 6, 7]);
});

// Of the four cards stored in the first slot, the text and the negative number are dropped and the
// two 2s stay. The damage must also be reported in the log.
test('of a damaged board what is sound is kept', async () => {
  expectErrors("doesn't fit");
  const holeList = {
    lvTargetList: [5, 6, 7, 8, 10],
    gridStateList: [{ moveItemArr: [2, 'x', -1, 2], unLock: true, lockType: 7 }],
  };
  await open({ ComposeNumberMgr: record('info', { isNewHand: 0, rank: 0, holeList }) });
  expect([stacks(2), isFree('faPaiBtn')]).toEqual([['2*2', ''], true]);
});

test('a simple player finishes four stages, leaving and coming back on the way', { timeout: 60_000 }, async () => {
  let game: Game = await open(undefined, 4000 * yi);
  for (const score of [2, 10, 13, 20, 30, 34, 40]) {
    await mergeUntilScore(score);
    const left = stacks(12);
    // Scores 10, 20, 30 and 40 each end a stage and leave through the hall; the ones between, 2,
    // 13 and 34, restart the game. Either way the stacks must come back as they were.
    if (score % 10) game = await comeBack(game);
    else {
      await game.tap('LevelTopBarComposeNumber/btnClose');
      await until(() => isShown('HallRichView'));
      qel.ComposeNumberMgr.runToComposeNumberGame();
      await untilSettled();
    }
    expect(stacks(12)).toEqual(left);
  }
  expect([qel.ComposeNumberMgr.getCurrSubLevel(), text('labScore')]).toEqual([5, '40']);
});
