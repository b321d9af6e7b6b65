import { Label, type Node, touch } from '#engine';
import { Item2DUtils, qel } from '#framework';
import { find, run, tap } from '../../../tests/player.ts';

/** From the open stall: puts a good that stands in the list's first lines on the first free grid. */
export const listAtStall = async (itemId: number): Promise<void> => {
  const free = qel.StreetStallDataMgr.getGridMap().findIndex(grid => grid.isUnlock && !grid.itemId);
  tap(`StreetStallView/sprBg${free}`);
  await run(0.8);
  const cells = find('StreetStallStoreView/content')!.children.flatMap(line => line.children);
  const isIt = (node: Node) => node.active && node.getComponent(Label)?.text === Item2DUtils.getName(itemId);
  touch.tap(cells.find(isIt)!);
  await run(0.3);
  tap('StreetStallListingView/btnListing');
  await run(0.5);
};

/** The bubbles of those who are waiting. */
export const stallBubbles = (): Node[] =>
  find('StreetStallView/roleLayer')!
    .children.flatMap(layer => layer.children.map(customer => customer.find('bubble')!))
    .filter(bubble => bubble.active);

/** From the street and back to it: sells one piece of a good to the first who asks for it. */
export const sellAtStall = async (itemId: number): Promise<void> => {
  const sold = () => qel.StreetStallMgr.getSellOutItemCountById(itemId);
  const before = sold();
  tap('btnStreetStall');
  await run(0.6);
  await listAtStall(itemId);
  for (let tries = 0; sold() === before; tries++) {
    if (tries > 60) throw new Error(`Nobody bought item ${itemId}`);
    await run(0.5);
    if (stallBubbles().length && !find('StreetStallEventView')) tap('StreetStallView/sprBg0');
  }
  await run(1);
  tap('StreetStallView/btnClose');
  await run(0.5);
};
