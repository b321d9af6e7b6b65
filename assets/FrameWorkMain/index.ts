import { Dask } from '#framework';
import { setEdition } from '#host';
import { install } from '../../src/host/editions/none.ts';

// before any manager asks where it runs
setEdition(install(import.meta.env.MODE));

// each feature brings its own members of the registry
Dask.bring(Object.values(import.meta.glob('../../src/**/members.ts', { eager: true })));

// what the launch scene takes from here; all else comes with the screen that needs it
export { homeAt } from '#activities/home/HomeMgr.ts';
export { Dask, PlotID, qel, ScenePlotConst, warmHall, warmStart } from '#framework';
export { missingOnPage } from '#host';
