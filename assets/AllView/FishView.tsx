/*
 * Fills the shared SearchScreen with what is special to fishing: a header, a ground and three
 * stage skeletons. The children are the FishView component, a shoal placed by the shared corner
 * props, and snow.
 */
import { FishView } from '#activities/searches/SearchView.ts';
import { Figure, Snow } from '#skin';
import { CompanyHeader } from './parts/companyHeader.tsx';
import { corner, SearchScreen } from './SearchRes/parts/searchScreen.tsx';

export default (
  <SearchScreen
    place="Fish"
    header={<CompanyHeader viewName="FishView" locKey="SecretaryFetchForFish" />}
    ground="AllView/SearchRes/Pond/ground"
    stage={{
      skeHero: 'AllView/SearchRes/PondCast/angler',
      skeBg: 'AllView/SearchRes/PondCast/rod',
      skeFists: 'AllView/SearchRes/PondCast/fists',
    }}
  >
    <FishView />
    <Figure {...corner} skeleton="AllView/SearchRes/PondCast/shoal" />
    <Snow y={920} rate={2} />
  </SearchScreen>
);
