/*
 * Walks a new player through the first tasks without a browser page: mend the bed, then the
 * window, buy firewood and light the stove. Wrong moves are tried along the way and must change
 * nothing. Twice the game is started again from the storage of the one before, to see that
 * progress was kept. After a gesture, run() lets the game's time pass before anything is checked.
 */
import { expect, test } from 'vitest';
import { Label, type Node, touch } from '#engine';
import { type Game, play } from './play.ts';

/** Waits until each line stands there in full, and goes on. */
const readTalk = async (game: Game, ...parts: string[]) => {
  for (const part of parts) {
    await game.run(4);
    expect(game.text('StoryTalkRes/labWord')).toContain(part);
    await game.tap('StoryTalkRes/btnFast');
  }
  await game.run(0.5);
  // The talk must end with the last given part; one more line would keep it on the screen.
  expect(game.isShown('StoryTalkRes')).toBe(false);
};

const drag = async (game: Game, plank: string, to: Node) => {
  touch.drag(game.find(plank)!, to, 0.5);
  await game.run(2.5);
};

test('a new player mends the room, buys firewood and lights the stove', async () => {
  let game = await play();
  await game.run(6);
  await game.tap('StoryLineView/btnSure');
  await readTalk(game, '床也塌了', '先修床');

  expect(game.text('nodeTalk')).toContain('修好它');
  expect(game.isShown('skeJianTou')).toBe(true);
  await game.tap('btnTips');
  await game.run(0.5);
  expect(game.text('StoryTipView/labTips')).toContain('拖动木板');
  await game.tap('StoryTipView/btnSure');
  await game.run(0.5);

  const place = game.find('sprWoodBed')!.position;
  // Dropped on the hero instead of its box, the plank must go back to where it lay.
  await drag(game, 'sprWoodBed', game.find('skeHero')!);
  expect(game.find('sprWoodBed')!.position).toEqual(place);
  // The right box but too early: while the bed is broken, the plank for the window stays unused.
  // The same drag works once the bed is mended.
  await drag(game, 'sprWoodWindow', game.find('boxWindow')!);
  expect(game.isShown('sprWoodWindow')).toBe(true);

  await drag(game, 'sprWoodBed', game.find('boxBadBed')!);
  expect(game.isShown('sprGoodBed')).toBe(true);
  // `game` now means the new run, so whatever was found in the old one must be looked up again.
  game = await play({ storage: Object.fromEntries(game.storage) });
  await game.run(6);
  expect(game.isShown('sprGoodBed')).toBe(true);
  expect(game.text('nodeTalk')).toContain('封住窗');
  await drag(game, 'sprWoodWindow', game.find('boxWindow')!);
  expect(game.isShown('ptSnow')).toBe(false);
  await readTalk(game, '炉子还空着', '买柴火');

  // without firewood nothing burns
  await game.tap('btnChangeLight');
  await game.run(5);
  expect(game.isShown('skeFire')).toBe(false);

  await game.tap('btnGoout');
  await game.run(0.5);
  await game.tap('btnStore');
  await game.run(0.5);
  const pick = async (name: string) => {
    // Goods are found by their label, so their order in the store doesn't matter.
    const isIt = (good: Node) => good.find('labName')!.getComponent(Label)!.text === name;
    touch.tap(game.find('StoreView/content')!.children.find(isIt)!);
    await game.run(0.5);
  };
  // the money for the firewood can't go into sausages
  await pick('火腿肠');
  await game.tap('StoreBuyGoodView/btnAdd');
  await game.tap('StoreBuyGoodView/btnBuy');
  await game.run(0.5);
  // Still 500: the purchase was refused.
  expect(game.text('labMoney')).toBe('500');
  await game.tap('StoreBuyGoodView/btnClose');
  await game.run(0.5);
  await pick('柴火');
  await game.tap('StoreBuyGoodView/btnBuy');
  await game.run(0.5);
  await game.tap('StoreView/btnClose');
  await game.run(0.5);
  await game.tap('btnBackHome');
  await game.run(0.5);

  expect(game.text('nodeTalk')).toContain('炉子生起来');
  await game.tap('btnChangeLight');
  await game.run(5);
  expect(game.isShown('skeFire')).toBe(true);
  expect(game.isShown('btnChangeLight')).toBe(false);
  // 200 of the 500 went on the firewood, and the refused sausages cost nothing.
  expect(game.text('labMoney')).toBe('300');
  expect(game.qel.MainTaskMgr.getCurrMainTaskId()).toBe(3);

  // The fire and the third task must also outlast a restart.
  game = await play({ storage: Object.fromEntries(game.storage) });
  await game.run(6);
  expect(game.isShown('skeFire')).toBe(true);
  expect(game.qel.MainTaskMgr.getCurrMainTaskId()).toBe(3);
});
