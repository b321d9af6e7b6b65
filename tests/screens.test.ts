import { expect, test } from 'vitest';
import { qel, type UIData, ViewInfo } from '#framework';
import { exampleOf, prefabOf } from './examples.ts';
import { playHall } from './play.ts';

// the panels of levels open over a level only
const rows = Object.values<UIData>(ViewInfo).filter(row => row.bundleName === 'AllView');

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
