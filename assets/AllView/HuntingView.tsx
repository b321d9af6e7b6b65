/*
 * Fills the common search screen for the hunt: title, ground and four skeletons go in as props,
 * and the component and the snow as children.
 */
import { HuntingView } from '#activities/searches/SearchView.ts';
import { Snow } from '#skin';
import { SearchScreen } from './SearchRes/parts/searchScreen.tsx';

export default (
  <SearchScreen
    place="Hunting"
    title="后山"
    ground="AllView/SearchRes/Hill/ground"
    stage={{
      skePrey: 'AllView/SearchRes/HillCast/prey',
      skeWang: 'AllView/SearchRes/HillCast/nets',
      skeGun: 'AllView/SearchRes/HillCast/gun',
      skeHero: 'AllView/SearchRes/HillCast/hunter',
    }}
  >
    <HuntingView />
    <Snow y={920} rate={4} />
  </SearchScreen>
);
