/*
 * Fills the shared search screen with the underwater place: its header, its ground and its cast.
 * The pictures come from the Cave folders, while `place` and the header's names say UnderWater.
 */
import { UnderWaterView } from '#activities/searches/SearchView.ts';
import { CompanyHeader } from './parts/companyHeader.tsx';
import { SearchScreen } from './SearchRes/parts/searchScreen.tsx';

export default (
  <SearchScreen
    place="UnderWater"
    header={<CompanyHeader viewName="UnderWaterView" locKey="SecretaryFetchForUnderWater" />}
    ground="AllView/SearchRes/Cave/ground"
    stage={{
      skeCleaner: 'AllView/SearchRes/CaveCast/cleaner',
      skeHero: 'AllView/SearchRes/CaveCast/salvager',
      ske: 'AllView/SearchRes/CaveCast/tools',
      skeFists: 'AllView/SearchRes/CaveCast/fists',
    }}
  >
    <UnderWaterView />
  </SearchScreen>
);
