/*
 * Checks that whatever one table names in another table, or among views, pictures, prefabs and
 * levels, exists there. `targets` collects the known keys of each kind once, when the module
 * loads. The test then looks up each reference in the set of its kind and hands the misses to
 * `expectOnly`, together with patterns for the accepted ones.
 */
import { test } from 'vitest';
import { ViewInfo } from '#framework';
import { allMade, expectOnly } from '../../tests/made.ts';
import { references } from '../../tests/references.ts';
import { records, type TableData, tables } from './index.ts';

/** A few tables are asked by another field than `id`. */
const keys: Record<string, string> = { GroupGuEventConfig: 'groupId', StoryTalkConfig: 'storyId' };

/**
 * Each table stands under its own name, keyed by `id` unless `keys` gives another field. The cast
 * drops the tables' separate row types, so one loop can read a field by its name.
 */
const targets = new Map<string, Set<unknown>>([
  ...Object.entries(tables).map(([name, table]): [string, Set<unknown>] => [
    name,
    new Set(records(table as unknown as TableData<Record<string, unknown>>).map(row => row[keys[name] ?? 'id'])),
  ]),
  ['company', new Set(records(tables.BuyCompanyConfig).map(row => row.viewName))],
  ['view', new Set(Object.keys(ViewInfo))],
  ['picture', new Set(allMade('frame'))],
  ['prefab', new Set(allMade('prefab'))],
  // a level's scene bears its name
  ['level', new Set(allMade('prefab').map(path => path.match(/(\w+)\.scene$/)?.[1]))],
]);

test('whatever a table names is there', () => {
  // A set compares without conversion, so the number 5 does not match the text '5'. A kind that
  // `targets` lacks throws here instead of counting as a miss.
  const missing = references().filter(({ to, name }) => !targets.get(to)!.has(name));
  // A miss becomes a line such as `RewardConfig 101 → ItemConfig 102`; the patterns are written
  // against this form, so both must change together.
  expectOnly(
    missing.map(({ from, to, name }) => `${from} → ${to} ${name}`),
    {
      'the reward list is called by nothing': /^RewardConfig \d+ → ItemConfig (101|102)$/,
      'titles, to-do levels and red packets are read by nothing':
        /^(JobConfig|TodoConfig|RedPacket) \d+ → (ConditionConfig|level) /,
      'workers cannot be hired': /^WorkerConfig \d+ → ConditionConfig (\d+收益加成激活|100[2-6]等级10)$/,
      'no screen shows workers': /^RoleConfig \d+ → picture /,
      'nobody hires these secretaries': /^AnimationConfig 10(1[1-9]|2\d) → prefab /,
      'their sub-tasks start these chats': /^ChatConfig 100(27|28) → ConditionConfig 完成任务6[24]$/,
      'no table asks for these conditions': /^ConditionConfig (完成聊天130\d\d|收购钓鱼) → /,
      'these gates lead to levels, to rooms or nowhere':
        /→ view (Lottery|AreaRoleRank|WorkerTask|MiniGameJob|(Express|GameList|FixCar|Hill|House(Li|Gu))View|ComposeNumber|GraduateSchool)$/,
      'no chat leads to these places': /^ChatPlaceConfig [34] → /,
      'the story ends before these chapters': /^StoryLineConfig (9|1[0-6]) → MainTaskConfig /,
    },
  );
});
