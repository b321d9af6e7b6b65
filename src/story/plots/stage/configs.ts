// What a plot's level tells the stage about itself.
import type { Node, Point, Step } from '#engine';

export type Done = () => void;

export type TipsCfg = Record<string, { tips: string }>;

/** Of each scene its answers, by their keys. */
export type AnswerCfg = (Record<string, Answer> | undefined)[];
export interface Answer {
  soundID?: string;
  tipsKey?: string;
}

export interface SayEntry {
  id: string | null;
  /** Of the voice's clip. Without one the line lasts until it is cut. */
  name: string | null;
  bubbleText?: string;
  /** False: neither heard nor seen, and over at once. */
  needShowBubble: boolean;
  /** Seconds from the voice to the bubble. */
  delay: number;
  soundTime: number;
  /** False: no touch counts while it plays. */
  isBreak: boolean;
  bubble: Node | null;
}
export interface SayCfg {
  bgSoundName?: string | null;
  defaultBubbleNode: Node | null;
  sayCfg: (Partial<SayEntry> & { bubbleNode?: Node })[];
}

export interface GuideStep {
  /** `action` is repeated while the step shows. */
  animArr?: { item: Node; action: Step; pos?: Point; opacity?: number; angle?: number; scale?: number }[];
  /** Taps that finish it. */
  times?: number;
  preGuideArr?: string[];
  canShowFun?: () => boolean;
  beforeCb?: Done;
  clickCb?: Done;
}
export type GuideCfg = Record<string, GuideStep>;

/** What a card with `labName` and `sprIcon` shows. */
export interface CardFace {
  itemName?: string;
  itemIcon: string;
  bundleName: string;
}
export interface TouchItem extends CardFace {
  iconItem?: Node | null;
  touchBoxItem: Node;
  successCb: Done;
}
export interface DragItem extends CardFace {
  /** For `dragItemTouchCb` to say. */
  sayId?: string;
  targetBoxItem?: Node;
  showNodeArr?: Node[];
  hideNodeArr?: Node[];
}
