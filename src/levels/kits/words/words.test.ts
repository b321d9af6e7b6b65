/*
 * Plays the word levels from the outside, with typed text, taps and drags, and then looks at both
 * the screen and the level's own fields. Most steps depend on what the steps before them left on
 * the board, so their order within a test matters. Waits are chosen to outlast the animations they
 * follow. The two rules for breaks are also tested on plain strings, and the last tests turn to
 * the shared tools for boards, paths and blinking.
 */
import { describe, expect, test, vi } from 'vitest';
import { EditBox, middleOf, Node, screen, touch } from '#engine';
import { TipsUtils } from '#framework';
import { hidden, strokes } from '../../../../assets/samples/levels/parts/field.ts';
import type { LevelBreaks } from '../../../../assets/samples/levels/parts/LevelBreaks.ts';
import type { LevelCharacters } from '../../../../assets/samples/levels/parts/LevelCharacters.ts';
import type { LevelCompose } from '../../../../assets/samples/levels/parts/LevelCompose.ts';
import type { LevelIdioms } from '../../../../assets/samples/levels/parts/LevelIdioms.ts';
import type { LevelSentence } from '../../../../assets/samples/levels/parts/LevelSentence.ts';
import type { LevelStrokes } from '../../../../assets/samples/levels/parts/LevelStrokes.ts';
import { untilPlayable } from '../../../../tests/levels.ts';
import { playLevel } from '../../../../tests/play.ts';
import { find, isShown, run, tap, text, until } from '../../../../tests/player.ts';
import { idioms } from './builtIn.ts';
import { NeftUtils } from './NeftUtils.ts';
import { breakAfter, cellsOf, tapPieces, traceOver, write } from './player.ts';
import { gapFor, isSplitRight } from './rules.ts';

const untilWon = () => until(() => isShown('UserVictoryPlate'));
/**
 * Must be called before the toasts it is to hear. The returned function reads the calls anew each
 * time, flattened into one list of arguments.
 */
const hearToasts = () => {
  const spy = vi.spyOn(TipsUtils, 'showTips');
  return () => spy.mock.calls.flat();
};

describe('typed characters', () => {
  test('what is refused counts nothing, and all ten win', async () => {
    const { level } = await playLevel<LevelCharacters>('LevelCharacters');
    const toasts = hearToasts();
    // The first "十" counts. The other four each run into a different refusal: empty, too long, a
    // repeat, and not among the answers.
    write('十', '', '口日', '十', '雪');
    expect(toasts()).toEqual(['请输入汉字！', '请输入一个字', '不能重复哦！', '没有这个字哦！']);
    expect([text('level_mainLayer/tips'), level.edit_box.getComponent(EditBox)!.text]).toEqual([
      '找出至少6个字(1/10)',
      '',
    ]);
    await run(0.4);
    expect(level.text_layer.children[0].scale).toBeGreaterThan(1);
    expect(level.wordNodeArr.flatMap((word, i) => (word.active ? level.answer[i] : []))).toEqual(['十']);
    // Eight more make nine of ten, so the level must still be running.
    write(...'一二三口日田土王');
    expect(level.gameOver).toBe(false);
    // The tenth character is only put into the box, without return, so that it is the button that
    // hands it in.
    level.edit_box.emit('text-changed', '工');
    tap('bt');
    await untilWon();
  });

  test('the frame turns with the finger, each time from upright', async () => {
    const { level } = await playLevel<LevelCharacters>('LevelCharacters');
    const { x, y } = level.frame.worldPosition;
    const turnTo = (dx: number, dy: number) => {
      const right = { x: x + 100, y };
      // The move to the starting point gives the turn a first bearing before the finger goes
      // anywhere.
      touch
        .press(right)
        .moveTo(right)
        .moveTo({ x: x + dx, y: y + dy })
        .release();
      return Math.round(level.frame.angle);
    };
    // If the second turn went on from the first, it would end at 90 - 45 = 45 and not at -45.
    expect([turnTo(0, 100), turnTo(100, -100)]).toEqual([90, -45]);
  });

  test('parts are dragged, the older of two first; six characters are enough to go on', async () => {
    const { level } = await playLevel<LevelCompose>('LevelCompose');
    const [first, second] = level.pianShou_layer.children;
    // Both places are noted before anything moves, since the drags below change them.
    const [home, away] = [middleOf(first), middleOf(second)];
    touch.drag(second, first);
    // Both parts now lie at `home`, with the second on top because it was held last. The first
    // still has to be the one that follows the finger.
    touch.drag(home, away);
    expect(middleOf(first).x).toBeCloseTo(away.x);
    expect(middleOf(second).x).toBeCloseTo(home.x);
    // Five characters leave the button hidden, and the sixth brings it out.
    write(...'杏呆困明早');
    expect(isShown('next_bt')).toBe(false);
    write('古');
    expect(text('level_mainLayer/tips')).toBe('至少拼出6个字(6/10)');
    tap('next_bt');
    await untilWon();
  });

  test("the testers' button is hidden, and fills in every answer", async () => {
    const { level } = await playLevel<LevelCompose>('LevelCompose');
    expect(level.testBtn.active).toBe(false);
    // A hidden button can't be tried by a player, so the test shows it by hand.
    level.testBtn.active = true;
    tap('testBtn');
    await run(1.2);
    expect(level.wordArr.join('')).toBe(level.answer);
    await untilWon();
  });
});

test('strokes make a character in any order, but only the exact ones, and once', async () => {
  const { level } = await playLevel<LevelStrokes>('LevelStrokes');
  const toasts = hearToasts();
  const pick = (indexes: number[], button = 'ok_bt') => {
    for (const { x, y } of indexes.map(i => strokes[i])) touch.tap(level.frame.toWorld({ x: x * 180, y: y * 180 }));
    tap(button);
  };
  // This choice is dropped by the replay button and not handed in, so it must leave no toast and
  // no count.
  pick([0, 1], 'replay_bt');
  // Three of these five picks count, as the 3/4 below shows. One is refused as no character and
  // one as already filled; 工 with a stroke too many must not pass for 工.
  for (const indexes of [[9, 2, 8, 3], [...hidden.工, 2], [0, 2, 6, 8], hidden.口, hidden.王]) pick(indexes);
  await run(0.1);
  expect(toasts()).toEqual(['没有这个字！', '已经填过了哦！']);
  expect([text('level_mainLayer/tips'), level.gameOver]).toEqual(['拆分文字(3/4)', false]);
  // No picked stroke may stay lit after the picks, whether they counted or not.
  expect(level.word_arr.some(part => part.opacity)).toBe(false);
  // The exact strokes of 工 are the fourth character and end the level.
  pick(hidden.工);
  await run(0.1);
  await untilWon();
});

describe('breaks', () => {
  // Of several free gaps the last one hit wins. A slash on a character prefers the gap before it,
  // then the one behind. In "a b/c " place 4 finds gap 3 taken and gap 5 last in the row, so it
  // gets -1.
  test.each([
    ['a b c ', [], -1],
    ['a b c ', [1, 2, 3], 3],
    ['a b c ', [2], 1],
    ['a b c ', [0], 1],
    ['a/b c ', [2], 3],
    ['a b/c ', [4], -1],
    ['a b c ', [5], -1],
  ])('in "%s" a slash on %j goes to %i', (places, hits, gap) => expect(gapFor([...places], hits)).toBe(gap));

  // The slash at "-" may be there or not, but the one at "/" may not be missing.
  test.each([
    ['a/bc', true],
    ['a/b/c', true],
    ['ab/c', false],
  ])('"%s" for "a/b-c": %s', (given, isRight) => expect(isSplitRight(given, 'a/b-c')).toBe(isRight));

  test('a wrong split begins again; a slash can be taken back, and the right split wins', async () => {
    const { level } = await playLevel<LevelBreaks>('LevelBreaks');
    // This slash is let go away from the gaps, so it is destroyed and never noted, and the submit
    // finds nothing to judge.
    touch.drag(level.slash_bt, level.cancel_bt);
    tap('submit_bt');
    expect(level.gameOver).toBe(false);
    await breakAfter(0);
    tap('submit_bt');
    await untilPlayable(level);
    // Characters are counted from 0. The first seven breaks are those the answer demands, the
    // optional one behind character 11 is left out, and the one behind character 3 is wrong,
    // placed last so that a single cancel takes it back.
    await breakAfter(2, 5, 9, 14, 18, 21, 24, 3);
    tap('cancel_bt');
    await run(0.1);
    expect(find('slash_space_layer')!.children).toHaveLength(7);
    tap('submit_bt');
    await untilWon();
  });
});

describe('idioms', () => {
  test('nonsense and jumps are refused; the sixteen fill the grid and win', async () => {
    const { level } = await playLevel<LevelIdioms>('LevelIdioms');
    const [first, ...rest] = cellsOf(idioms[0])!;
    const far = level.grid_layer.children.findLast(({ data }) => data.str === '意')!;
    // The first trace lacks its opening character and spells no idiom. The second spells "一心一意"
    // correctly but leaps to a distant "意" at the end, so only the check for jumps can refuse it.
    for (const wrong of [rest, [first, rest[0], rest[1], far]]) {
      traceOver(wrong);
      // Longer than the flicker of 0.42 seconds. Until that ends the cells count as taken, and the
      // second trace would miss them.
      await run(0.5);
    }
    expect([level.clickTrueNum, level.clickErrorNum, level.findGridBg(first).opacity]).toEqual([0, 2, 0]);
    // No waiting is needed here, because right traces don't flicker.
    for (const idiom of idioms) traceOver(cellsOf(idiom)!);
    // Sixteen idioms of four characters cover all 64 cells of the 8 by 8 board.
    expect(level.grid_layer.children.filter(cell => level.findGridBg(cell).opacity)).toHaveLength(64);
    await untilWon();
  });

  test('when the time is up the level fails once', async () => {
    const { level } = await playLevel<LevelIdioms>('LevelIdioms');
    // The replay is replaced by nothing, so the failed level stays in place and its clock can
    // still be read.
    const replay = vi.spyOn(level, 'replayLevel').mockReturnValue();
    await run(179, 0.25);
    expect([text('time_title'), level.gameOver]).toEqual(['时间：1', false]);
    // One second was left, so this runs well past zero: the title must stop at 0, and the later
    // frames must not fail the level again.
    await run(4);
    expect(text('time_title')).toBe('时间：0');
    expect(replay).toHaveBeenCalledOnce();
  });
});

describe('a sentence', () => {
  test('is right with a comma, and what is too long for a line lifts it', async () => {
    const { level } = await playLevel<LevelSentence>('LevelSentence');
    // The second tap on the same piece has to be ignored, or the sentence would begin with "今晚今晚"
    // and could not win.
    await tapPieces('今晚', '今晚');
    tap('comma');
    await tapPieces('我们', '在', '小屋里', '一起', '喝', '热汤', '吧');
    const [upper, lower] = level.clickCharacterArr.map(line => line[0].worldBox);
    // Each piece is placed by half its own width from the start, so lines that open with pieces of
    // different widths still share a left edge.
    expect(upper.x).toBeCloseTo(lower.x);
    expect(upper.y).toBeGreaterThan(lower.y + lower.height);
    // The frame was slid away to reach "热汤" and has come home by itself after the piece was taken.
    expect(level.frame.x).toBe(340);
    await untilWon();
    await run(0.5);
    expect(level.explode_layer.children).toEqual([]);
  });

  test('fails when the pieces in sight run out', async () => {
    const { level } = await playLevel<LevelSentence>('LevelSentence');
    // Six of the seven pieces in sight are used up. The sentence is already wrong without "热汤",
    // but nothing is decided while "吧" can still be tapped.
    await tapPieces('今晚', '我们', '在', '小屋里', '一起', '喝');
    expect(level.gameReplay).toBe(false);
    await tapPieces('吧');
    expect(level.gameReplay).toBe(true);
  });
});

test('the tools: swipes, boards, the edge of the screen, and long paths', async () => {
  const { level } = await playLevel<LevelBreaks>('LevelBreaks');
  const origin = { x: 0, y: 0 };
  // Diagonals go to a fixed side, such as (9, 9) to the right. A move of 10 counts, while one of 9
  // gives an empty string.
  const swipes = { left: [-9, -9], down: [9, -9], right: [9, 9], up: [0, 10], '': [0, 9] };
  for (const [way, [x, y]] of Object.entries(swipes)) expect(level.get_dire(origin, { x, y })).toBe(way);

  const layer = level.node.addChild(new Node());
  const measures = { girdBoardColNum: 3, gridWidth: 54, gridHeight: 54, gridSpaceX: 3, gridSpaceY: 3 };
  level.createGridBoard({ grid_p: new Node(), parent_layer: layer, ...measures });
  // The pitch is 54 + 3 = 57: the last of three columns lies one pitch to the right of the middle,
  // and this row half a pitch below it.
  expect(layer.child('grid_1_2')!.position).toEqual({ x: 57, y: -28.5 });
  expect(NeftUtils.checkNodeOutScene(layer.child('grid_1_2'), 0, screen.height / 2 - 20)).toEqual(['buttom', true]);
  expect(NeftUtils.checkNodeOutScene(layer, screen.width / 2)).toBeUndefined();

  for (const count of [2, 501, 1001]) {
    const [moveCallback, endCallback] = [vi.fn(), vi.fn()];
    const pointArr = NeftUtils.get_vector_pos_arr(origin, { x: 300, y: 0 }, count);
    level.delayMoveToTarget({ elementNode: layer, pointArr, moveCallback, endCallback });
    await run(1);
    // The two ends of the path aren't reported as moves, so a path of 2 points reports none and
    // one of 501 reports 499. The end is told once, with the last index.
    expect(moveCallback).toHaveBeenCalledTimes(count - 2);
    expect(endCallback.mock.calls.map(call => call[2])).toEqual([count - 1]);
    expect([layer.position, layer.opacity]).toEqual([pointArr.at(-1), 255]);
  }
});

test('a blinking node is hidden, then flickers, over and over, until it is stopped', async () => {
  const { level } = await playLevel<LevelBreaks>('LevelBreaks');
  const node = level.node.addChild(new Node());
  const opacitiesFor = async (frames: number) => {
    const seen = new Set<number>();
    for (let i = 0; i < frames; i++) {
      await run(0.01, 0.01);
      seen.add(node.opacity);
    }
    // Two more frames pass unrecorded, so that the change from one phase to the next doesn't blur
    // the result.
    await run(0.02, 0.01);
    return [...seen].sort();
  };
  NeftUtils.showBlink(node, 1, 0.5);
  const phases = [];
  // With those two frames the phases last 0.5 seconds hidden, 1 second flickering, and 0.3 seconds
  // into the next hidden phase.
  for (const frames of [48, 98, 28]) phases.push(await opacitiesFor(frames));
  // Stopped while hidden, the node has to come back fully shown and stay so for the next 100
  // frames.
  NeftUtils.showBlink(node, 1, 0.5, true);
  expect([...phases, await opacitiesFor(100)]).toEqual([[0], [0, 255], [0], [255]]);
});
