import { Dask } from '#framework';
import { managers } from '../../src/managers.ts';

Dask.members = managers;
// what browsers and packages warn of is for developers; the game's own warnings go through its logger
if (import.meta.env.PROD) console.warn = () => {};

export * from '#framework';
