export * from './kit.ts';
export { type Picture, type Pictures, picture } from './picture.ts';
