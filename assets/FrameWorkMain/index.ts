import { Dask } from '#framework';

// each feature brings its own members of the registry
Dask.bring(Object.values(import.meta.glob('../../src/**/members.ts', { eager: true, import: 'members' })));

// what the launch scene takes from here; all else comes with the screen that needs it
export { Dask, qel, ScenePlotConst, warmHall } from '#framework';
