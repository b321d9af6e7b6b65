/*
 * Follows a share from the request for its words, through the host's dialog, to the report and the
 * counters of its location. Replies and faults are set by service path, refusals and answers by
 * host call, and each must be in place before the call that meets it.
 */
import { expect, test } from 'vitest';
import { clock } from '#engine';
import { startClient } from '../../../tests/hosts/client.ts';
import type { Fields } from '../../../tests/hosts/fakeHost.ts';

const [params, report, clips] = ['game/share/params', 'game/share/report', 'toutiao/report_video_clip'];
const conf = {
  loc_conf: [{ loc: 'l', status: 1, strategy: 'SHARE_ONLY' }],
  share_conf: [{ loc: 'l', share_desc: 'own', video_topics: ' a b c ' }],
};
const counted = (stored: Fields) => JSON.parse(stored.locCount).l.share;

// Counting and rewarding are decided apart. A `share_status` of 2 raises `shareS`, because
// `#judge` counts whatever isn't FAIL, but `SdkLocations` rewards only a first group or a
// successful `fake_callback_status`, so the caller hears `fail`.
test.each([
  ['a first group', { share_status: 1 }, undefined, { success: { type: 1 } }, { shareS: 1, sc: 0 }],
  ['one person', { share_status: 2 }, undefined, { fail: { type: 1 } }, { shareS: 1, sc: 0 }],
  ['the other verdict', { fake_callback_status: 1 }, undefined, { success: { type: 1 } }, { shareS: 1, sc: 0 }],
  ['a cancel', { share_status: 1 }, { errMsg: 'shareAppMessage:cancel' }, { fail: { type: 1 } }, { shareF: 1, sc: 1 }],
  ['a report that fails', undefined, undefined, { fail: { type: 1 } }, { shareF: 1, sc: 1 }],
])('the service judges a share: %s', async (_, reply, refusal, heard, counts) => {
  const { fake, service, ask } = await startClient({ conf });
  if (reply) service.replies[report] = reply;
  else service.faults[report] = 1;
  if (refusal) fake.refusals.shareAppMessage = refusal;
  expect(await ask('showShareOrAdByLoc', { loc: 'l' })).toMatchObject([heard]);
  expect(service.bodies(report)).toMatchObject([{ status: refusal ? 'cancel' : 'success', query: { title: 't' } }]);
  expect(counted(fake.stored)).toEqual(counts);
});

test('a share is worded by the service, and takes the last clip where there is one', async () => {
  const { fake, service, ask, raise } = await startClient({ conf });
  // The title is decoded twice after its plus has become a space, which gives "a 雪". The second
  // "=" in `image_url` belongs to the value, and the topics of `share_conf` go before "lost".
  service.replies[params] = { query: 'title=a+%25E9%259B%25AA&image_url=i%3Fx=1&video_topics=lost' };
  const share = async (wait: number) => {
    clock.advance(wait);
    await ask('showShareMenu', { loc: 'l', channel: 'video', title: 'mine' });
    return fake.called('shareAppMessage');
  };
  const data = { extra: { videoTopics: ['a', 'b c'] } };
  expect(await share(0)).toMatchObject([{ channel: 'article', title: 'a 雪', desc: 'own', imageUrl: 'i?x=1', data }]);
  // 1500 ms after the first share is inside the cool-down of 2000, so the host isn't called again.
  // The wait of 500 below makes it exactly 2000, which is enough.
  expect(await share(1500)).toHaveLength(1);

  const recording = await ask('startGameRecorder');
  fake.answers.clipVideo = { videoPath: 'cut' };
  // The stop first keeps "whole", then the cut answers with "cut", and only then does the list
  // that `ask` gave back get its `success`.
  await raise('recorderStop', { videoPath: 'whole' });
  expect([recording, fake.called('clipVideo')]).toMatchObject([[{ success: { c: 0 } }], [{ timeRange: [16, 0] }]]);
  expect((await share(500))[1]).toMatchObject({ channel: 'video', extra: { videoPath: 'cut', withVideoId: true } });
  expect(service.bodies(clips)).toMatchObject([{ loc: 'l', result: 'success', extra: { videoPath: 'cut' } }]);
});

test("without the service's words there is no share; a wrong clock is told to the player", async () => {
  const { fake, service, ask } = await startClient({ conf });
  // Without words the share stops before the host's dialog: a clip report with the result "fail"
  // goes out, and the caller stays unanswered.
  service.faults[params] = 10009;
  expect(await ask('showShareOrAdByLoc', { loc: 'l' })).toEqual([]);
  expect(service.bodies(clips)).toMatchObject([{ result: 'fail' }]);
  expect([fake.called('showModal'), fake.called('shareAppMessage')]).toMatchObject([[{ confirmText: '确认' }], []]);
});

test("the host's own menu shares with the default words, and a click on a card counts for its location", async () => {
  const { sdk, fake, service, raise } = await startClient({ conf });
  expect(fake.emit('ShareAppMessage', {})).toEqual([undefined]);
  const [options] = fake.emit('ShareAppMessage', { channel: 'video' });
  await options.success({});
  expect(fake.called('showToast')).toMatchObject([{ title: '分享成功', duration: 3000 }]);

  const clicks: unknown[] = [];
  sdk.onShareExit(reply => clicks.push(reply.click_status));
  // A status of 3 counts as a failed share, raising `shareF` and `sc` to 1. One of 4 is outside 0
  // to 3 and counts for nothing, though the callback hears both.
  for (const click_status of [3, 4]) {
    service.replies['game/invite/bind'] = { click_status };
    await raise('Show', { query: { loc: 'l' } });
  }
  expect([clicks, counted(fake.stored)]).toEqual([[3, 4], { shareF: 1, sc: 1 }]);
});
