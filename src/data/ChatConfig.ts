/*
 * Lists the chats with each friend, the condition that starts them and the ids of their lines. The
 * `chat` helper fills the first five columns from plain numbers; the columns for a choice and its
 * cost are left out of these rows, which is why their fields are optional.
 */
import type { ConditionId, ItemPair } from './cells.ts';
import { rows } from './rows.ts';

export interface ChatRow {
  id: number;
  /** The friend: a row of `ChatRoleConfig`. */
  targetId: number;
  /**
   * Starts again at 1 for each friend and rises with the task that starts the chat.
   */
  sortId: number;
  triggerConditionList: ConditionId[];
  chatIdList: number[];
  /** Of a chat that ends with a choice: the player's word and the lines after it, for either way. */
  finishWord?: string;
  finishChatList?: number[];
  giveUpWord?: string;
  giveUpChatIdList?: number[];
  /** What it costs to finish it. */
  finishRemoveItem?: ItemPair;
}

/**
 * Line ids are the chat's id times 100 plus the line's place: chat 10005 with 8 lines has 1000501
 * to 1000508. Past 100 lines they would run into those of the next chat id.
 */
const chat = (
  id: number,
  friend: number,
  sort: number,
  afterTask: number,
  lines: number,
): [number, number, number, ConditionId[], number[]] => [
  id,
  friend,
  sort,
  [`完成任务${afterTask}`],
  Array.from({ length: lines }, (_, i) => id * 100 + i + 1),
];

export const ChatConfig = rows<ChatRow>()(
  [
    'id',
    'targetId',
    'sortId',
    'triggerConditionList',
    'chatIdList',
    'finishWord',
    'finishChatList',
    'giveUpWord',
    'giveUpChatIdList',
    'finishRemoveItem',
  ],
  chat(10005, 1001, 1, 17, 8),
  chat(10009, 1001, 2, 31, 6),
  chat(10015, 1001, 3, 39, 6),
  chat(10019, 1001, 4, 49, 6),
  chat(10023, 1001, 5, 51, 4),
  chat(10002, 1002, 1, 4, 6),
  chat(10004, 1002, 2, 15, 7),
  chat(10006, 1002, 3, 20, 5),
  chat(10011, 1002, 4, 25, 6),
  chat(10013, 1002, 5, 35, 6),
  chat(10017, 1002, 6, 40, 6),
  chat(10018, 1002, 7, 42, 5),
  chat(10021, 1002, 8, 47, 7),
  chat(10027, 1002, 9, 62, 7),
  chat(10028, 1002, 10, 64, 6),
  chat(10008, 1003, 1, 29, 4),
  chat(10001, 1004, 1, 2, 9),
  chat(10007, 1004, 2, 33, 6),
  chat(10003, 1005, 1, 11, 7),
  chat(10010, 1005, 2, 23, 4),
  chat(10012, 1005, 3, 27, 8),
  chat(10016, 1005, 4, 41, 4),
  chat(10020, 1005, 5, 44, 5),
  chat(10024, 1005, 6, 56, 7),
  chat(10026, 1005, 7, 60, 8),
  chat(10014, 1007, 1, 37, 7),
  chat(10022, 1007, 2, 53, 5),
  chat(10025, 1007, 3, 58, 5),
);
