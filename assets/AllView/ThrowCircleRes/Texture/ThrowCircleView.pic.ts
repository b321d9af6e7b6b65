/*
 * Draws the prizes, some from emoji and some from shared drawings, each in a square of 96.
 */
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { cupNoodles, wealthGod } from '#art/things/goods.ts';
import { goldBar, ingot } from '#art/things/money.ts';

/**
 * Centred in that square. `colours` maps a colour of the emoji to the one that replaces it.
 */
const plain = (name: string, colours?: Record<string, string>) => emoji(name, 48, 48, 92, colours);

/** The booth's own prizes, in the order of their icons' numbers. */
const prizes = [
  plain('pig', { '#FBB8AB': '#fcd53f', '#FF8687': '#f9a83c', '#FF5E59': '#d3883e' }),
  plain('amphora', { '#B97028': '#eef4ff', '#8C5543': '#4f7fd0', '#7D4533': '#3a63b8', '#6D4534': '#2f4f9a' }),
  ingot,
  wealthGod,
  plain('cup-with-straw'),
  plain('motorcycle'),
  goldBar,
  cupNoodles,
  plain('key'),
  plain('watermelon'),
  plain('beer-mug'),
];

/**
 * Numbers start at 1, so the pig is `circles_article_1` and the beer mug `circles_article_11`.
 */
export default Object.fromEntries(
  prizes.map((body, i) => [`circles_article_${i + 1}`, picture(96, 96, body)]),
) satisfies Pictures;
