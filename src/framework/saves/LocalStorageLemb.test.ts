/*
 * Checks on a started game how stored texts and registered defaults work together, and how a group
 * changes the keys.
 */
import { expect, test } from 'vitest';
import { expectErrors } from '../../../tests/log.ts';
import { play } from '../../../tests/play.ts';
import { LocalStorageLemb } from './LocalStorageLemb.ts';

test('what is empty or damaged gives way to its default, which is then stored', async () => {
  // One key is empty, one holds broken JSON and one is whole, so just the first two may fall back.
  await play({ storage: { count: '', seen: '{"a":', name: '小满' } });
  const keys = LocalStorageLemb.getInstance();
  keys.initString('count', 2.5);
  keys.initString('name', '冬生');
  keys.initObject('seen', [1]);
  expectErrors('JSON analysis');
  const read = [keys.getIntItem('count'), keys.getObjectItem('seen'), keys.getStringItem('name')];
  // The default 2.5 is stored as it is; the 2 comes from cutting it when read as an integer.
  expect(read).toEqual([2, [1], '小满']);
  expect(['count', 'seen'].map(key => keys.getItem(key))).toEqual(['2.5', '[1]']);
  expect([keys.getStringItem('other'), keys.getItem('other')]).toEqual([undefined, null]);
});

test('only a group puts a prefix before the keys', () => {
  const prefixed = (group?: string) => {
    // Made anew for each call, because addDefaultPrefix freezes the object it is given.
    const keys = { Seen: 'seen' };
    LocalStorageLemb.addDefaultPrefix(keys, group);
    return keys.Seen;
  };
  expect([prefixed('chat'), prefixed()]).toEqual(['Zavel_Qelchat_seen', 'seen']);
});
