/*
 * Runs both promotion classes through a started client, against a fake service with one list,
 * `c1`. What the caller heard is checked along with what the service and the host received, since
 * pages and clicks also have to be reported.
 */
import { expect, test, vi } from 'vitest';
import { startClient } from '../../../tests/hosts/client.ts';
import type { Fields } from '../../../tests/hosts/fakeHost.ts';

/**
 * Ten items with ids 1 to 10, and a login that names the game `next`. `more` adds fields to the
 * list, such as `show_num`.
 */
const start = async (more: Fields = {}) => {
  const client = await startClient({ conf: { target_app_info: { appid: 'next', path: 'p?a=1?b' } } });
  const items = Array.from({ length: 10 }, (_, i) => ({ id: i + 1, raid: `r${i + 1}`, appid: `app${i + 1}` }));
  client.service.replies['conf/recommend'] = { c1: { code: 'c1', items, ...more } };
  return client;
};

// The second row has no size, so ten items over page 3 give three a page; the third takes the
// whole list as one page.
test.each([
  [{ page: 2, page_size: 4 }, [5, 6, 7, 8], true, true],
  [{ page: 3 }, [7, 8, 9], true, true],
  [{}, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], false, false],
])('the page %j is answered and reported as shown', async (page, ids, has_next, has_prev) => {
  const { service, ask } = await start();
  const c1 = { has_next, has_prev, items: ids.map(id => ({ id })) };
  expect(await ask('getRecommendListData', { code: 'c1', ...page })).toMatchObject([{ success: { c1 } }]);
  expect(service.bodies('recommend/report_app_display')).toMatchObject([{ list_code: 'c1', list_item_ids: ids }]);
});

test('a list is fetched, shuffled and cut once', async () => {
  const { service, ask } = await start({ shuffled: 1, show_num: 3 });
  // Draws of 0 move item 1 to the end, so the cut to three leaves 2, 3 and 4. Real draws are
  // restored before the second page, which would then differ if the list were prepared again.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  const page = async (more?: Fields) => (await ask('getRecommendListData', { code: 'c1', ...more }))[0];
  const first = await page();
  random.mockRestore();
  expect(first.success.c1.items).toMatchObject([{ id: 2 }, { id: 3 }, { id: 4 }]);
  expect([await page(), service.bodies('conf/recommend').length]).toEqual([first, 1]);
  // The limit is the three items left after the cut, not the ten fetched.
  expect(await page({ page: 2, page_size: 2 })).toEqual({ fail: { c: 1, m: '选择推荐应用最大位数为: 4 超出总数: 3' } });
  service.replies['conf/recommend'] = undefined;
  expect(await page({ code: 'c' })).toEqual({ success: {} });
});

test('a click takes a ticket, and the same again within a second fails', async () => {
  const { service, ask } = await start();
  service.replies['recommend/mp_ticket'] = { tid: 't' };
  // Needed first, since a click doesn't fetch its list.
  await ask('getRecommendList');
  const click = async (id: unknown) => (await ask('reportAppClick', { code: 'c1', id })).flatMap(Object.keys);
  // The text and the number name the same item, so the second click is a repeat. Item 11 doesn't
  // exist, and its caller hears nothing.
  expect([await click('2'), await click(2), await click(3), await click(11)]).toEqual([
    ['success'],
    ['fail'],
    ['success'],
    [],
  ]);
  expect(service.bodies('recommend/report_app_click')).toMatchObject([
    { raid: 'r2', tid: 't', result: 2 },
    { raid: 'r3' },
  ]);
});

test("the host's own pieces get each game once, and a dialog tells of one jump", async () => {
  const { fake, ask, raise } = await start({ show_num: 3 });
  // No list has come yet, so the dialog is refused without a reason.
  expect(await ask('showMoreGamesModal', { loc: 'c1' })).toEqual([{ fail: undefined }]);
  await ask('getRecommendList');
  expect(await ask('getRecommendList')).toEqual([{ success: { c1: { code: 'c1', itemsLength: 3 } } }]);
  // Ten both times: the second fetch adds no repeats, and `show_num` doesn't cut what the host's
  // pieces get.
  expect(fake.called('setMoreGamesInfo').map(it => it.appLaunchOptions.length)).toEqual([10, 10]);
  // The second `c1` already has its button, and `c2` has no list.
  for (const loc of ['c1', 'c1', 'c2']) await ask('createMoreGameButton', { loc, data: {} });
  expect(fake.called('createMoreGamesButton')).toHaveLength(1);

  const navigateSuccess = vi.fn();
  await ask('secondNavigateToMiniProgram', { navigateSuccess });
  expect(fake.called('showMoreGamesModal')).toMatchObject([{ appLaunchOptions: [{ appId: 'next', query: 'a=1' }] }]);
  // The first event uses up the callbacks, so the second finds none.
  for (let i = 0; i < 2; i++) await raise('NavigateToMiniProgram', { errCode: 0 });
  expect(navigateSuccess).toBeCalledTimes(1);
  fake.answers.system = { platform: 'ios' };
  expect(await ask('secondNavigateToMiniProgram')).toMatchObject([{ fail: { c: 3 } }]);
});
