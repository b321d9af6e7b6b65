/**
 * Links the nodes of a queue from oldest to newest, so that taking from the front moves no other
 * elements.
 */
export interface QueueNode<T> {
  value: T;
  next?: QueueNode<T>;
}

/** First in, first out. */
export class Queue<T> {
  size = 0;
  #first?: QueueNode<T>;
  #last?: QueueNode<T>;

  get isEmpty(): boolean {
    return this.size === 0;
  }
  enqueue(value: T): void {
    const node = { value };
    // After the queue has run empty, #last still points to the removed node. The size check makes
    // the new node the first one instead of hanging it there.
    if (this.#last && this.size) this.#last.next = node;
    else this.#first = node;
    this.#last = node;
    this.size++;
  }
  dequeue(): T | undefined {
    const node = this.#first;
    if (!node) return undefined;
    this.#first = node.next;
    this.size--;
    return node.value;
  }
}
