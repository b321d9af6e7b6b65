/*
 * Plays the prologue in a running game by tapping its areas, and looks at what a player would see,
 * hear and leave behind. Most of the tests start from begin, which waits for the guide hand and
 * then watches finished plots and hall loads. They go through the script or skip it, and check
 * that the plot ends once, the hall loads once, and a reload with the same storage lands in the
 * right scene.
 */
import { expect, test, vi } from 'vitest';
import { scenes, sound, touch } from '#engine';
import { PlotEvent, PlotID, qel, ScenePlotConst, StdBool } from '#framework';
import { type Game, play, until } from '../../../../tests/play.ts';
import { playPrologue, prologueTaps, tapThrough } from '../player.ts';
import { epilogue, lines } from './lines.ts';

/**
 * Listener and spy are attached after the guide hand has appeared, so what the scene did before
 * that is not in their records. The spy still calls the real loadHallScene.
 */
const begin = async (storage?: Record<string, string>) => {
  const game = await play({ storage });
  await until(() => game.isShown('guideHand'));
  const finished: number[] = [];
  qel.EventLemb.eventOn(PlotEvent.StoryPlotFinished, id => void finished.push(id));
  return { ...game, finished, hallLoads: vi.spyOn(qel.SceneMgr, 'loadHallScene') };
};
const open = (game: Game) => prologueTaps.filter(game.isShown);
/**
 * Starts another game from a copy of the first one's storage, which is what survives a reload.
 */
const sceneAfterReload = async (game: Game) => {
  await (await play({ storage: Object.fromEntries(game.storage) })).run(5);
  return scenes.current;
};

test('a patient player hears every line, and meets the prologue once', async () => {
  const game = await begin();
  const reports = vi.spyOn(qel.GuideCtrl, 'requireReportGuide');
  // While a line is typed, its missing characters are left out, so the texts are equal at the last
  // character at the earliest. The bubble must still stand 1.4 seconds later, and after 3.7
  // seconds in all the next areas must be open.
  const hear = async (area: string, id: keyof typeof lines, next: string[]) => {
    await tapThrough([area], 0);
    await until(() => game.text(`${lines[id].role}Bubble`) === lines[id].text);
    await game.run(1.4);
    expect(game.isShown(`${lines[id].role}Bubble`)).toBe(true);
    await game.run(2.3);
    expect(open(game)).toEqual(next);
    expect(game.isShown('guideHand')).toBe(['rBox104', 'rBox201'].includes(next[0]));
  };
  expect(open(game)).toEqual(['rBox101']);
  expect(game.isShown('btnBack')).toBe(false);
  await hear('rBox101', 1, ['rBox102', 'rBox103']);
  // The hero goes before the girl here, since the pocket may depend on the three answers but not
  // on their order.
  await hear('rBox103', 3, ['rBox102']);
  expect(game.find('boy')!.position).toEqual({ x: 281, y: -198 });
  await hear('rBox102', 2, ['rBox104']);
  await tapThrough(['rBox104']);
  expect(game.find('iLayer102')!.children.map(card => card.find('sprIcon')!.active)).toEqual([true, true, true, true]);
  await hear('paperPnl', 4, ['rBox201']);
  expect(['lady', 'man', 'enemy'].filter(game.isShown)).toEqual(['enemy']);
  await hear('rBox201', 5, ['rBox202']);
  expect(game.finished).toEqual([]);
  await hear('rBox202', 6, []);
  expect(game.text('enemyBubble')).toBe(lines.manSay.text);
  // G1 is reported while the scene starts, before this spy exists, so it is missing here. The set
  // drops repeats, because G2 is reported at each touch on the view.
  expect(new Set(reports.mock.calls.flat())).toEqual(new Set([2, 4, 5, 31]));
  await until(() => game.text('labBlack') === epilogue);
  await until(() => game.isShown('HallTopUIView'));
  expect(game.finished).toEqual([PlotID.P1]);
  expect(await sceneAfterReload(game)).toBe('Main2Scene');
});

test.for([
  ['forwards', prologueTaps],
  ['backwards', prologueTaps.toReversed()],
] as const)('a finger that taps everything in every frame, %s, ends it once', async ([, areas]) => {
  const game = await begin();
  // At most 900 frames of 1/30 second, which is 30 seconds of play, so a prologue that hangs fails
  // the test instead of running forever.
  for (let frame = 0; frame < 900 && scenes.current === 'StoryPlot1'; frame++) {
    // The finish button joins in once the plot is recorded as finished, so that the taps also fall
    // into the ending, where a second exit could load the hall twice.
    for (const name of [...areas, ...(game.finished.length ? ['btnFinishPlot'] : [])])
      if (game.isShown(name)) touch.tap(game.find(name)!);
    await game.run(1 / 30);
  }
  await game.run(3);
  expect(game.finished).toEqual([PlotID.P1]);
  expect(game.hallLoads).toHaveBeenCalledOnce();
});

test.for([0, 1, 4, 7])('skipped after %i taps it opens the hall once, and stays away', async taps => {
  const game = await begin();
  await tapThrough(prologueTaps.slice(0, taps), 0.1);
  // one finger lands before the curtain does
  const second = touch.press(game.find('btnFinishPlot')!.worldPosition);
  await game.tap('btnFinishPlot');
  // This finger was already down when the other one took the exit, so its release reaches the
  // button late and must not load the hall again.
  second.release();
  await game.run(15);
  expect(game.isShown('HallTopUIView')).toBe(true);
  expect(game.hallLoads).toHaveBeenCalledOnce();
  expect(await sceneAfterReload(game)).toBe('Main2Scene');
});

test('the hall waits for a host that is slow', async () => {
  const game = await begin();
  await game.run(2);
  vi.spyOn(qel.GameInitEventMgr, 'isGameReady').mockReturnValue(false);
  await game.tap('btnFinishPlot');
  await game.run(5);
  expect(game.hallLoads).not.toHaveBeenCalled();
  // isGameReady is still mocked as false: the event is what lets the hall go on.
  qel.EventLemb.emit('GameInitReadyFinishLazy');
  await until(() => game.isShown('HallTopUIView'));
});

test('a reload in the middle starts it again', async () => {
  const game = await begin();
  await tapThrough(prologueTaps.slice(0, 5));
  // Found answers live in memory alone, so the five taps are lost and the first area is open
  // again.
  const again = await begin(Object.fromEntries(game.storage));
  expect(open(again)).toEqual(['rBox101']);
  await playPrologue();
});

test('the tips name all six steps', async () => {
  const game = await begin();
  await game.run(0.5);
  await game.tap('btnTips');
  // There are seven lines but six steps, as manSay has no tip.
  expect(game.text('StoryTipPnl/labTips').match(/^\d\./gm)).toEqual(['1.', '2.', '3.', '4.', '5.', '6.']);
  await game.tap('StoryTipPnl/btnSure');
  expect(game.isShown('StoryTipPnl')).toBe(false);
});

test.for(['true', 'false'])('it sounds as the music switch says (%s), and not into the hall', async isOn => {
  const played = vi.spyOn(sound, 'playEffect');
  const game = await begin({ IS_OPEN_MUSIC: isOn });
  await tapThrough(['rBox101'], 2);
  // Collects the indices of the calls and not their paths, because the same index finds the
  // sound's id in the results below.
  const own = played.mock.calls.flatMap(([{ assetPath }], i) => (/story/i.test(assetPath) ? i : []));
  expect(own.length > 0).toBe(isOn === 'true');
  await game.tap('btnFinishPlot');
  await until(() => game.isShown('HallTopUIView'));
  expect(own.filter(i => sound.isPlaying(played.mock.results[i].value))).toEqual([]);
});

test('a remote switch gives it a way to the office, which ends nothing', async () => {
  const game = await play();
  await until(() => qel.RemoteMgr);
  // Set before the scene is loaded once more, so that the new scene starts with the switch on.
  vi.spyOn(qel.RemoteMgr, 'getValueBy3Key').mockReturnValue(StdBool.True);
  qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot1);
  await game.run(3);
  await game.tap('btnBack');
  await until(() => game.isShown('OfficeView'));
  expect(qel.StoryPlotDataMgr.isFinishPlot(PlotID.P1)).toBe(false);
});

test('how long a newcomer stays is reported from the hall too', async () => {
  const game = await begin();
  const dots = vi.spyOn(qel.RecorderLemb, 'dotGuide');
  await game.tap('btnFinishPlot');
  // One second more than the longest stay. The eight stays give eight dots in a row, 91 to 91 + 7
  // = 98, though the prologue was skipped at the start.
  await game.run(61, 0.1);
  expect(dots.mock.calls.map(([, dot]) => Number(dot)).filter(dot => dot > 90)).toEqual([
    91, 92, 93, 94, 95, 96, 97, 98,
  ]);
});
