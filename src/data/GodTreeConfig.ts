/*
 * Describes what lies buried under the tree: from which depth, how often, how many and with which
 * events. `PlantTreeMgr` takes the first row of weight 0 for the treasure box, so a second such
 * row would not count as one.
 */
import { rows } from './rows.ts';

export interface GodTreeRow {
  id: number;
  minDepth: number;
  /**
   * Ids of `GodTreeEventConfig`; row 4 can lead to event 6 or 7.
   */
  eventList: number[];
  /** 0 marks the treasure box. */
  randomWeight: number;
  prefabName: string;
  /** -1 marks what fills the rest of the field. */
  maxNum: number;
  durability: number;
}

export const GodTreeConfig = rows<GodTreeRow>()(
  ['id', 'minDepth', 'eventList', 'randomWeight', 'prefabName', 'maxNum', 'durability'],
  [1, 100, [1], 200, 'article5', -1, 0],
  [2, 1000, [2], 100, 'article12', 3, 0],
  [3, 1000, [5], 100, 'article1', 4, 1],
  [4, 2000, [6, 7], 100, 'article2', 4, 1],
  [5, 3000, [3], 100, 'article13', 4, 0],
  [6, 3000, [9], 100, 'article9', 5, 1],
  [7, 3000, [17], 100, 'article3', 3, 1],
  [8, 4000, [10, 11], 100, 'article8', 2, 1],
  [9, 5000, [12], 100, 'article4', 2, 1],
  [10, 6000, [4], 100, 'article14', 3, 0],
  [11, 6000, [13, 14], 100, 'article6', 2, 1],
  [12, 7000, [15, 16], 100, 'article7', 2, 1],
  [13, 10000, [18, 19, 20, 21], 0, 'article10', 1, 30],
);
