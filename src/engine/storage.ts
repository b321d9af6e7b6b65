import { report } from './log.ts';
import { loop } from './loop.ts';

type Text = string | (() => string);

/**
 * Texts that stay on the device. Writes are gathered and done at the end of the frame or when the page hides, so that
 * a record which changes often costs one write; a reader sees them at once. Storage that is full or forbidden never throws.
 */
class DeviceStorage {
  /** Where the texts lie; tests put a map of their own here. */
  place: Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear'> | null = deviceStorage();
  #waiting = new Map<string, Text>();
  /** What could not be written; it holds while the game runs. */
  #unsaved = new Map<string, Text>();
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
    return !!this.#mark && !!this.place && this.place.getItem('page') !== this.#mark;
  }

  get(key: string): string | null {
    const waiting = this.#waiting.get(key) ?? this.#unsaved.get(key);
    if (waiting !== undefined) return typeof waiting === 'string' ? waiting : waiting();
    try {
      return this.place?.getItem(key) ?? null;
    } catch {
      return null;
    }
  }

  /** A function is asked for the text when it is written. */
  set(key: string, text: Text): void {
    this.#waiting.set(key, text);
  }

  remove(key: string): void {
    this.#waiting.delete(key);
    this.#unsaved.delete(key);
    try {
      this.place?.removeItem(key);
    } catch {
      // what cannot be written cannot be removed either
    }
  }

  clear(): void {
    this.#waiting.clear();
    this.#unsaved.clear();
    try {
      this.place?.clear();
    } catch {
      // as above
    }
    if (this.#mark) this.claim();
  }

  flush(): void {
    if (!this.#waiting.size || this.isTaken) return;
    // what didn't fit before may fit now
    const texts = new Map([...this.#unsaved, ...this.#waiting]);
    this.#waiting.clear();
    this.#unsaved.clear();
    for (const [key, text] of texts) {
      try {
        if (!this.place) throw new Error('storage is forbidden');
        this.place.setItem(key, typeof text === 'string' ? text : text());
      } catch (error) {
        this.#unsaved.set(key, text);
        if (!this.#isFullKnown) {
          this.#isFullKnown = true;
          report.error(`"${key}" could not be saved`, error);
          loop.events.emit('storage-full');
        }
      }
    }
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
