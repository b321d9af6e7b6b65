export type { SkeletonData } from './data.ts';
export type { Slot } from './pose.ts';
export { type EventKind, Skeleton, type SkeletonEvent } from './skeleton.ts';
export { SlotSkeleton } from './slotSkeleton.ts';
export { TrackSkeleton } from './trackSkeleton.ts';
