/*
 * Checks the rules of the board without any pictures, on small boards written as text and with
 * seeded dice, so that a failure can be repeated. One long test plays thousands of turns and
 * compares the cards before and after; the others each pin down one rule by worked cases. Stacks
 * read from the bottom up: 1?3 2 is three hidden 1s under an open 2.
 */
import { expect, test } from 'vitest';
import { dice as seeded } from '#art/sound.ts';
import { boardOf, textOf } from '../../../../tests/mergeBoards.ts';
import { simpleMove } from '../player.ts';
import { LevelOxlo81_Vrel_GameM } from './LevelOxlo81_Vrel_GameM.ts';
import { type Dice, random_int_list_3 } from './randomLists.ts';
import { recordOf, slotsOf } from './record.ts';
import { cardsOf, checkIsWillFullAllGird, isSingleColorByNodeList } from './slots.ts';

const diceOf = (seed: number): Dice => {
  const roll = seeded(seed);
  // The added 1 makes high reachable: from 2 to 6, a roll of 0.5 gives 2 + floor(2.5) = 4.
  return (low, high) => low + Math.floor(roll() * (high - low + 1));
};
const modelOf = (stacks: (string | null)[], seed = 1) => new LevelOxlo81_Vrel_GameM(boardOf(stacks), diceOf(seed));
const shown = (model: LevelOxlo81_Vrel_GameM, count = 5) => model.gridList.slice(0, count).map(textOf);
const seeds = Array.from({ length: 30 }, (_, i) => i + 1);

test.each([1, 2, 3])('in 3,000 turns (seed %i) no card is lost, and the board reads back as it is', seed => {
  const model = modelOf(['1*5', '', '1*5', '', '', '', ''], seed);
  const slots = model.gridList;
  const numbers = () => slots.flatMap(slot => slot.cards.map(card => card.lv)).sort();
  const made = { merge: 0, move: 0, deal: 0, shuffle: 0 };
  for (let turn = 0; turn < 3000; turn++) {
    // The numbers must be taken before the turn, since the rules change the slots in place.
    const [before, full, move] = [numbers(), slots.find(slot => model.canUpgradleGrid(slot)), simpleMove(slots)];
    const kind = full ? 'merge' : move ? 'move' : checkIsWillFullAllGird(slots) ? 'shuffle' : 'deal';
    made[kind]++;
    if (full) {
      const next = full.cards[0].lv + 1;
      model.upgradleGrid(full);
      // Ten cards go and two of the next number come, hence 8 fewer.
      expect([textOf(full), numbers().length]).toEqual([`${next}*2`, before.length - 8]);
    } else if (move) {
      model.moveItemToGrid(...move);
      expect(numbers()).toEqual(before);
    } else if (kind === 'deal') {
      const param = model.getFaPaiParam(model.getCurMaxLv(), 7);
      const deal = model.randomDrak(param, model.faPai(param), 0.6);
      // Counts what randomDrak answers, not faPai, because it may have replaced dealt cards.
      expect(numbers()).toEqual([...before, ...deal.flatMap(({ cards }) => cards.map(card => card.lv))].sort());
    } else model.xiPai();

    expect(slots.filter(({ cards, unLock }) => cards.length > (unLock ? 10 : 0) || cards.at(-1)?.isFaceDown)).toEqual(
      [],
    );
    const stored = JSON.parse(JSON.stringify(recordOf(slots, [5, 6, 7, 8, 10], 5)));
    // The key list fixes the order of the properties, so slots built in different ways still
    // compare equal.
    const worded = (slot: (typeof slots)[0]) =>
      JSON.stringify({ ...slot, cards: textOf(slot) }, Object.keys(slot).sort());
    expect(slotsOf(stored).map(worded).join()).toBe(slots.map(worded).join());
  }
  // A seed that never led to one of the four kinds of turn would leave that rule untested.
  expect(Math.min(...Object.values(made))).toBeGreaterThan(0);
});

// In the first case five 5s meet room for three, so two stay behind. In the last, only the 3s
// above the open 2 turn up; the 1s beneath it stay hidden.
test.each([
  [
    ['2 5*5', '5*7'],
    ['2 5*2', '5*10'],
  ],
  [
    ['2 5*3', ''],
    ['2', '5*3'],
  ],
  [
    ['1?3 2 3?3 4', '4'],
    ['1?3 2 3*3', '4*2'],
  ],
])('a move from %j leaves %j', (stacks, after) => {
  const model = modelOf(stacks);
  model.moveItemToGrid(model.gridList[0], model.gridList[1]);
  expect(shown(model, 2)).toEqual(after);
});

// From 2 the upper number is 2 + 1 = 3 and the lower, 0, is filtered out; from 9 they are 8 and 5.
test.each([
  [0, [1]],
  [1, [2]],
  [2, [3]],
  [3, [1, 4]],
  [4, [1, 4]],
  [5, [1, 4]],
  [9, [5, 8]],
])('with %i the highest, the numbers %j are dealt', (highest, range) => {
  expect(modelOf([]).getFaPaiParam(highest, 5).randomAreaLvArr).toEqual(range);
});

// Five open slots make six groups, of which four are paired: 2 mixed and 2 plain stacks. Nine make
// 6 + 2 = 8.
test.each([
  [5, 4],
  [9, 8],
])('%i open slots get %i stacks, and a video slot none', (open, stacks) => {
  for (const seed of seeds) {
    const model = modelOf([...Array(open).fill(''), ...Array(9 - open).fill(null), ''], seed);
    const deal = model.faPai(model.getFaPaiParam(8, open));
    expect([new Set(deal.map(({ slot }) => slot)).size, model.gridList[9].cards]).toEqual([stacks, []]);
    // There may be more than two, as both halves of a mixed stack can draw the same number.
    expect(deal.filter(({ cards }) => isSingleColorByNodeList(cards)).length).toBeGreaterThanOrEqual(2);
  }
});

test('a dealt stack keeps its lowest cards, and those of the top number come first', () => {
  const model = modelOf(['6*6', '1*10', '1*10', '1*10', '1*10']);
  // Only the first slot has room, for four cards: the group is cut to two 4s and two 6s before the
  // 6s are sorted down. The 3s find no slot and are dropped.
  model.randomPutGrid([[...cardsOf(4, 2), ...cardsOf(6, 4)], cardsOf(3, 2)]);
  expect(shown(model, 1)).toEqual(['6*8 4*2']);
});

test.each([
  [
    '2',
    [3, 6],
    [
      [3, 3],
      [6, 6],
    ],
    [
      [3, 3],
      [2, 2],
    ],
  ],
  [
    '3*7',
    [3, 4],
    [
      [3, 3],
      [4, 3, 3, 3],
    ],
    [
      [3, 3],
      [4, 3],
    ],
  ],
  ['3*7', [4, 5], [[4], [5]], [[4], [5]]],
])('a deal helps the lowest number of %s off the board', (stack, numbers, groups, mended) => {
  // The lowest number to deal is 3 here. A lone 2 on the board turns the dealt 6s into 2s; seven
  // 3s let only 10 - 7 = 3 more through; and a draw without 3 is left alone.
  const model = modelOf([stack]);
  const cards = groups.map(group => group.map(lv => ({ lv })));
  const result = model.mendMinLvMoveItem(model.getFaPaiParam(7, 5), numbers, cards);
  expect(result.map(group => group.map(card => card.lv))).toEqual(mended);
});

test.each([
  [0, 0, 0],
  [0.6, 8, 22],
  [1, 30, 30],
])('at the rate %f, %i to %i of 30 mixed stacks are hidden', (rate, least, most) => {
  const results = seeds.map(seed => {
    const model = modelOf(['9'], seed * 977);
    // The second stack has three cards, one too few to be hidden, so it must stay the same at each
    // rate.
    const stacks = [3, 2].map((count, i) => model.putGrid(model.gridList[i], [...cardsOf(1, count), { lv: 2 }]));
    model.randomDrak(model.getFaPaiParam(8, 5), stacks, rate);
    expect(shown(model)[1]).toBe('1*2 2');
    return shown(model)[0];
  });
  const hidden = results.filter(stack => /^9 (\d)\?3 (?!\1)\d$/.test(stack)).length;
  // Each result is either hidden or untouched; a third form would make the sum fall short of 30.
  expect(hidden + results.filter(stack => stack === '9 1*3 2').length).toBe(30);
  expect([hidden >= least, hidden <= most]).toEqual([true, true]);
});

// Remainders queue behind the first stacks of all numbers: in the first case the two spare 7s come
// last and find no slot.
test.each([
  [
    ['1 7*9', '2?3 7*3', '3 4', '5 6', '6'],
    ['7*10', '6*2', '5', '4', '3'],
  ],
  [
    ['7*9', '2?3 7*3', '2*8'],
    ['7*10', '2*10', '7*2', '2', ''],
  ],
])('a shuffle of %j gives %j, and leaves a video slot its cards', (stacks, after) => {
  const model = modelOf(Object.assign([...stacks], { 9: '1?3 8' }));
  model.xiPai();
  expect([shown(model), textOf(model.gridList[9])]).toEqual([after, '1*3 8']);
});

// Six mixed cards give up floor(6 / 3) = 2 from the top; five are too few, and a plain group stays
// whole.
test.each([
  ['1*3 2*3', '1*3 2 7*2'],
  ['1*3 2*2', '1*3 2*2'],
  ['1*6', '1*6'],
])('a third number cut into %s gives %s', (group, after) => {
  const model = modelOf([group]);
  const [slot] = model.gridList;
  expect(textOf({ ...slot, cards: model.mixinsColorCutOut(slot.cards, 7) })).toBe(after);
});

// Sizes come in shuffled runs of 2 to 6, so two 6s could only meet where one run follows another.
test('the largest size of a stack never comes twice in a row', () => {
  for (const seed of seeds) expect(random_int_list_3(diceOf(seed), 2, 6, 60).join('')).not.toContain('66');
});
