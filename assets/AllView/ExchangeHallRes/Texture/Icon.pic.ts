/*
 * Turns a table of drawings by id into 96 by 96 icons named `jydt_` and the id.
 */
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { assets, cotton, gas } from '#art/things/exchange.ts';
import { bar, goldBar, lump } from '#art/things/money.ts';
import { barley, potato } from '#art/things/plants.ts';

/**
 * Entries written here come after the spread, so they win over `assets` on the same id.
 */
const all: Record<number, string> = {
  ...assets,
  5200: potato,
  5201: barley,
  5202: cotton,
  5203: lump('#8f86a3', '#c9703a'),
  5204: bar('#e0793f'),
  5205: goldBar,
  5206: gas,
  5207: emoji('oil-drum', 48, 48, 92, { '#00A6ED': '#4a5568', '#0074BA': '#2b3040', '#26EAFC': '#8b93a3' }),
};
const icons: Pictures = {};
for (const [id, body] of Object.entries(all)) icons[`jydt_${id}`] = picture(96, 96, body);
export default icons;
