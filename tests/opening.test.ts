/*
 * Plays the opening without a screen: straight through at several sizes, with restarts on the way,
 * and with mistakes in the first room and the store. The first two go through `playOpening`, which
 * makes one move at a time until the guide is done and returns the moves in order, so that a test
 * can compare the whole way as one string.
 */
import { expect, onTestFinished, test } from 'vitest';
import { Label, screen, touch } from '#engine';
import { qel, ViewInfo } from '#framework';
import { playPrologue } from '#story/plots/player.ts';
import { hearTalk } from '#story/talks/player.ts';
import { type Game, play, playHall, restart } from './play.ts';
import { find, isShown, run, tap, text } from './player.ts';
import { dragPlank, makeOpeningMove } from './road/opening.ts';
import { task } from './road/town.ts';

/** From empty storage to the stall; answers the moves, those of the hand by what it pointed at. */
const playOpening = async (afterMove: (game: Game, move: string) => Promise<Game> | Game): Promise<string[]> => {
  let game = await play();
  await playPrologue();
  const made: string[] = [];
  while (!qel.GuideCtrl.isFinisedGuide(304)) {
    // Stops a game that goes round in circles; the message lists the moves made so far.
    if (made.length > 40) throw new Error(`Nothing leads on after ${made}`);
    made.push(await makeOpeningMove());
    await run(0.1);
    // A restart yields a new game object, which has to replace the old one for the next restart.
    // The task is part of the key, so the same move in another task counts as a new one.
    game = await afterMove(game, `${task()} ${made.at(-1)}`);
  }
  return made;
};

test.for([
  [750, 1334],
  [390, 844],
  [820, 1180],
])('the hand leads a new player from the prologue to the stall at %i × %i', async ([across, down]) => {
  const { width, height } = screen;
  // Registered before the size changes, so the old size comes back even when the test fails.
  onTestFinished(() => screen.resize(width, height));
  screen.resize(across, down);
  const made = await playOpening(game => game);
  expect(made.join(' ')).toBe(
    'map talk bed window talk ☞btnGoout ☞btnStore ☞good buy ☞btnClose ☞btnBackHome stove ' +
      '☞btnPhone chat ☞btnVase take ☞btnGoout ☞btnStreetStall',
  );
  expect(task()).toBe(4);
  expect(qel.ItemGameMgr.isItemEngouht(1, 300)).toBe(true);
});

test('so it does with a new start after every step', async () => {
  // The size is read before `add` changes it. A new move gives 0 < 1 and restarts; the same move
  // again gives 1 < 1 and the game goes on.
  const restarted = new Set<string>();
  // once each: a way that was begun begins anew
  const made = await playOpening((game, move) => (restarted.size < restarted.add(move).size ? restart(game) : game));
  expect(made.join(' ')).toBe(
    'map talk bed window talk ☞btnGoout ☞btnGoout ☞btnStore ☞btnGoout ☞btnStore ☞good ☞btnGoout ☞btnStore ☞good ' +
      'buy stove ☞btnPhone chat ☞btnVase ☞btnVase take ☞btnGoout ☞btnGoout ☞btnStreetStall ☞btnGoout ☞btnStreetStall',
  );
  expect(task()).toBe(4);
});

test('what a newcomer gets wrong in the first room changes nothing', async () => {
  await playHall({ task: 1 });
  expect(text('nodeTalk')).toContain('修好它');
  expect(isShown('skeJianTou')).toBe(true);
  tap('btnTips');
  await run(0.5);
  expect(text('StoryTipView/labTips')).toContain('拖动木板');
  tap('StoryTipView/btnSure');
  await run(0.5);

  const place = find('sprWoodBed')!.position;
  // Dropped in the wrong place, the plank has to return to where it lay.
  await dragPlank('sprWoodBed', 'skeHero');
  expect(find('sprWoodBed')!.position).toEqual(place);
  // The right place but too early: the bed comes first, so the window's plank must stay. The same
  // drag works below, once the bed is mended.
  await dragPlank('sprWoodWindow', 'boxWindow');
  expect(isShown('sprWoodWindow')).toBe(true);

  await dragPlank('sprWoodBed', 'boxBadBed');
  expect(text('nodeTalk')).toContain('封住窗');
  await dragPlank('sprWoodWindow', 'boxWindow');
  expect(isShown('ptSnow')).toBe(false);
  await hearTalk();
  tap('btnChangeLight');
  await run(5);
  expect(isShown('skeFire')).toBe(false);
});

test("the money for the firewood can't go into sausages", async () => {
  await playHall({ task: 2 });
  qel.PopupLemb.show(ViewInfo.StoreView);
  await run(0.6);
  touch.tap(find('StoreView/content')!.children.find(good => good.getComponentInChildren(Label)!.text === '火腿肠')!);
  await run(0.5);
  tap('StoreBuyGoodView/btnAdd');
  tap('StoreBuyGoodView/btnBuy');
  await run(0.5);
  expect(text('labMoney')).toBe('500');
});
