import { Dask } from '#framework';
import { managers } from '../../src/managers.ts';

Dask.members = managers;

export * from '#framework';
