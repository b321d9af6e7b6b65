export * from './economy/index.ts';
export * from './places/index.ts';
export * from './screens/index.ts';
