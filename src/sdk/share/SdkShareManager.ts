import { clock } from '#engine';
import type { Answer } from '../client/host.ts';
import type { SdkApi } from '../client/SdkApi.ts';
import { SdkConst } from '../client/SdkConst.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { unanswered } from '../client/values.ts';

type Status = 'success' | 'fail' | 'cancel' | 'finished';

export interface ShareRequest {
  loc?: string;
  extra?: object;
  /** "video" shares the last recorded clip. */
  channel?: string;
  title?: string;
  desc?: string;
}
type Request = ShareRequest & { loc: string };
type Words = ReturnType<typeof wordsFor>;

/** The service's verdict on a share. */
type Verdict = Awaited<ReturnType<SdkApi['shareReport']>>;
type ShareResult = Verdict & { video_id?: string; extra?: object };

/** Somebody came by a shared card; the status says whether that counts for who shared it. */
export interface ClickBack {
  click_status?: number;
  scene: string;
  query: { loc?: string };
}

/** The host's word on a share, and the service's reply to its report or why there is none. */
interface Outcome {
  status: Status;
  answer: Answer<'shareAppMessage'>;
  reply?: Verdict;
  error?: Verdict;
}

const coolDown = 2000;
const toasts: Partial<Record<Status, string>> = { success: '分享成功', fail: '分享失败，请重试' };

/** The service encodes the values twice. */
const pairsOf = (query: string): Record<string, string> =>
  Object.fromEntries(
    query.split('&').map(piece => {
      const [key, ...value] = piece.split('=');
      return [decodeURIComponent(key), decodeURIComponent(decodeURIComponent(value.join('=').replaceAll('+', ' ')))];
    }),
  );

/** The query's title goes before the caller's, and that before the location's; the location's topics before all. */
const wordsFor = (
  { loc, extra, channel, title, desc }: Request,
  query: string,
  own: { share_title?: string; share_desc?: string; video_topics?: string } = {},
) => {
  if (!query) throw new Error('The service has no words for this share');
  const pairs = pairsOf(query);
  if (own.video_topics) own.video_topics = own.video_topics.trim().replace(' ', ',');
  const topics = (own.video_topics || pairs.video_topics)?.split(',');
  return {
    data: { loc, extra: { ...extra, ...(topics && { videoTopics: topics, hashtag_list: topics }) } },
    ...(channel && { channel }),
    query,
    shareParamsObj: pairs,
    title: pairs.title || title || own.share_title,
    desc: desc || own.share_desc,
    imageUrl: pairs.image_url,
    share_id: pairs.share_id,
    t: clock.now(),
  };
};

/** Shares the game as the service words it, and lets the service judge whether that counts. */
export class SdkShareManager extends SdkPart {
  /** What the service said of the link that opened the game last. */
  shareRes?: ClickBack;
  onShareExitCB?: (reply: ClickBack) => void;
  #sharingTime = Number.NEGATIVE_INFINITY;

  /** Stays unanswered right after another share, and when the service gives no words for it. */
  share = ({ loc, extra = {}, channel, title, desc }: ShareRequest): Promise<ShareResult> => {
    if (clock.elapsed() - this.#sharingTime < coolDown) return unanswered();
    this.#sharingTime = clock.elapsed();
    const request = { loc: loc || 'default', extra, ...(channel && { channel, title, desc }) };
    return new Promise(resolve => {
      const options = this.#createShareOptions(request, outcome => resolve(this.#judge(request.loc, outcome)));
      this.core.util.inBackground(
        'share',
        options.then(it => this.#open(it)),
      );
    });
  };

  /** A share that counts for nothing; `isOnlyAsked` gives its options without opening the host's dialog. */
  async defaultShare(isOnlyAsked: boolean) {
    const options = await this.#createShareOptions({ loc: 'default' });
    if (!isOnlyAsked) this.#open(options);
    return options;
  }

  /** Somebody has opened the game from a shared card. */
  wxShareClickExites(click: ClickBack): void {
    this.shareRes = click;
    const { click_status = -1, query } = click;
    if ([0, 1, 2, 3].includes(click_status))
      this.core.locations.getCountManager(query.loc)?.countShare(click_status === 1);
    this.onShareExitCB?.(click);
  }

  async #createShareOptions(request: Request, onReported?: (outcome: Outcome) => void) {
    const { api, util, conf } = this.core;
    const { loc, extra } = request;
    const asked = api
      .shareParams({ loc, extra })
      .then(({ query }) => wordsFor(request, query, conf.getShareConfig(loc)));
    const words = await asked.catch(async error => {
      const errMsg = error instanceof Error ? error.message : error;
      await util.inBackground('share', api.reportVideoClip({ loc, extra: { errMsg }, result: 'fail', ext: {} }));
      throw error;
    });
    let last: Status = 'finished';
    const report = async (status: Status, answer: Outcome['answer'] = {}) => {
      last = status;
      const outcome = { status: answer.errMsg === 'shareAppMessage:cancel' ? 'cancel' : status, answer } as const;
      const verdict = await this.#shareReport(words, outcome).then(
        reply => ({ reply }),
        error => ({ error }),
      );
      onReported?.({ ...outcome, ...verdict });
    };
    return {
      ...words,
      success: (answer: Outcome['answer']) => report('success', answer),
      fail: (answer: Outcome['answer']) => report('fail', answer),
      finish: () => report(last),
    };
  }

  #open(options: Words & { fail(error: unknown): unknown }): void {
    const { videoPath } = this.core.recorder;
    const clip = videoPath
      ? { extra: { videoPath, videoTopics: options.data.extra.videoTopics, withVideoId: true } }
      : { channel: 'article' };
    try {
      this.core.host.shareAppMessage({ ...options, ...(options.channel === 'video' && clip) });
    } catch (error) {
      options.fail(error);
    }
  }

  async #shareReport(
    { data, channel, query, shareParamsObj, t }: Words,
    { status, answer }: Outcome,
  ): Promise<Verdict> {
    const { api, util, recorder } = this.core;
    const { videoPath } = recorder;
    const stay_time = ((clock.now() - t) / 1000).toFixed(2);
    const clip = { loc: data.loc, stay_time, query, result: status, ext: answer, video_id: answer.videoId || '' };
    if (channel === 'video' && videoPath) await api.reportVideoClip({ ...clip, extra: { videoPath, videoTopics: [] } });
    else if (data.loc === 'default') {
      await api.reportVideoClip({ ...clip, extra: {} });
      util.showToast(toasts[status] ?? '', 3000);
    }
    return api.shareReport({ query: shareParamsObj, status, stay_time });
  }

  /** Counts the share for its location, and words the caller's result. */
  #judge(loc: string, { status, answer, reply, error }: Outcome): ShareResult {
    const { SHARE_STATUS, FAKE_CALLBACK } = SdkConst;
    const { share_status, fake_callback_status, tips } = reply ?? error ?? {};
    const count = (isSuccess: boolean) => this.core.locations.getCountManager(loc)?.countShare(isSuccess);
    if (status === 'finished') {
      count(fake_callback_status === FAKE_CALLBACK.SUCCESS);
      return { fake_callback_status, tips };
    }
    if (status === 'success' && reply) {
      count(share_status !== SHARE_STATUS.FAIL);
      return { share_status: share_status ?? fake_callback_status, tips, video_id: answer.videoId };
    }
    count(false);
    return { share_status: SHARE_STATUS.FAIL, tips, ...(status === 'fail' && reply && { extra: answer }) };
  }
}
