/*
 * Drives the features through a started client, with a fake host and a fake service that record
 * what reaches them. `ask` gives the list of what the caller heard, so `[]` means neither success
 * nor failure. Replies and refusals are set before the call that needs them.
 */
import { expect, test } from 'vitest';
import { startClient } from '../../../tests/hosts/client.ts';
import type { Fields } from '../../../tests/hosts/fakeHost.ts';

// The first call has to come before the others: it stores `B` as known. After that `['B']` leaves
// nothing to send, and `['A', 'A', 'B']` shrinks to `['A']`.
test('only labels that are new are sent', async () => {
  const { service, ask } = await startClient();
  service.replies['user/labels'] = { labels: ['B'] };
  await ask('getUserLabels');
  expect(await ask('setUserLabels', { labels: ['B'] })).toEqual([]);
  await ask('setUserLabels', { labels: ['A', 'A', 'B'] });
  expect(service.bodies('user/set_labels')).toMatchObject([{ labels: ['A'] }]);
});

test('feedback goes with those of its pictures that got through', async () => {
  const { fake, service, ask } = await startClient();
  // The token is checked as well, so an upload without it would count as lost. `odd` gets an
  // answer that holds no file id.
  fake.answers.uploadFile = ({ filePath, formData }: Fields) => {
    if (filePath === 'lost' || formData.token !== service.token) throw {};
    return { data: filePath === 'good' ? '{"d":{"file_id":"id"}}' : '<html>' };
  };
  // Three pictures leave one id, a lone lost one leaves an empty list, and no pictures leave the
  // field unset.
  for (const filePath of [['lost', 'good', 'odd'], ['lost'], []]) await ask('feedback', { type: 't', filePath });
  expect(service.bodies('feedback/send').map(it => it.screenshot_ids)).toEqual([['id'], [], undefined]);
});

test.each([
  [{ cancel: true }, {}, []],
  [{ confirm: true }, {}, [{ fail: {} }]],
  [{ confirm: true }, { 'scope.album': true }, [{ success: { tempFilePaths: ['p'] } }]],
])('a refused album: %j, then %j', async (showModal, authSetting, heard) => {
  const { fake, ask } = await startClient();
  fake.refusals.authorize = {};
  Object.assign(fake.answers, { showModal, openSetting: { authSetting }, chooseImage: { tempFilePaths: ['p'] } });
  expect(await ask('chooseImage')).toEqual(heard);
});

test('the host gets only values that it knows, and the service hears of a refused subscription', async () => {
  const { fake, service, ask } = await startClient();
  await ask('getImRankList', { dataType: 0, rankType: 'year', relationType: 'friend' });
  await ask('setImRankData', { dataType: 1, extra: { a: 1 } });
  expect(await ask('setImRankData', { dataType: 2 })).toMatchObject([{ fail: {} }]);
  expect(fake.called('getImRankList')).toMatchObject([{ rankType: 'day', relationType: 'friend', suffix: '' }]);
  expect(fake.called('setImRankData')).toMatchObject([{ priority: 1, extra: '{"a":1}' }]);
  // `two` creates no panel. A `top` without `left` gives no position, so `one` gets its size
  // alone.
  for (const gridCount of ['one', 'two', 'nine']) await ask('showGridGamePanel', { gridCount, top: 5 });
  expect(fake.called('createGridGamePanel')).toEqual([{ gridCount: 'one', size: 'large' }, { gridCount: 'nine' }]);

  // The code goes to the service as text, while the caller still gets the host's own error.
  fake.refusals.requestSubscribeMessage = { errCode: 4 };
  expect(await ask('requestSubscribeMessage', { templateID: 't' })).toEqual([{ fail: { errCode: 4 } }]);
  expect(service.bodies('user/tt_subscribe/add')).toMatchObject([{ template_id: 't', result: '4' }]);
});
