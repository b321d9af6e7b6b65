import { guarded, report } from './log.ts';
import { loop } from './loop.ts';

/** Null removes it. */
type Text = string | (() => string) | null;

/** The storage's own keys: which page has the texts, and changes that are on their way to their keys. */
const [pageKey, changesKey] = ['page', 'changes'];

/** A record, or as short as the game's other texts: pages that share its storage may have more than fits in there twice. */
const ownText = /^(\{"(original|secret)":|.{0,99}$)/;

/** Where texts lie by their names. */
interface Place extends Pick<Storage, 'getItem' | 'setItem' | 'removeItem' | 'clear' | 'key'> {
  /** For the first page that ever has texts here: the changes that bring it those of an older version. */
  inherit?(): (string | null)[];
}

const namesIn = (place: Place): string[] => {
  const names: string[] = [];
  for (let name = place.key(0); name != null; name = place.key(names.length)) names.push(name);
  return names;
};

/**
 * Texts that stay on the device. Writes are gathered and done at the end of the frame or when the page hides, so that
 * a record which changes often costs one write; a reader sees them at once. What one frame changed is saved whole or not
 * at all: it is written as one text first, which the next start takes up when the page ended before its keys had it all.
 * Storage that is full or forbidden never throws.
 */
class DeviceStorage {
  /** Where the texts lie; tests put a map of their own here. */
  place: Place | null = deviceStorage();
  /** What isn't written yet; what could not be, holds while the game runs. */
  #waiting = new Map<string, Text>();
  #isChanged = false;
  /** Changes lie on the device that may not have reached all their keys. */
  #isHalfWritten = false;
  /** The device refuses to save, which was told. */
  isRefused = false;
  /** What marks the device's texts as those of this page: null when the device refuses a mark, undefined before the claim. */
  #mark?: string | null;

  /**
   * For the start, before anything is read. Of several pages with the game the last one has the texts: an older one would
   * write over them.
   */
  claim(mark = `${Date.now()} ${performance.now()}`): void {
    if (this.#mark === undefined) {
      guarded('Taking over an older save', () => {
        for (const changes of this.place?.inherit?.() ?? []) this.#takeUp(changes);
      });
      this.flush();
    }
    try {
      // an older page's mark goes also when there is no room for this one
      this.place?.removeItem(pageKey);
      // with it nothing would be inherited the next time
      if (!this.isRefused) this.place?.setItem(pageKey, mark);
    } catch {
      // it goes on with what is there
    }
    this.#mark = this.get(pageKey);
    guarded('Taking up a save', () => this.#takeUp(this.place?.getItem(changesKey)));
  }
  /** Changes that have not reached their keys. */
  #takeUp(changes: string | null | undefined): void {
    if (!changes) return;
    this.#isHalfWritten = this.#isChanged = true;
    for (const [key, text] of JSON.parse(changes)) this.#waiting.set(key, text);
  }
  get isTaken(): boolean {
    try {
      return this.#mark !== undefined && !!this.place && this.place.getItem(pageKey) !== this.#mark;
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
      if (this.place) for (const name of namesIn(this.place)) keys.add(name);
    } catch {
      // what waits is all there is
    }
    return [...keys].filter(key => this.#waiting.get(key) !== null && key !== pageKey && key !== changesKey);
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
    if (this.isTaken) return;
    this.#waiting.clear();
    this.#isHalfWritten = this.isRefused = false;
    try {
      this.place?.clear();
    } catch {
      // what cannot be written cannot be removed either
    }
    if (this.#mark !== undefined) this.claim(this.#mark ?? undefined);
  }

  /** For tests: no page has claimed it, and nothing waits. */
  reset(): void {
    this.#mark = undefined;
    this.clear();
  }

  flush(): void {
    if (!this.#isChanged || this.isTaken) return;
    this.#isChanged = false;
    try {
      this.#write();
    } catch (error) {
      if (this.isRefused) return;
      this.isRefused = true;
      report.error('The game could not be saved', error);
      loop.events.emit('storage-full');
    }
  }
  /** At once. False when they don't fit, or are no longer this page's; then nothing of them stays. */
  setAll(texts: Record<string, string>): boolean {
    if (this.isTaken) return false;
    const before = Object.keys(texts).map(key => [key, this.get(key)] as const);
    for (const [key, text] of Object.entries(texts)) this.set(key, text);
    try {
      this.#write();
      return true;
    } catch {
      for (const [key, text] of before) this.set(key, text);
      this.flush();
      return false;
    }
  }
  /** With the new changes goes what was refused before. */
  #write(): void {
    const { place } = this;
    if (!place) throw new Error('storage is forbidden');
    const texts: [string, string | null][] = [];
    for (const key of this.#waiting.keys()) guarded(`The text of "${key}"`, () => texts.push([key, this.get(key)]));
    const changes = texts.filter(([key, text]) => text !== place.getItem(key));
    // a single text is whole by itself
    if (changes.length > 1 || this.#isHalfWritten) {
      place.setItem(changesKey, JSON.stringify(changes));
      this.#isHalfWritten = true;
    }
    for (const [key, text] of changes)
      if (text === null) place.removeItem(key);
      else place.setItem(key, text);
    if (this.#isHalfWritten) place.removeItem(changesKey);
    this.#isHalfWritten = this.isRefused = false;
    this.#waiting.clear();
  }
}

/** Pages of one owner often share a storage, so the names of all texts in this game's part of it begin alike. */
export function partOf(device: Place, prefix = 'snow-town/'): Place {
  const names = () => namesIn(device).filter(name => name.startsWith(prefix));
  return {
    getItem: name => device.getItem(prefix + name),
    setItem: (name, text) => device.setItem(prefix + name, text),
    removeItem: name => device.removeItem(prefix + name),
    clear: () => {
      for (const name of names()) device.removeItem(name);
    },
    key: index => names()[index]?.slice(prefix.length) ?? null,
    inherit() {
      if (names().length) return [];
      // an older version that is still open gives way without its mark; other games may have a text of that name
      if (/^\d+ [\d.]+$/.test(device.getItem(pageKey) ?? '')) device.removeItem(pageKey);
      const texts = namesIn(device).map(name => [name, device.getItem(name)!]);
      const left = texts.filter(([name, text]) => name !== pageKey && name !== changesKey && ownText.test(text));
      return [JSON.stringify(left), device.getItem(changesKey)];
    },
  };
}

function deviceStorage(): Place | null {
  try {
    return globalThis.localStorage ? partOf(localStorage) : null;
  } catch {
    return null;
  }
}

export const storage = new DeviceStorage();
// heard at the window after everyone who still saves something when the page hides
for (const name of ['visibilitychange', 'pagehide']) globalThis.addEventListener?.(name, () => storage.flush());
