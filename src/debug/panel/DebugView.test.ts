/*
 * Opens the debug panel in a played hall and checks its switches by what they change: the tester
 * flag, the labels on the panel and the stored records. Entries are tapped by their visible
 * captions, so a tab has to be opened before its entries can be found. The frame counter is
 * checked by itself, without the panel.
 */
import { expect, test } from 'vitest';
import { Label, touch } from '#engine';
import { DaskUtils, qel, ViewDisplaySttgRightNow, ViewInfo } from '#framework';
import { playHall } from '../../../tests/play.ts';
import { run } from '../../../tests/player.ts';
import { caption } from '../player.ts';
import { Debug2DUtils } from './DebugUtils.ts';

/**
 * The order of the words matters, since caption finds active labels only and fails on an entry
 * whose tab is not open.
 */
const tapCaptions = async (...captions: string[]) => {
  for (const words of captions) {
    touch.tap(caption(words, 'DebugView'));
    await run(0.2);
  }
};

test('the tabs show their switches, and the strategy that is set is told at the next opening', async () => {
  const game = await playHall({ task: 13 });
  const shown = () =>
    game
      .find('DebugView/content')!
      .getComponentsInChildren(Label)
      .filter(label => label.node.activeInHierarchy).length;
  qel.PopupLemb.show(ViewInfo.DebugView);
  await game.run(0.6);
  await tapCaptions('设为测试人员', 'sdk');
  expect([DaskUtils.isTester(), shown(), game.text('TorvaShieldLog')]).toEqual([true, 0, '激进']);
  await tapCaptions('广告');
  // Five entries fill three rows of two; the sixth button has no entry and is hidden, so its label
  // is not counted.
  expect(shown()).toBe(5);
  await tapCaptions('其他', '强行设置成保守区');
  await game.tap('DebugView/btnClose');
  await game.run(0.6);
  // The strategy label is written in onShow, so the panel must be shown again to tell the new
  // value.
  qel.PopupLemb.show(ViewInfo.DebugView, null, { sttg: new ViewDisplaySttgRightNow() });
  await game.run(0.3);
  expect(game.text('TorvaShieldLog')).toBe('保守');
  await tapCaptions('数据', '清缓存');
  expect(DaskUtils.isTester()).toBe(false);
});

test.for(['清缓存', '清缓存+sdk数据'])('%s: nothing of the game is left, however long it goes on', async words => {
  const game = await playHall({ task: 62, items: { 1: 9e12 } });
  qel.PopupLemb.show(ViewInfo.DebugView);
  await game.run(0.6);
  await tapCaptions('数据', words);
  await game.tap('DebugView/btnClose');
  await game.run(5);
  // Changes made after the wipe would bring a record back if a manager still saved.
  qel.ItemGameMgr.requireAddItem(20, 3);
  qel.IQMgr.requireAddIQ(5);
  await game.run(5);
  expect([...game.storage].filter(([, text]) => text.includes('secret'))).toEqual([]);
});

test('the statistics count frames', async () => {
  const game = await playHall({ task: 13 });
  Debug2DUtils.showDebugStats();
  await game.run(2.5, 1 / 20);
  expect(game.text('stats')).toBe('20 fps');
});
