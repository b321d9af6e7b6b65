/*
 * Checks and reshapes what the game asks, then passes it to the host through `ask` or to the
 * service through `core.api`. Labels live in the shared `userData`: each labels reply replaces
 * them, and later requests are compared with them. Refusals of bad input are thrown, while some
 * requests that come to nothing are left unanswered. Work whose outcome the caller needn't know
 * goes through `util.inBackground`.
 */
import type { Answer, MiniGameHost } from '../client/host.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { unanswered } from '../client/values.ts';
import type { labelList } from '../ZindoSDK.ts';

/**
 * Turns `{ a: 1 }` into `{"a":1}`, and an absent value into an empty text rather than `undefined`.
 */
const asText = (extra: unknown): string => (extra ? JSON.stringify(extra) : '');
/**
 * A missing value becomes an empty text, which is in none of the lists used here, so it takes the
 * fallback as an unknown one does: `year` becomes `day`.
 */
const oneOf = (value = '', fallback: string, ...others: string[]) => (others.includes(value) ? value : fallback);

type Labels = typeof labelList;
type Subscription = { templateID: string; templateType?: number };
type Feedback = { type: string; detail: string; filePath?: string[] };
type GridPanel = { gridCount: string; size?: string; top?: number; left?: number };
/** `dataType` 0 ranks by a number, 1 by a title with a priority. */
type RankEntry = { dataType: number; value?: string; priority?: number; extra?: object };
type RankList = { dataType: number; rankType?: string; relationType?: string; suffix?: string; rankTitle?: string };

/** The service's time and labels, feedback with pictures, and the host's ranks, groups and panels. */
export class SdkHostFeatures extends SdkPart {
  /**
   * Set once a panel is created and cleared when it is hidden, so that a second hide only logs.
   */
  #gridGamePanel?: ReturnType<MiniGameHost['createGridGamePanel']>;

  /** Whole seconds, as a number or as digits; a reply without them is a failure. */
  getServeTime = async (): Promise<number | string> => {
    const time = await this.core.api.getServeTime({});
    // The reply itself is thrown, so the caller sees what came instead of a time.
    if (Number.isNaN(Number(time))) throw time;
    return time as number | string;
  };
  /**
   * 0 gives false and 1 gives true, as number or as digit. A missing value turns into NaN, which
   * finds nothing in the array and gives `undefined`.
   */
  isAdWhiteList = (): boolean | undefined => [false, true][Number(this.core.userData.skip_ad)];

  getUserLabels = async () => this.#keepLabels(await this.core.api.getUserLabels({}));
  setUserLabels = async ({ labels }: Labels): Promise<Labels> => {
    // The set drops repeats within the request, the filter those already known. While no labels
    // are stored, all of them count as new.
    const fresh = [...new Set(labels)].filter(label => !this.core.userData.labels?.includes(label));
    if (fresh.length) return this.#keepLabels(await this.core.api.setUserLabels({ labels: fresh }));
    this.core.util.consoleData('无新标签无需上报');
    return unanswered();
  };
  /**
   * Takes over the reply's list as a whole instead of adding to it, so the next comparison goes by
   * the service's latest word.
   */
  #keepLabels(reply: Labels): Labels {
    this.core.userData.labels = reply.labels;
    return reply;
  }

  joinGroup = ({ groupid, sessionFrom, extra }: { groupid?: string; sessionFrom?: string; extra?: object }) =>
    this.ask('joinGroup', { groupid, sessionFrom, extraInfo: asText(extra) });

  showGridGamePanel = ({ gridCount, size = 'large', top, left }: GridPanel): void => {
    const { host, util } = this.core;
    const position = top && left ? { top, left } : undefined;
    // What each kind takes besides its count: `one` a size and a position, `four` a size, `nine`
    // neither. A count without an entry here is refused below.
    const shapes: Record<string, object> = { one: { size, ...(position && { position }) }, four: { size }, nine: {} };
    if (!shapes[gridCount]) return util.consoleData('gridCount 不为 one，four，nine，无法创建游戏推荐组件');
    if (gridCount === 'one' && !position) util.consoleData('没有传入 left 或者 right，使用默认位置');
    // Being async, it turns an error thrown while the panel is created into a rejection, which the
    // background call receives along with those of `show`.
    const show = async () =>
      (this.#gridGamePanel = host.createGridGamePanel({ gridCount, ...shapes[gridCount] })).show();
    util.inBackground('创建游戏推荐组件失败', show());
  };
  hideGridGamePanel = (): void => {
    if (!this.#gridGamePanel) this.core.util.consoleData('游戏推荐组件不存在，无需删除');
    this.#gridGamePanel?.hide();
    this.#gridGamePanel = undefined;
  };

  setImRankData = async ({ dataType, value, priority, extra }: RankEntry): Promise<unknown> => {
    if (dataType !== 0 && dataType !== 1) throw { errMsg: 'dataType 不为 0 或 1，无法设置数据' };
    // With `dataType` 0 the `&&` yields 0 whatever priority was given; with 1 the given priority
    // counts, or 1 when there is none.
    return this.ask('setImRankData', { dataType, value, priority: dataType && (priority || 1), extra: asText(extra) });
  };
  getImRankList = async ({ dataType, rankType, relationType, suffix = '', rankTitle }: RankList): Promise<unknown> => {
    if (dataType !== 0 && dataType !== 1) throw { errMsg: 'dataType 不为 0 或 1，无法获取数据列表' };
    // Unknown ranks and relations fall back to `day` and `all`. The `suffix` key is there only for
    // `dataType` 0, even when its text is empty.
    return this.ask('getImRankList', {
      rankType: oneOf(rankType, 'day', 'week', 'month', 'all'),
      dataType,
      relationType: oneOf(relationType, 'all', 'default', 'friend'),
      ...(dataType === 0 && { suffix }),
      rankTitle,
    });
  };

  /** The service hears the player's answer, whichever it is. */
  requestSubscribeMessage = ({ templateID, templateType }: Subscription): Promise<object> => {
    const { api, util } = this.core;
    const asked = this.ask('requestSubscribeMessage', { tmplIds: [templateID] });
    // Both outcomes become a value, so a refusal is reported like a consent: the host's word for
    // this template, or the error's code as text, such as `4`.
    const result = asked.then(
      answer => answer[templateID],
      error => `${error?.errCode}`,
    );
    util.inBackground(
      'subscribe',
      result.then(result => api.userTTSubscribeAdd({ template_id: templateID, template_type: templateType, result })),
    );
    // The host's own promise is returned, not `result`, so a refusal still reaches the caller as a
    // failure and the report delays nothing.
    return asked;
  };

  chooseImage = async ({ count = 1 }: { count?: number }): Promise<Answer<'chooseImage'>> => {
    // After a refusal `#askForAlbum` decides: it returns once the album is allowed, throws, or
    // never settles. Only the first leads on to the choice of pictures.
    await this.ask('authorize', { scope: 'scope.album' }).catch(() => this.#askForAlbum());
    return this.ask('chooseImage', { count, sourceType: ['album'] });
  };
  async #askForAlbum(): Promise<void> {
    const { util } = this.core;
    const dialog = {
      title: '授权失败',
      content: '是否打开设置页面进行授权',
      confirmText: '重新授权',
      cancelText: '关闭',
    };
    // A player who declines leaves the whole request without an answer.
    if (!(await util.confirm(dialog))) return unanswered();
    try {
      // Coming back from the settings proves nothing, so the scope itself is checked. The throw
      // shares the catch below with a failure of `openSetting`: both show the toast and reach the
      // caller.
      if (!(await this.ask('openSetting', {})).authSetting?.['scope.album']) throw {};
    } catch (error) {
      util.tell('showToast', { title: '相册授权失败' });
      throw error;
    }
  }

  /** Pictures that don't get through are left out. */
  feedback = async ({ type, detail, filePath = [] }: Feedback): Promise<unknown> => {
    const { api, util } = this.core;
    // All uploads start at once, and one that fails yields no id instead of failing the rest.
    const uploads = filePath.map(path => util.inBackground('uploadImageFile', api.uploadFile(path)));
    // An empty list means that pictures were given but none got through; `undefined` means that
    // none were given.
    const screenshot_ids = uploads.length ? (await Promise.all(uploads)).filter((id): id is string => !!id) : undefined;
    return api.feedbackSend({ category: type, content: detail, screenshot_ids });
  };
}
