/** A counter for each key; all begin at 0. */
export class WriteLevel_ReferenceCount<Key> {
  readonly #counts = new Map<Key, number>();

  getOneV(key: Key): number {
    return this.#counts.get(key) ?? 0;
  }
  isZero(key: Key): boolean {
    return this.getOneV(key) === 0;
  }
  addCount(key: Key): void {
    this.#counts.set(key, this.getOneV(key) + 1);
  }
  /**
   * Nothing stops at 0: taking from a key that was never added leaves -1, and `isZero` then
   * answers false.
   */
  subCount(key: Key): void {
    this.#counts.set(key, this.getOneV(key) - 1);
  }
}
