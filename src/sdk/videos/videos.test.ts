/*
 * Plays the SDK against a fake host and a fake service. The first tests drive a location's
 * strategy directly and read whether it would offer a share or a video. The later ones ask for a
 * video as the game does, raise the host's events by hand and look at what was answered, reported
 * and stored. Time moves only where a test advances the clock, so the seconds expected in reports
 * and waits are exact.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { noon, startClient } from '../../../tests/hosts/client.ts';
import type { Fields } from '../../../tests/hosts/fakeHost.ts';

const results = 'video/report_video_result';
/**
 * One location and its ad unit, with a different text for each way a video can end, so that an
 * answer shows by its tips which way was taken.
 */
const confOf = (strategy = 'AD_ONLY', config?: Fields, audit_status = 0) => ({
  audit_status,
  loc_conf: [{ loc: 'l', status: 1, strategy, config }],
  ad_conf: [{ loc: 'l', ad_id: 'unit', success_tips: 'paid', no_ad_tips: 'none', failed_tips: 'early' }],
});

// v: a video was watched, s: a share succeeded, f: one failed, x: a video failed. Before and after each: 0 closed, 1 share, 2 video, 3 both
test.each([
  ['AD_ONLY', undefined, 'x', '22', '22'],
  ['SHARE_ONLY', undefined, '', '1', '0'],
  ['BOTH_AD_AND_SHARE', undefined, '', '3', '2'],
  ['UNKNOWN', undefined, '', '0', '0'],
  ['N_TIME_AD_FIRST', { show_ad_times: 2 }, 'vv', '221', '220'],
  ['N_TIME_AD_FIRST', undefined, '', '1', '0'],
  ['N_SHARE_FIRST', { success_times: 3, fail_times: 2 }, 'sfsfx', '111121', '000020'],
  ['N_SHARE_FIRST', { success_times: 1 }, 'fs', '112', '002'],
  ['AD_AFTER_N_SHARE_CONTINUOUSLY_FAIL', { continuously_fail_times: 2 }, 'fsff', '11112', '00002'],
  [
    'N_SHARE_FIRST,AD_AFTER_N_SHARE_CONTINUOUSLY_FAIL',
    { success_times: 1, continuously_fail_times: 1 },
    'f',
    '12',
    '02',
  ],
  ['AD_SHARE_IN_TURN', { start: 'ad', ad_times: 1, share_times: 2 }, 'vssv', '21121', '22222'],
  ['AD_SHARE_IN_TURN', undefined, '', '0', '0'],
])('%s with %j', async (name, config, deeds, usually, underReview) => {
  // The index doubles as the audit_status: 0 is checked against the first string, 1 against the
  // second. Each round starts a client of its own, so counts from one don't leak into the other.
  for (const [review, expected] of [usually, underReview].entries()) {
    const { sdk } = await startClient({ conf: confOf(name, config, review) });
    const strategy = sdk.instance.locations.getCountManager('l')!;
    let answers = `${strategy.getShareOrVideo()}`;
    for (const deed of deeds) {
      if (deed === 'v') strategy.videoAddCount();
      else if (deed === 'x') strategy.closeVideo();
      else strategy.countShare(deed === 's');
      // One digit before the first deed and one after each, so the expected string is one longer
      // than the deeds: two videos with show_ad_times 2 read '221', the share coming once both are
      // used up.
      answers += strategy.getShareOrVideo();
    }
    expect(answers).toBe(expected);
  }
});

test.each([
  ['the same day', 0, 'day', '{"l":{"video":{"ad":1},"day":"11/21"}}', 1],
  ['the next day', 1, 'day', '{"l":{"video":{"ad":1},"day":"11/21"}}', 2],
  ['no period', 0, undefined, '{"l":{"video":{"ad":1},"day":"11/21"}}', 2],
  ['a broken record', 0, 'day', '{"l":', 2],
])('stored counts at a start: %s', async (_, days, period, locCount, status) => {
  // The stored record holds one video and show_ad_times is 1. Where the record still counts, the
  // videos are used up and the answer is 1, a share; where it is dropped, the answer is 2, a
  // video.
  const conf = confOf('N_TIME_AD_FIRST', { show_ad_times: 1, period });
  const { sdk } = await startClient({ conf, stored: { locCount }, now: noon + days * 86_400_000 });
  expect(await sdk.instance.locations.getShareOrAdStatusByLoc({ loc: 'l' })).toMatchObject({ status });
});

test.each([
  ['videoClose', { isEnded: true, count: 2 }, { success: { tips: 'paid', type: 2, count: 2 } }, 'end', 1],
  ['videoClose', { isEnded: false }, { fail: { tips: 'early', type: 5 } }, 'not_end', undefined],
  ['videoError', { errCode: 1 }, { fail: { tips: 'none', type: 2, extra: { errCode: 1 } } }, 'error', undefined],
  ['load', {}, { fail: { tips: 'none', type: 2 } }, 'error', 1],
])('the first word on a video holds: %s %j', async (event, value, answer, result, count) => {
  const { fake, service, ask, raise } = await startClient({ conf: confOf() });
  // Has to be set before the ask, because the ad is loaded while the request runs. A refused load
  // is the one failure here that still counts as a video, hence the 1 in its row.
  if (event === 'load') fake.refusals.load = value;
  const heard = await ask('showShareOrAdByLoc', { loc: 'l' });
  await raise(event, value);
  // These come after the ending and must change nothing: one answer, one report and one destroy
  // are expected below.
  await raise('videoClose', { isEnded: true });
  await raise('videoError', {});
  expect(heard).toEqual([answer]);
  expect(service.bodies(results)).toMatchObject([{ loc: 'l', ad_id: 'unit', result }]);
  expect([JSON.parse(fake.stored.locCount ?? '{}').l?.video.ad, fake.called('destroy').length]).toEqual([count, 1]);
});

test('time outside the game is not time on the screen, and a failing service costs no reward', async () => {
  const { service, ask, raise } = await startClient({ conf: confOf() });
  // Both faults hit the service, not the host. A video watched to its end is answered without
  // waiting for the report, so the success must still arrive.
  service.faults = { 'video/request_video': 'cut', [results]: 1 };
  const heard = await ask('showShareOrAdByLoc', { loc: 'l' });
  for (const [seconds, event] of [
    [5, 'Hide'],
    [20, 'Show'],
    [10, 'videoClose'],
  ] as const) {
    // Hidden at 5 seconds, back at 25, closed at 35: the stay is 35 and the time on the screen 35
    // - 20 = 15. Leaving at 5 counts as leaving the video because it is within the first 15
    // seconds.
    clock.advance(seconds * 1000);
    await raise(event, { isEnded: true });
  }
  expect(heard).toMatchObject([{ success: { count: 0 } }]);
  expect(service.bodies(results)).toMatchObject([{ stay_time: '35.00', display_time: '15.00' }]);
});

test('a second video waits five seconds and gets an ad of its own; the white list needs none', async () => {
  const { sdk, fake, ask } = await startClient({ conf: confOf('BOTH_AD_AND_SHARE') });
  const watch = (loc = 'l') => ask('showShareOrAdByLoc', { loc, defaultChoice: 2 });
  // The requests fall at 0, 1 and 6 seconds. The one at 1 is within the five seconds and gets only
  // the toast; the one at 6 gets the second ad.
  for (const seconds of [0, 1, 5]) {
    clock.advance(seconds * 1000);
    // whatever is done to the device's date
    clock.setDate(noon);
    await watch();
  }
  expect(fake.called('showToast')).toMatchObject([{ title: '视频加载中，请稍后' }]);
  expect(fake.called('createRewardedVideoAd')).toEqual([{ adUnitId: 'unit' }, { adUnitId: 'unit' }]);
  // Set after the ads were counted. From here the known location is paid with no count in its
  // answer, and the unknown one hears nothing.
  sdk.instance.userData.skip_ad = '1';
  expect([await watch(), await watch('unknown')]).toEqual([[{ success: { tips: 'paid', type: 2 } }], []]);
});

test('where the host hands out the same ad again, one watched video pays one request', async () => {
  const { fake, ask, raise } = await startClient({ conf: confOf() });
  const heard = [await ask('showShareOrAdByLoc', { loc: 'l' })];
  // Past the five seconds, or the second request would be turned away with a toast. Making its ad
  // gives up the first one, which therefore fails before the close is raised.
  clock.advance(6000);
  heard.push(await ask('showShareOrAdByLoc', { loc: 'l' }));
  await raise('videoClose', { isEnded: true });
  expect(heard).toMatchObject([[{ fail: { tips: 'none' } }], [{ success: { tips: 'paid' } }]]);

  fake.silent.push('show');
  clock.advance(6000);
  const last = await ask('showShareOrAdByLoc', { loc: 'l' });
  // The show never answers, so only the time limit can end this request. The close that follows
  // comes too late to pay.
  clock.advance(180_000);
  await raise('videoClose', { isEnded: true });
  expect(last).toMatchObject([{ fail: { tips: 'none' } }]);
});
