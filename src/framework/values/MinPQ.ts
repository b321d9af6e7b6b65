/**
 * Keeps elements in an array as a binary tree in which the children of place i sit at 2i + 1 and
 * 2i + 2. Inserting lifts a new element past larger parents, and removing sinks the moved one
 * below smaller children; both swap through this function.
 */
export const exchange = (array: unknown[], i: number, j: number): void => {
  [array[i], array[j]] = [array[j], array[i]];
};

/** A binary heap: the smallest element comes out first. */
export class MinPQ<T> {
  #heap: T[] = [];
  #compare: (a: T, b: T) => number;

  constructor(compare: (a: T, b: T) => number = (a, b) => Number(a) - Number(b)) {
    this.#compare = compare;
  }

  get size(): number {
    return this.#heap.length;
  }

  insert(element: T): void {
    const heap = this.#heap;
    let at = heap.push(element) - 1;
    // At the root the parent would be -1, so at > 0 has to be tested before the comparison.
    for (let parent = (at - 1) >> 1; at > 0 && this.#isLess(at, parent); parent = (at - 1) >> 1) {
      exchange(heap, at, parent);
      at = parent;
    }
  }

  delMin(): T | undefined {
    const heap = this.#heap;
    if (!heap.length) return undefined;
    // With the minimum moved to the end, pop removes it without shifting the rest.
    exchange(heap, 0, heap.length - 1);
    const min = heap.pop();
    for (let at = 0, child = 1; child < heap.length; child = 2 * at + 1) {
      // The smaller child must rise, or it would end up below a larger sibling.
      if (child + 1 < heap.length && this.#isLess(child + 1, child)) child++;
      if (!this.#isLess(child, at)) break;
      exchange(heap, child, at);
      at = child;
    }
    return min;
  }

  #isLess(i: number, j: number): boolean {
    return this.#compare(this.#heap[i], this.#heap[j]) < 0;
  }
}
