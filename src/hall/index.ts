export * from './economy/index.ts';
export * from './gates/index.ts';
export * from './places/index.ts';
export * from './roles/index.ts';
export * from './screens/index.ts';
