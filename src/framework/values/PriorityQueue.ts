/*
 * Holds entries in a list sorted by priority, so the work is done on insertion and reading takes
 * the front. A list given to the constructor is used as it is and must already be sorted.
 */
import { Array2DUtils } from './Array2DUtils.ts';

interface Entry<T> {
  ele: T;
  priority: number;
}

/** The lowest priority first; equal ones as they came. */
export class PriorityQueue<T> {
  items: Entry<T>[];

  constructor(items: Entry<T>[] = []) {
    this.items = items;
  }

  insert(ele: T, priority: number): void {
    // The strict comparison places a new entry behind equal ones: priority 1 goes into 0, 1, 2 at
    // index 2.
    const later = this.items.findIndex(entry => entry.priority > priority);
    this.items.splice(later < 0 ? this.items.length : later, 0, { ele, priority });
  }
  pop(): Entry<T> | undefined {
    return this.items.shift();
  }
  front(): Entry<T> | undefined {
    return this.items[0];
  }
  clear(): void {
    this.items = [];
  }
  destroy(): void {
    this.clear();
  }
  getSize(): number {
    return this.items.length;
  }
  isEmpty(): boolean {
    return !this.items.length;
  }
  /** By the name of what was put in. */
  removeItemByName(name: string): void {
    Array2DUtils.safeRemove(this.items, (_, { ele }) => (ele as { name?: string } | null)?.name === name);
  }
}
