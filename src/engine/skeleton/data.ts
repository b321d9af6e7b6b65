/**
 * One format for every jointed figure. Places are in design units, y up, degrees counter-clockwise,
 * each bone relative to its parent. Plain data: it can be stored as JSON.
 */
export interface SkeletonData {
  /** The box of the node that shows the figure, around the root bone: [left, bottom, width, height]. */
  box: [number, number, number, number];
  bones: BoneData[];
  /** In drawing order, the hindmost first. */
  slots: SlotData[];
  /** Attachment name → picture and its place on the bone of the slot that shows it. */
  attachments: Record<string, AttachmentData>;
  /** Skin → slot → the displays that the slot has in this skin instead of its own. */
  skins?: Record<string, Record<string, (string | null)[]>>;
  animations: Record<string, AnimationData>;
}

export interface BoneData {
  name: string;
  parent?: string;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface SlotData {
  name: string;
  bone: string;
  /** Attachment names in display order; null shows nothing. */
  displays: (string | null)[];
  /** Which of them shows at first; −1 shows nothing. Default 0. */
  display?: number;
  opacity?: number;
}

export interface AttachmentData {
  /** Name of the picture beside the skeleton, in the same recipe. */
  picture: string;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
}

/** A key: [time in seconds, value], with the way to the next key: smooth (default), linear or a jump. */
export type Key = [time: number, value: number, ease?: 'smooth' | 'linear' | 'step'];

export type BoneTrack = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY';

export interface AnimationData {
  duration: number;
  /** Changes against the bone's rest: added for places and angles, multiplied for scales. */
  bones?: Record<string, Partial<Record<BoneTrack, Key[]>>>;
  /** A slot's display index by time (always a jump), and its opacity 0 to 255. */
  slots?: Record<string, { display?: [time: number, index: number][]; opacity?: Key[] }>;
  events?: { time: number; name: string }[];
}
