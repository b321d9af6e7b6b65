// The kit for rooms; ../sheet.room.ts shows how a scene is put together from it.
export * from './beds.ts';
export * from './clutter.ts';
export * from './furniture.ts';
export * from './light.ts';
export * from './openings.ts';
export * from './placing.ts';
export * from './shell.ts';
export * from './sizes.ts';
export * from './stove.ts';
export * from './wear.ts';
