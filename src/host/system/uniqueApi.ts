export type Reply<Result> = (error: Error | null, result: Result | null) => void;

/** A host's own places for the game: the desktop, the favourites, the sidebar. */
export interface UniqueApi {
  checkShortcut(reply?: Reply<{ exist: boolean }>): void;
  addShortcut(reply?: Reply<object>): void;
  /** To the host's list of the player's common games. */
  addButtonToSideBar?(reply?: Reply<object>): void;
  showFavoriteGuide?(): void;
}

/** The host's answer was that it has no such feature. */
export const isUnsupported = ({ cause }: Error): boolean => (cause as { code?: number } | undefined)?.code === -10005;

const refuse = (reply?: Reply<never>): void => reply?.(new Error('不支持添加桌面'), null);

/** For a preview, which has no desktop. */
export const UniqueAPIPreviewUtils: UniqueApi = { checkShortcut: refuse, addShortcut: refuse };
