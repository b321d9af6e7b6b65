/*
 * Lists the places a chat can lead to, told apart by id, since 市民广场 stands twice with different
 * jump types.
 */
import { rows } from './rows.ts';

export interface ChatPlaceRow {
  id: number;
  name: string;
  /** 1 opens the view of `jumpParam`, 3 its level. */
  jumpType: 1 | 2 | 3;
  jumpParam: string;
}

export const ChatPlaceConfig = rows<ChatPlaceRow>()(
  ['id', 'name', 'jumpType', 'jumpParam'],
  [1, '市民广场', 2, ''],
  [2, '套雪人', 1, 'ThrowCircleView'],
  [3, '荒岛', 3, 'LevelRusk30_60'],
  [4, '市民广场', 1, 'DayChallengeView'],
);
