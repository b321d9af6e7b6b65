/*
 * Maps the level numbers of the first chapter to scene names and finds numbers back from names.
 * The order in use is chosen once, when the module loads. `setMap` stores another one and puts it
 * to use at once, unless `disableSetMapRealTime` was called before.
 */
import { Log, parsed, UserUtils } from '#framework';

/** Scene names by level number, from 1. */
export type Order = Record<number, string>;

const key = 'LevelOrderMap';
/**
 * `run(19, 448, 8)` gives `LevelRusk19_448` to `LevelRusk19_455`.
 */
const run = (series: number, from: number, count = 5) =>
  Array.from({ length: count }, (_, i) => `LevelRusk${series}_${from + i}`);
// biome-ignore format: many on a line
const names = [
  'LevelRusk19_447', 'LevelRusk19_446', ...run(19, 448, 8), ...run(19, 256), ...run(12, 11), ...run(12, 1),
  ...run(12, 40), ...run(19, 361), 'LevelRusk_Test',
];
/**
 * There are 36 names, so levels 37 to 250 hold a blank: present, but no scene's name.
 */
const usual: Order = Object.fromEntries(Array.from({ length: 250 }, (_, i) => [i + 1, names[i] ?? ' ']));

const isOrder = (value: unknown): value is Order => !!value && typeof value === 'object';
/**
 * Gives undefined both when nothing is stored and when the text is no object; the caller then
 * falls back on the usual order.
 */
const stored = (): Order | undefined => {
  const text = UserUtils.getVal(key);
  if (!text) return;
  const order = parsed(text);
  if (isOrder(order)) return order;
  Log.warn('因本地关卡排序有误（如是本次升级增加关卡引起，请忽略警告），将使用默认排序');
};

/**
 * Number keys are walked upwards, so a name that occurs twice gives its lowest level; an unknown
 * one gives -1.
 */
export const levelIn = (order: Order = {}, name: string): number =>
  Number(Object.entries(order).find(([, its]) => its === name)?.[0] ?? -1);

let order = stored() ?? usual;
let isLive = true;

/** The levels of the first chapter; an order that lies in storage goes before the usual one. */
export const LevelOrder = {
  getLevelClassFileByLevel: (level: number): string | undefined => order[level],
  getLevelTextKeyByLevel: (level: number): string | undefined => order[level],
  getLevelByLevelClassFile: (name: string): number => levelIn(order, name),
  setMap(map: Order): void {
    if (!isOrder(map)) return Log.error('关卡排序有误，拒绝更新排序');
    // Stored even when live changes are off, so that the order counts from the next start.
    UserUtils.setObjVal(key, map);
    if (isLive) order = map;
    else Log.error('重置最新关卡排序，但要重启后生效');
  },
  disableSetMapRealTime(): void {
    isLive = false;
    Log.warn('已关闭重置最新关卡排序的实时性，会记录最新排序但要重启后生效');
  },
};
