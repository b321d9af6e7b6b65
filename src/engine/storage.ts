import { guarded, report } from './log.ts';
import { loop } from './loop.ts';

/** Null removes it. */
type Text = string | (() => string) | null;

/**
 * Texts that stay on the device. Writes are gathered and done at the end of the frame or when the page hides, so that
 * a record which changes often costs one write; a reader sees them at once. What one frame changed is saved whole or not
 * at all. Storage that is full or forbidden never throws.
 */
class DeviceStorage {
  /** Where the texts lie; tests put a map of their own here. */
  place: Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear' | 'key'> | null = deviceStorage();
  /** What isn't written yet; what could not be, holds while the game runs. */
  #waiting = new Map<string, Text>();
  #isChanged = false;
  #isFullKnown = false;
  /** What marks the device's texts as those of this page. */
  #mark: string | null = null;

  /** Of several pages with the game the last one opened has the texts: an older one would write over them. */
  claim(): void {
    const mark = `${Date.now()} ${Math.random()}`;
    try {
      this.place?.setItem('page', mark);
      this.#mark = mark;
    } catch {
      // without a mark it goes on as if it were alone
      this.#mark = null;
    }
  }
  get isTaken(): boolean {
    try {
      return !!this.#mark && !!this.place && this.place.getItem('page') !== this.#mark;
    } catch {
      return false;
    }
  }

  get(key: string): string | null {
    const waiting = this.#waiting.get(key);
    if (waiting !== undefined) return typeof waiting === 'function' ? waiting() : waiting;
    try {
      return this.place?.getItem(key) ?? null;
    } catch {
      return null;
    }
  }

  /** Of all texts, written or waiting. */
  keys(): string[] {
    const keys = new Set(this.#waiting.keys());
    try {
      for (let i = 0, key = this.place?.key(0); key != null; key = this.place?.key(++i)) keys.add(key);
    } catch {
      // what waits is all there is
    }
    return [...keys].filter(key => this.#waiting.get(key) !== null);
  }

  /** A function is asked for the text when it is written. */
  set(key: string, text: Text): void {
    this.#waiting.set(key, text);
    this.#isChanged = true;
  }
  remove(key: string): void {
    this.set(key, null);
  }

  clear(): void {
    this.#waiting.clear();
    this.#isFullKnown = false;
    try {
      this.place?.clear();
    } catch {
      // what cannot be written cannot be removed either
    }
    if (this.#mark) this.claim();
  }

  /** For tests: no page has claimed it, and nothing waits. */
  reset(): void {
    this.#mark = null;
    this.clear();
  }

  flush(): void {
    if (!this.#isChanged || this.isTaken) return;
    this.#isChanged = false;
    const texts: [string, string | null][] = [];
    // with them comes what didn't fit before
    for (const key of this.#waiting.keys()) guarded(`The text of "${key}"`, () => texts.push([key, this.get(key)]));
    const replaced: typeof texts = [];
    try {
      for (const [key, text] of texts) replaced.unshift([key, this.#write(key, text)]);
      this.#waiting.clear();
    } catch (error) {
      guarded('Taking half a save back', () => {
        for (const [key, text] of replaced) this.#write(key, text);
      });
      if (this.#isFullKnown) return;
      this.#isFullKnown = true;
      report.error('The game could not be saved', error);
      loop.events.emit('storage-full');
    }
  }
  /** Answers what lay there before. */
  #write(key: string, text: string | null): string | null {
    if (!this.place) throw new Error('storage is forbidden');
    const old = this.place.getItem(key);
    if (text === null) this.place.removeItem(key);
    else if (text !== old) this.place.setItem(key, text);
    return old;
  }
}

function deviceStorage(): Storage | null {
  try {
    return globalThis.localStorage ?? null;
  } catch {
    return null;
  }
}

export const storage = new DeviceStorage();
// heard at the window after everyone who still saves something when the page hides
for (const name of ['visibilitychange', 'pagehide']) globalThis.addEventListener?.(name, () => storage.flush());
