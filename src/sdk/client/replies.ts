import { listOf, mapOf, maybe } from '#framework';
import { accountConf, asSent } from '../ZindoSDK.ts';

// what the service replies with: each shape is a type, and the check of what arrives

/** The service's copy of a save: a `version`, and the save itself as `ext`. */
export const archive = asSent<{ version: number; ext: unknown; last_update_timestamp: number }>();
export type Archive = typeof archive;

/** What is set for this game. A "loc" is a place in it that gives a reward. */
const serverConf = {
  ...accountConf,
  ...asSent<{ share_status: number; banner_conf: unknown }>(),
  target_app_info: asSent<{ appid: string; path: string; extra_data: unknown }>(),
  share_conf: listOf({ loc: '', video_topics: '', ...asSent<{ share_title: string; share_desc: string }>() }),
  ad_conf: listOf({
    loc: '',
    ad_id: '',
    ...asSent<{ success_tips: string; no_ad_tips: string; failed_tips: string }>(),
  }),
  /** Whether a share or a video earns the reward, and how often before the other one's turn. */
  loc_conf: listOf({
    loc: '',
    strategy: '',
    ...asSent<{ status: number }>(),
    config: maybe({
      ...asSent<{ period: string; ad_count_type: string; start: string }>(),
      ...asSent<{ show_ad_times: number; ad_times: number; share_times: number }>(),
      ...asSent<{ success_times: number; fail_times: number; continuously_fail_times: number }>(),
    }),
  }),
};
export type ServerConf = typeof serverConf;

/** What a login gives, and the check of a stored session. */
export const account = {
  token: '',
  session: '',
  /** `ttl` is the time that a stored session has left; a `skip_ad` of 1 gives the rewards without the videos. */
  ...asSent<{ ttl: number; hashed_uid: string; register: number; skip_ad: number | string }>(),
  ...asSent<{ user_type: string; userinfo_status: number; last_auth_time: number }>(),
  labels: listOf(''),
  asset: maybe(archive),
  conf: maybe(serverConf),
};
export type Account = typeof account;

/** Other games that the publisher promotes, in lists that each have a code. */
export const gameLists = mapOf({
  ...asSent<{ chn: string; code: string; extra: unknown; id: number; name: string; ui_type: unknown }>(),
  ...asSent<{ shuffled: number }>(),
  show_num: 0,
  items: listOf({
    ...asSent<{ id: number; raid: string; require_stay_time: number; platform: string }>(),
    ...asSent<{ appid: string; path: string; extra_data: unknown; env_version: string; ext_id: string }>(),
    ...asSent<{ action_type: string; jumper_appid: string; jumper_chn: string; jumper_env_version: string }>(),
    ...asSent<{ jumper_extra_data: object }>(),
  }),
});
export type GameList = (typeof gameLists)[string];
export type Game = GameList['items'][number];
