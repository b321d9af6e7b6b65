export const GUIDE_FIRST_CHAT_ID = 14001;
export const GUIDE_CHAT_ID_2 = 14002;
/** These count as triggered from the first start. */
export const CHAT_DEFAULT_HAD_TRIGGLE_CHAT_ID_LIST = [GUIDE_FIRST_CHAT_ID, GUIDE_CHAT_ID_2];

/** The pause before a line, in seconds. */
export const CHAT_DELAY_TIME = 0.5;
/** So long after a chat's end the player's transfer is still on its way. */
export const CHAT_OVER_FINISH_TIME = 5;
/** So long after a chat's end its lines still come with pauses. */
export const CHAT_OVER_TIME_FOR_COMMAND = 0.3;

/** The player among the chat's roles. */
export const MainRoleHeadId = 8600;

export type ChatStageType = 'Base' | 'Finish' | 'GiveUp';

export type ChatCommandType =
  /** A line of the player's that has no row: a chat's finish word or give-up word. */
  | 'StringContent'
  | 'VOContent'
  | 'PlayerChatUploadItem'
  /** The gift that comes with a friend's line. */
  | 'OtherChatUploadItem'
  /** Waits until the player sends his line. */
  | 'PlayerWordReply'
  | 'ReplayForSelect'
  | 'ReplayForDefriend'
  /** The finish button. */
  | 'PlayerFinishWordLastReplay'
  | 'CommandListEnd'
  | 'End'
  | 'DialogEnd';

/** One step of a dialog. */
export interface ChatCommand {
  type: ChatCommandType;
  contentId?: number;
  contentStr?: string;
  chatId?: number;
  /** Seconds after the step before it. */
  delay: number;
}
