// One test for every office scene. A scene adds only its moves, in the example beside it.
import { afterEach, describe, expect, test } from 'vitest';
import { design, screen, touch } from '#engine';
import { isCrossing, qel } from '#framework';
import { slotsOf } from '#levels/base/AnswerStrip.ts';
import type { LevelJeftBase } from '#levels/base/LevelJeftBase.ts';
import { MiniGameConfig, MiniPanleConfig } from '#levels/entry/MiniGameConfig.ts';
import { LevelQEL30MoreSZhaoChaV3_Parent } from '#levels/find/scenes/LevelQEL30MoreSZhaoChaV3_Parent.ts';
import { touchSize } from '#skin';
import { exampleOf } from './examples.ts';
import { type Move, nodesOf, type OfficeExample, playMove, playMoves, seenPartOf, wayOf } from './office.ts';
import { playLevel, until } from './play.ts';
import { isShown, run, tap, text } from './player.ts';

/**
 * Only the keys of the glob are used, so no scene is imported here. A key such as
 * "../assets/LevelPirn1/Abc.scene.tsx" becomes "Abc".
 */
const built = Object.keys(import.meta.glob('../assets/LevelPirn1/*.scene.tsx')).map(
  file => file.match(/(\w+)\.scene/)![1],
);
/**
 * A name without a row counts as an office too, through the default. That is how a built scene
 * that has no row gets as far as the check below instead of dropping out unnoticed.
 */
const isOffice = (name: string) => (MiniGameConfig[name]?.TopBar ?? 'LevelTopBarText') === 'LevelTopBarText';
const offices = [...new Set([...Object.keys(MiniGameConfig), ...built])].filter(isOffice);
/**
 * The examples must be loaded before `describe.for` runs, because the names and number of the
 * tests come from them.
 */
const scenes = await Promise.all(offices.map(async name => ({ name, ...((await exampleOf(name)) as OfficeExample) })));
for (const { name, wins } of scenes)
  if (!MiniGameConfig[name] || !wins)
    throw new Error(`${name} needs a row in OfficeConfig and an example with its moves`);

const shapes = { '9:22': [9, 22], '9:16': [9, 16], '3:4': [3, 4] };
afterEach(() => screen.resize(design.width, design.height));

/**
 * Lists every shown panel, not just the first, so that `decide` also notices a second one beside
 * the result.
 */
const panels = () => Object.keys(MiniPanleConfig).filter(name => name.endsWith('Pnl') && isShown(name));
const enter = (name: string) => playLevel<LevelJeftBase>(name, { task: 40 });
const stepsDone = (level: LevelJeftBase) => level.showIdxList.filter(key => level.dynamicTipsData![key].isDone);

const expectWithinReach = (move: Move): void => {
  const nodes = nodesOf(move);
  for (const node of nodes) {
    const { width, height } = seenPartOf(node);
    // The shorter side of what can be seen counts: of 200 × 30 in sight, 30 is compared. Half a
    // unit is allowed for rounding.
    expect(Math.min(width, height), node.name).toBeGreaterThan(touchSize - 0.5);
  }
  if (!('drag' in move)) return;
  expect(isCrossing(nodes[0].worldBox, nodes[1].worldBox), `${move.drag} at rest touches its target`).toBe(false);
  // a tap is a drop too, and must come to nothing
  const { owners } = touch.tap(wayOf(move)[0]);
  // The tap has to land on the dragged node itself, or it would prove nothing. `win` notes the
  // finished steps before this check, so a step that the tap completes turns up among those of the
  // move.
  expect(owners.map(({ name }) => name)).toContain(nodes[0].name);
};

/**
 * The deciding move, in the clock's last second. From then on the clock stands, the way back waits, and no panel opens
 * but that of the result.
 */
const decide = async (move: Move, result: string) => {
  // more time also starts a clock
  for (const name of ['LevelRequirePause', 'LevelRequireAddTime'] as const) qel.EventLemb.emit(name);
  qel.EventLemb.emit('MiniGameConstEventCountDelayTime', 1);
  // The move's own wait is set to 0, so that the checks below start right after it.
  await playMove({ ...move, wait: 0 });
  const clock = text('timeLabelNode');
  for (let left = 20; !panels().length; left -= 0.2) {
    expect(left, 'there is no result').toBeGreaterThan(0);
    // The message matters: `tap` says "gets no touch" when the button is shown but something else
    // takes the touch. A hidden button gives another message and fails here.
    expect(() => tap('LevelTopBarText/btnClose')).toThrow('gets no touch');
    await run(0.2);
    expect(text('timeLabelNode')).toBe(clock);
  }
  expect(panels()).toEqual([result]);
};

/** Each move completes its own tip and no other, and only the last one ends the level. */
const win = async (name: string, moves: Move[], beforeEach?: (move: Move) => void) => {
  const { level } = await enter(name);
  for (const move of moves) {
    const before = stepsDone(level);
    expect(level.isGameFinish(), 'over before the last move').toBe(false);
    beforeEach?.(move);
    await run(0.3);
    // Moves are compared by identity, so the object of the last move must not stand earlier in the
    // list, or it would be taken for the deciding one there.
    if (move === moves.at(-1)) await decide(move, 'MiniGameWinPnl');
    else await playMove(move);
    const done = stepsDone(level).filter(key => !before.includes(key));
    expect(done, JSON.stringify(move)).toEqual(move.tip ? [`${move.tip}`] : []);
  }
  expect(stepsDone(level)).toEqual(level.showIdxList);
};

describe.for(scenes)('$name', ({ name, wins, losses, spares, isJudgedAtTimeOut }) => {
  // The first way to win also serves the tests of reach, clock and leaving, so the order of `wins`
  // matters.
  const [byTips] = Object.values(wins);

  test.for(Object.entries(wins))('is won %s', ([, moves]) => win(name, moves));

  test.for(Object.entries(shapes))('has all within reach at %s', async ([, [width, height]]) => {
    screen.resize(width * 100, height * 100);
    await win(name, byTips, expectWithinReach);
  });

  test('has a slot for each answer', async () => {
    const { level } = await enter(name);
    if (!(level instanceof LevelQEL30MoreSZhaoChaV3_Parent)) return;
    // Keys are counted over all the objects together: one with two keys and one with a single key
    // need three slots, less the spares.
    const answers = level
      .getDaAnCfg()
      .flatMap(Object.keys)
      .filter(key => !spares?.includes(key));
    expect(level.answerLayer.children.flatMap(slotsOf)).toHaveLength(answers.length);
  });

  for (const [how, moves] of Object.entries(losses))
    test(`is lost ${how}`, async () => {
      await enter(name);
      await playMoves(moves.slice(0, -1));
      await decide(moves.at(-1)!, 'MiniGameFailPnl');
    });

  test('is lost by the clock', async () => {
    const game = await enter(name);
    await playMove(byTips[0]);
    const panel = isJudgedAtTimeOut ? 'MiniGameFailPnl' : 'MiniGameTimeOutPnl';
    // Up to 600 s pass in half-second frames. If the panel never comes, the loop just ends and the
    // steps after it fail.
    for (let left = 600; left && !isShown(panel); left--) await run(1, 0.5);
    await run(0.5);
    if (!isJudgedAtTimeOut) await game.tap('MiniGameTimeOutPnl/btnClose');
    await until(() => isShown('MiniGameFailPnl'));
  });

  test('can be left in the middle, with a finger down', async () => {
    const game = await enter(name);
    // Rounds down: of five moves two are played, and the finger goes down for the third.
    const half = byTips.length >> 1;
    await playMoves(byTips.slice(0, half));
    const finger = touch.press(wayOf(byTips[half])[0]);
    await game.tap('LevelTopBarText/btnClose');
    await until(() => isShown('OfficeView'));
    // The finger is lifted only after the level has gone, and the 5 s that follow give late
    // callbacks time to show themselves.
    finger.release();
    await run(5);
    expect([game.level.isValid, qel.LevelGameMgr.hasResult]).toEqual([false, false]);
  });
});
