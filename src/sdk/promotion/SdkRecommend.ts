/*
 * Fetches the promoted lists, gives them out in pages, reports what was shown and clicked, and
 * opens the host's dialog of other games. `#lists` is what they share: a list is shuffled and cut
 * on its way in, so that pages, clicks and dialogs go by the same items. A click is looked up only
 * among lists already there, while pages and dialogs fetch a missing one. The host reports jumps
 * through one listener, which serves the latest dialog shown.
 */
import { guarded } from '#engine';
import type { Launch } from '../client/host.ts';
import type { Game, GameList } from '../client/replies.ts';
import { SdkConst, tooEarly } from '../client/SdkConst.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { pick, unanswered } from '../client/values.ts';
import { noJumps } from './SdkMoreGames.ts';

type PageRequest = { code: string; page?: number; page_size?: number };
type Page = { has_next: boolean; has_prev: boolean; items: Game[] };
/** The `id` is that of the list's item. */
type Choice = { code: string; id: number | string; attach?: object };

/** What a dialog of other games tells: that it is shown, and whether the player went to one. */
interface Jump {
  showSuccess?: (code: 0) => void;
  navigateSuccess?: (result: unknown) => void;
  fail?: (error: unknown) => void;
}

const CLICK_RESULT_LAUNCHED = 2;

/** The order is drawn once, and holds for the run. */
const prepared = (list: GameList): GameList => {
  // Works on a copy, so the list that came in keeps its order.
  const items = [...list.items];
  // Swaps each place, from the last down, with a drawn one at or before it. If every draw is 0,
  // ten items end as 2, 3, up to 10, then 1. An unshuffled list starts at 0 and skips the loop.
  for (let left = list.shuffled ? items.length : 0; left > 1; left--) {
    const drawn = Math.floor(Math.random() * left);
    [items[left - 1], items[drawn]] = [items[drawn], items[left - 1]];
  }
  // The cut follows the shuffle, so any item can be among those kept. A `show_num` of 0 keeps them
  // all.
  return { ...list, items: list.show_num > 0 ? items.slice(0, list.show_num) : items };
};

/**
 * The query is what stands between the first and the second question mark: `p?a=1?b` gives `a=1`.
 * A path without one is passed whole, and a missing path stays missing.
 */
const launchOptionOf = ({ appid, path, extra_data }: Game): Launch => ({
  appId: appid,
  query: `${path}`.split('?')[1] ?? path,
  extraData: extra_data,
});

/** The lists of other games that the publisher promotes, each under a code. */
export class SdkRecommend extends SdkPart {
  #lists = new Map<string, GameList>();
  /** The latest dialog's, until it has heard of one jump. */
  #jump?: Jump;
  #isListening = false;

  /** Fetches all lists anew, and gives a summary of each. */
  getRecommendList = async (): Promise<Record<string, object>> => {
    const lists = await this.core.api.getAllRecommendList({});
    // The host's own pieces get the lists as they came, neither shuffled nor cut.
    this.core.moreGames.filtrateRecommondData(lists);
    this.#lists = new Map(Object.entries(lists).map(([code, list]) => [code, prepared(list)]));
    const summary = (list: GameList) => ({
      ...pick(list, 'chn', 'code', 'extra', 'id', 'name', 'ui_type'),
      itemsLength: list.show_num > 0 ? list.show_num : list.items.length,
    });
    return Object.fromEntries([...this.#lists].map(([code, list]) => [code, summary(list)]));
  };

  /** One page of a list, which counts as shown. */
  getRecommendListData = async ({ code, page: asked, page_size }: PageRequest): Promise<Record<string, Page>> => {
    const all = await this.#itemsOf(code);
    if (!all) return {};
    const page = asked || 1;
    // Without a size the list is divided by the page number: page 3 of ten items has 3, which are
    // items 7 to 9.
    const size = page_size || Math.floor(all.length / page);
    // A page has to be full: with three items, page 2 of size 2 would need four and is refused.
    if (page * size > all.length) throw { c: 1, m: `选择推荐应用最大位数为: ${page * size} 超出总数: ${all.length}` };
    const items = all.slice((page - 1) * size, page * size);
    const shown = { list_code: code, raids: items.map(item => item.raid), list_item_ids: items.map(item => item.id) };
    // Reported in the background, so the page neither waits for the report nor fails with it.
    this.core.util.inBackground('reportAppDisplay', this.core.api.reportAppDisplay(shown));
    return { [code]: { has_next: page < Math.ceil(all.length / size), has_prev: page > 1, items } };
  };

  reportAppClick = async ({ code, id, attach = {} }: Choice): Promise<void> => {
    const { api, util } = this.core;
    // Compared as text, so `'2'` and 2 find the same item. Nothing is fetched here, so the list
    // must have been asked for before.
    const item = this.#lists.get(code)?.items.find(item => `${item.id}` === `${id}`);
    if (!item) {
      util.consoleData(`不存在id为${id}的推荐应用`);
      return unanswered();
    }
    const click = { ...pick(item, 'raid', 'require_stay_time', 'platform'), list_item_id: item.id, launch_type: 'nav' };
    // The ticket comes first because the report of the click carries its `tid`. Without a ticket
    // the caller hears nothing and no click is reported.
    const { tid } = await api
      .recommendTicket({
        ...click,
        ...pick(item, 'appid', 'path', 'extra_data', 'env_version'),
        target_chn: item.ext_id,
        attach,
        list_code: code,
        action_type: item.action_type || '',
        jumper_appid: item.jumper_appid || '',
        jumper_chn: item.jumper_chn || '',
        jumper_env_version: item.jumper_env_version || '',
        jumper_extra_data: item.jumper_extra_data || {},
      })
      .catch(unanswered);
    // A failed report does reach the caller, but without its reason.
    await api
      .reportAppClick({ ...click, list_code: code, result: CLICK_RESULT_LAUNCHED, tid })
      .catch(() => Promise.reject());
  };

  /** Without a list the host offers its own games. */
  showMoreGamesModalWithQuery({ code, ...jump }: Jump & { code?: string }): void {
    // No code opens the dialog with an empty list, and a code before the service is ready fails at
    // once. Otherwise a failed fetch goes to `fail`, or to an empty function so that the rejection
    // doesn't stay unhandled.
    if (!code) this.#showModal([], jump);
    else if (!this.core.api.isReady) jump.fail?.(tooEarly('showProgramOrQrcode'));
    else this.#itemsOf(code).then(items => this.#showModal(items ?? [], jump), jump.fail ?? (() => {}));
  }
  /** To the one game that the login has named. */
  secondNavigateToMiniProgram = ({ isCancel, ...jump }: Jump & { isCancel?: boolean }): void => {
    if (isCancel) jump.fail?.(SdkConst.NAVIGATE_TO_PROGRAM_FAIL.CANCEL);
    else this.#showModal([this.core.conf.targetAppInfo], jump);
  };

  /**
   * Asks the service only for a code that isn't held yet. An absent list isn't remembered, so the
   * next call asks again.
   */
  async #itemsOf(code: string): Promise<Game[] | undefined> {
    if (!this.#lists.has(code)) {
      const list = (await this.core.api.getRecommendListByCode({ code }))[code];
      if (list) this.#lists.set(code, prepared(list));
    }
    return this.#lists.get(code)?.items;
  }

  #showModal(games: Game[], jump: Jump): void {
    const { host, moreGames } = this.core;
    if (!moreGames.canJump) return jump.fail?.(noJumps);
    // Reads `#jump` when the event comes, since this one listener outlives the dialog that
    // registered it. Clearing it before the callback runs leaves a second event with nobody to
    // tell.
    const jumped = (result: { errCode: number }) => {
      const { navigateSuccess, fail } = this.#jump ?? {};
      this.#jump = undefined;
      (result.errCode === 0 ? navigateSuccess : fail)?.(result);
    };
    if (!this.#isListening) guarded('onNavigateToMiniProgram', () => host.onNavigateToMiniProgram(jumped));
    this.#isListening = true;
    // The callbacks take over only once the dialog is shown, so one that fails to open leaves
    // those of the dialog before it in place.
    const shown = () => {
      this.#jump = jump;
      jump.showSuccess?.(0);
    };
    // Errors are handled beside `shown`, not after it: a throw inside `showSuccess` isn't passed
    // to `fail`.
    this.ask('showMoreGamesModal', { appLaunchOptions: games.map(launchOptionOf) }).then(shown, error =>
      jump.fail?.(error),
    );
  }
}
