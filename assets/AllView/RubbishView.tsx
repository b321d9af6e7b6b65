/*
 * Fills the shared search screen with the yard's ground, its two figures and thin snow; the note
 * is just an empty node, guideArrowNode.
 */
import { RubbishView } from '#activities/searches/SearchView.ts';
import { Snow } from '#skin';
import { SearchScreen } from './SearchRes/parts/searchScreen.tsx';

export default (
  <SearchScreen
    place="Rubbish"
    title="垃圾站"
    ground="AllView/SearchRes/Yard/ground"
    stage={{ skeHero: 'AllView/SearchRes/YardCast/rummager', skeFan: 'AllView/SearchRes/YardCast/skip' }}
    note={<node name="guideArrowNode" y={-290} />}
  >
    <RubbishView />
    <Snow y={920} rate={5} />
  </SearchScreen>
);
