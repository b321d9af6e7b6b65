export interface LevelTexts {
  win: string;
  over: string;
  /** The short tip and the long one; "-" is none. */
  tips: string[];
  share: string;
  /** A picture tip for each sub-level. */
  url?: string[];
  /** 0: its opened tips may be forgotten. */
  saveTips?: number;
}

export const noTip = '-';

/** By the level's name; the bundle "LevelsDataExt" fills it, and a level adds its own tips. */
export const TextData: Record<string, LevelTexts | undefined> = {};
