import { emoji } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { assets, commodities } from '#art/things/exchange.ts';
import { bar, goldBar } from '#art/things/money.ts';
import { barley, potato } from '#art/things/plants.ts';

const all: Record<number, string> = {
  ...assets,
  5200: potato,
  5201: barley,
  5202: commodities.cotton,
  5203: emoji('rock', 48, 48, 94, {
    '#9B9B9B': '#a8623a',
    '#D3D3D3': '#c98a66',
    '#E6E6E6': '#e0b39a',
    '#636363': '#6e3a22',
  }),
  5204: bar('#e0793f', '#a8481f'),
  5205: goldBar,
  5206: commodities.gas,
  5207: emoji('oil-drum', 48, 48, 94, { '#00A6ED': '#4a5568', '#0074BA': '#2b3040', '#26EAFC': '#8b93a3' }),
};
const icons: Pictures = {};
for (const [id, body] of Object.entries(all)) icons[`jydt_${id}`] = picture(96, 96, body);
export default icons;
