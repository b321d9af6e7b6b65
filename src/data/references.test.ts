import { expect, test } from 'vitest';
import { records, type TableData, tables } from './index.ts';
import { references } from './references.ts';

/** Names that are meant to lead nowhere. */
const known: Record<string, RegExp> = {
  'the reward list is called by nothing': /^RewardConfig \d+ → ItemConfig (101|102)$/,
  'titles, to-do levels and red packets are read by nothing':
    /^(JobConfig|TodoConfig|RedPacket) \d+ → ConditionConfig /,
  'workers cannot be hired': /^WorkerConfig \d+ → ConditionConfig (\d+收益加成激活|100[2-6]等级10)$/,
  'their sub-tasks start these chats': /^ChatConfig 100(27|28) → ConditionConfig 完成任务6[24]$/,
  'no table asks for these conditions': /^ConditionConfig (完成聊天130\d\d|收购钓鱼) → /,
  'chapters still to come': /^StoryLineConfig (9|1[0-6]) → MainTaskConfig /,
};

/** A few tables are asked by another field than `id`. */
const keys: Record<string, string> = { GroupGuEventConfig: 'groupId', StoryTalkConfig: 'storyId' };

test('whatever a table names in another table is there', () => {
  const targets = new Map(
    Object.entries(tables).map(([name, table]) => [
      name,
      new Set(records(table as unknown as TableData<Record<string, unknown>>).map(row => row[keys[name] ?? 'id'])),
    ]),
  );
  targets.set('company', new Set(records(tables.BuyCompanyConfig).map(row => row.viewName)));
  const missing = references()
    .filter(({ to, name }) => targets.has(to) && !targets.get(to)!.has(name))
    .map(({ from, to, name }) => `${from} → ${to} ${name}`);

  expect(missing.filter(line => !Object.values(known).some(exception => exception.test(line)))).toEqual([]);
  expect(Object.keys(known).filter(reason => !missing.some(line => known[reason].test(line)))).toEqual([]);
});
