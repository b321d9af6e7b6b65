import { clock } from '#engine';
import type { Fields } from '../client/host.ts';
import { SdkConst } from '../client/SdkConst.ts';
import { SdkPart } from '../client/SdkPart.ts';
import { unanswered } from '../client/values.ts';

type Status = 'success' | 'fail' | 'cancel' | 'finished';

interface ShareRequest {
  loc?: string;
  extra?: Fields;
  /** "video" shares the last recorded clip. */
  channel?: string;
  title?: string;
  desc?: string;
}

/** The host's word on a share, and the service's reply to its report or why there is none. */
interface Outcome {
  status: Status;
  answer: Fields;
  reply?: Fields;
  error?: Fields;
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

/** Shares the game as the service words it, and lets the service judge whether that counts. */
export class SdkShareManager extends SdkPart {
  /** What the service said of the link that opened the game last. */
  shareRes?: Fields;
  onShareExitCB?: (reply: Fields) => void;
  #sharingTime = Number.NEGATIVE_INFINITY;

  /** Stays unanswered right after another share, and when the service gives no words for it. */
  share = ({ loc, extra = {}, channel, title, desc }: ShareRequest): Promise<Fields> => {
    if (clock.now() - this.#sharingTime < coolDown) return unanswered();
    this.#sharingTime = clock.now();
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
  async defaultShare(isOnlyAsked: boolean): Promise<Fields> {
    const options = await this.#createShareOptions({ loc: 'default' });
    if (!isOnlyAsked) this.#open(options);
    return options;
  }

  /** Somebody has opened the game from a shared card. */
  wxShareClickExites(link: { scene: string; query: Fields }, reply: Fields): void {
    this.shareRes = Object.assign(reply, link);
    if ([0, 1, 2, 3].includes(reply.click_status))
      this.core.locations.getCountManager(link.query.loc)?.countShare(reply.click_status === 1);
    this.onShareExitCB?.(reply);
  }

  async #createShareOptions(request: ShareRequest, onReported?: (outcome: Outcome) => void): Promise<Fields> {
    const { api, util } = this.core;
    const { loc, extra } = request;
    let options: Fields;
    try {
      options = this.#word(request, (await api.shareParams({ loc, extra })).query);
    } catch (error) {
      const errMsg = error instanceof Error ? error.message : error;
      await util.inBackground('share', api.reportVideoClip({ loc, extra: { errMsg }, result: 'fail', ext: {} }));
      throw error;
    }
    let last: Status = 'finished';
    const report = async (status: Status, answer: Fields = {}) => {
      last = status;
      const outcome = { status: answer.errMsg === 'shareAppMessage:cancel' ? 'cancel' : status, answer } as const;
      const verdict = await this.#shareReport(options, outcome).then(
        reply => ({ reply }),
        error => ({ error }),
      );
      onReported?.({ ...outcome, ...verdict });
    };
    return {
      ...options,
      success: (answer: Fields) => report('success', answer),
      fail: (answer: Fields) => report('fail', answer),
      finish: () => report(last),
    };
  }

  /** The query's title goes before the caller's, and that before the location's; the location's topics before all. */
  #word({ loc, extra, channel, title, desc }: ShareRequest, query: string): Fields {
    const pairs = pairsOf(query);
    const own = this.core.conf.getShareConfig(loc) ?? {};
    if (typeof own.video_topics === 'string') own.video_topics = own.video_topics.trim().replace(' ', ',');
    const topics = (own.video_topics || pairs.video_topics)?.split?.(',');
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
  }

  #open(options: Fields): void {
    const { videoPath } = this.core.recorder;
    const clip = videoPath
      ? { extra: { videoPath, videoTopics: options.data.extra.videoTopics, withVideoId: true } }
      : { channel: 'article' };
    this.core.host.shareAppMessage({ ...options, ...(options.channel === 'video' && clip) });
  }

  async #shareReport(
    { data, channel, query, shareParamsObj, t }: Fields,
    { status, answer }: Outcome,
  ): Promise<Fields> {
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
  #judge(loc: string, { status, answer, reply, error }: Outcome): Fields {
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
