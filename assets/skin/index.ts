export * from './buttons.tsx';
export * from './field.tsx';
export * from './life.tsx';
export * from './light.tsx';
export * from './panel.tsx';
export { colors, gap, type Look, looks, touchSize } from './style.ts';
export * from './text.tsx';
export * from './things.tsx';
