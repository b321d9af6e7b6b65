import { expect, test } from 'vitest';
import { qel, type UIData, ViewInfo } from '#framework';
import { exampleOf, prefabOf } from './examples.ts';
import { isMade } from './made.ts';
import { playHall } from './play.ts';

// the panels of levels open over a level only; that no prefab is missing by mistake is held by assets.test.ts
const rows = Object.values<UIData>(ViewInfo).filter(
  row => row.bundleName === 'AllView' && isMade(prefabOf(row), 'prefab'),
);

test.for(rows)('$name opens on its layer as its example says, and closes', async row => {
  const example = await exampleOf(prefabOf(row));
  const game = await playHall(example);
  await example.before?.();
  if (!qel.PopupLemb.isViewShowing(row)) qel.PopupLemb.show(row, example.args);
  await game.run(0.4);
  expect(qel.PopupLemb.getViewNode(row)?.parent?.name).toBe(row.parentName);
  qel.PopupLemb.closeView(row);
  await game.run(0.4);
  expect(game.find(row.name)).toBeNull();
});
