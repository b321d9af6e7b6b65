import { GuideConst } from '#framework';

/** A place's table, manager, screen and videos are named after it. */
export type Place = 'Rubbish' | 'Hunting' | 'UnderWater' | 'Fish';

/** A way to search: its button, and what the place's figures play meanwhile. */
interface Way {
  button: string;
  text: string;
  act: string;
}
interface Search {
  one: Way;
  five: Way;
  /** The figure whose act the draw waits for. */
  figure: string;
  /** What all figures play between searches. */
  rest: string;
  /** The figure is seen only while it acts. */
  hides?: boolean;
  /** How often the act plays in a row. */
  plays?: number;
  guideStep?: number;
}

export const places: Record<Place, Search> = {
  Rubbish: {
    one: { button: 'btnFan', text: '翻一翻', act: 'fan' },
    five: { button: 'btnAdFan', text: '翻个够', act: 'fan' },
    figure: 'skeFan',
    rest: 'jingzhi',
    plays: 5,
    guideStep: GuideConst.ID.G403,
  },
  Hunting: {
    one: { button: 'btnShouLie', text: '狩猎', act: 'fashe' },
    five: { button: 'btnAdShouLie', text: '五连发', act: 'wulian' },
    figure: 'skeWang',
    rest: 'idle',
    hides: true,
  },
  UnderWater: {
    one: { button: 'btnOpen', text: '打捞', act: 'gunzi' },
    five: { button: 'btnAdOpen', text: '五连掏', act: 'xichengqi' },
    figure: 'ske',
    rest: 'jingzhi',
  },
  Fish: {
    one: { button: 'btnOpen', text: '钓鱼', act: 'play' },
    five: { button: 'btnAdOpen', text: '五连杆', act: 'play2' },
    figure: 'skeBg',
    rest: 'idle',
  },
};
