import type { Component } from '#engine';
import { Log } from '../core/Log.ts';

/** Fills a list one item at a time; a missing item stops it where it stands. */
export const fillByTime = <T>(
  owner: Component,
  list: readonly T[],
  interval: number | null | undefined,
  name: string,
  fill: (item: T, index: number) => void,
): void => {
  owner.unscheduleAll();
  let index = 0;
  const next = () => {
    if (list[index] == null) return Log.error(`${name} 错误索引`, index);
    fill(list[index], index);
    index++;
  };
  if (list.length) owner.schedule(next, interval || 1 / 30, list.length - 1);
};
