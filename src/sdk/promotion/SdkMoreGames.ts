/*
 * Keeps the service's lists as launch options and hands them to the host's own pieces.
 * `filtrateRecommondData` has to run first: a `loc` is the code of a list, and until that list is
 * there a button isn't made and the dialog is refused. The other methods look up their games
 * through `#gamesAt`.
 */
import { guarded } from '#engine';
import { systemInfoOf } from '../ask.ts';
import type { Launch } from '../client/host.ts';
import type { GameList } from '../client/replies.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { pick } from '../client/values.ts';

/**
 * Also given by the dialogs of `SdkRecommend`, which share the `canJump` check.
 */
export const noJumps = { c: 3, m: '当前平台不支持游戏跳转' };

// biome-ignore format: many on a line
const buttonStyle: string[] = [
  'left', 'top', 'width', 'height', 'backgroundColor', 'borderColor', 'borderWidth', 'borderRadius', 'textAlign',
  'fontSize', 'lineHeight', 'textColor',
];

/** At a location; `complete` hears of what became of it. */
type Piece = { loc: string; complete?: (result?: unknown) => void };
type Look = { type?: string; image?: string; text?: string; style?: Record<string, string | number> };

/** Fills the host's own button, banner and dialog of more games from the service's lists. */
export class SdkMoreGames extends SdkPart {
  /** By list, as JSON texts: none stands twice, and the host gets copies. */
  #games: Record<string, Set<string>> = {};
  /**
   * Locations that have had their button; asking again there makes none and leaves `complete`
   * uncalled.
   */
  #hasButton = new Set<string>();

  get canJump(): boolean {
    return systemInfoOf(this.core.host).platform !== 'ios';
  }

  /**
   * Lists add up over calls. Equal games give equal texts, since the fields stand in a fixed
   * order, so fetching the same ten twice still leaves ten.
   */
  filtrateRecommondData(lists: Record<string, GameList>): void {
    for (const [code, { items }] of Object.entries(lists))
      for (const { appid, path, extra_data } of items)
        (this.#games[code] ??= new Set()).add(
          JSON.stringify({ appId: appid, query: path, extraData: { data: extra_data } }),
        );
    this.setMoreGamesInfo();
  }
  /**
   * Gives `undefined` for an unknown location, which the callers take as having nothing to show.
   */
  #gamesAt(loc: string): { appLaunchOptions: Launch[] } | undefined {
    return this.#games[loc] && { appLaunchOptions: [...this.#games[loc]].map(game => JSON.parse(game)) };
  }

  createMoreGameButton = ({ loc, data, complete }: Piece & { data: Look }): void => {
    const games = this.#gamesAt(loc);
    if (!games || this.#hasButton.has(loc)) return;
    this.#hasButton.add(loc);
    // Only the named fields that are set go on to the host; other style names are dropped.
    const look = { ...pick(data, 'type', 'image', 'text'), style: pick(data.style ?? {}, ...buttonStyle) };
    const button = this.core.host.createMoreGamesButton({ ...look, ...games, onNavigateToMiniGame() {} });
    complete?.(button);
  };
  showMoreGamesModal = async ({ loc }: Piece): Promise<unknown> => {
    const games = this.#gamesAt(loc);
    // The list is checked before the platform, and its absence rejects without a reason.
    if (!games) return Promise.reject();
    if (!this.canJump) throw noJumps;
    return this.ask('showMoreGamesModal', games);
  };
  createMoreGamesBanner = ({ loc, style, complete }: Piece & { style?: object }): void => {
    const { host } = this.core;
    if (!host.createMoreGamesBanner) return;
    const games = this.#gamesAt(loc);
    // Without games no banner is made, yet `complete` is still called, with `undefined`.
    const banner = games && host.createMoreGamesBanner({ style, ...games });
    complete?.(banner);
  };
  /** Without options it takes the first list. */
  setMoreGamesInfo = ({ loc, complete }: Piece = { loc: Object.keys(this.#games)[0] }): void => {
    const { host } = this.core;
    if (!host.setMoreGamesInfo) return;
    const games = this.#gamesAt(loc);
    if (games) guarded('setMoreGamesInfo', () => host.setMoreGamesInfo!(games));
    complete?.(games && { status: 1, msg: '更新完成' });
  };
}
