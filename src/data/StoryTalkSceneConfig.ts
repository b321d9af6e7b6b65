/*
 * Says where each story of `StoryTalkConfig` may be told.
 */
import { rows } from './rows.ts';

export interface StoryTalkSceneRow {
  id: number;
  /** 0 anywhere, 1 at home, 2 outside. */
  place: 0 | 1 | 2;
}

/**
 * Only 12 to 19 may come anywhere; 3 and 4, the merchant's, need the outside.
 */
export const StoryTalkSceneConfig = rows<StoryTalkSceneRow>()(
  ['id', 'place'],
  [1, 1],
  [2, 1],
  [3, 2],
  [4, 2],
  [5, 1],
  [6, 1],
  [7, 1],
  [8, 1],
  [9, 1],
  [10, 1],
  [11, 1],
  [12, 0],
  [13, 0],
  [14, 0],
  [15, 0],
  [16, 0],
  [17, 0],
  [18, 0],
  [19, 0],
  [20, 1],
);
