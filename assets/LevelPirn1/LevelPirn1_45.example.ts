import { type Move, officeExample } from '../../tests/office.ts';

const pay = (onto: string): Move => ({ drag: 'money', onto });
/** The tray lies outside the map, so it is this touch that starts the clock. */
const shutWindow: Move = { tap: 'common_article_15' };

/** Tips 1 to 9. */
// biome-ignore format: many on a line
const open = [
  'common_article_1Click', 'nvClick', 'common_article_3', 'common_article_5', 'common_article_7', 'common_article_8',
  'bareWall', 'common_article_12', 'common_article_15',
].map(pay);
const boots = [{ tap: 'click' }, pay('click2')];

export default officeExample(
  {
    'by its tips': [shutWindow, ...open, ...boots],
    'from the boots up': [open[1], ...boots, ...open.toSpliced(1, 1).toReversed()],
    'after paying twice for table and window': [...open, open[5], open[8], ...boots],
  },
  { 'by handing it in with the old boots on': [...open, { tap: 'btnCommit' }] },
);
