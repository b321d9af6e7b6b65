/*
 * Checks the choice of language against a stubbed navigator, then the lookup of texts and the
 * format of numbers. The second test begins while ovs.LangMgr is undefined and sets it halfway, so
 * its order matters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { LangLemb } from './LangLemb.ts';
import { MLangNumUtils } from './MLangNumUtils.ts';
import { MLangUtils } from './MLangUtils.ts';
import { ovs } from './ovs.ts';

// The instance, the stubbed global and ovs outlive a test. LangLemb reads navigator in onMade
// alone, so an instance left over would still hold the language of the test before.
afterEach(() => {
  LangLemb.destroyInstance();
  vi.unstubAllGlobals();
  ovs.LangMgr = undefined;
});

test.each([
  ['zh-CN', 'cn'],
  ['ja', 'en'],
  ['', 'en'],
])('a device that speaks "%s" gets "%s"', (language, name) => {
  vi.stubGlobal('navigator', { language });
  const lang = LangLemb.getInstance();
  expect(lang.switchImageListLink(['a/cn/b.png', 'c.png'])).toEqual([`a/${name}/b.png`, 'c.png']);
});

test('texts and numbers of another language', () => {
  const texts = { hello: '你好', bye: '再见', lang_en: { hello: 'Hello' } };
  expect(MLangUtils.getTipsStrByKey(texts, 'hello')).toBe('你好');
  // Without a LangMgr the number comes back as a number, not as text.
  expect(MLangNumUtils.getFormatNumStr0(1234567)).toBe(1234567);
  vi.stubGlobal('navigator', { language: 'en-US' });
  ovs.LangMgr = LangLemb.getInstance();
  // hello is in lang_en, bye only among the Chinese texts, and none in neither.
  expect(['hello', 'bye', 'none'].map(key => MLangUtils.getTipsStrByKey(texts, key))).toEqual([
    'Hello',
    '再见',
    undefined,
  ]);
  expect([1234567, 123].map(number => MLangNumUtils.getFormatNumStr0(number))).toEqual(['1,234,567', '123']);
});
