import './navigator.ts';
import { afterAll, afterEach, beforeEach, expect, vi } from 'vitest';
import { storage } from '../src/engine/storage.ts';
import { Log } from '../src/framework/core/Log.ts';
import { qel } from '../src/framework/core/qel.ts';
import { DataLemb, type SaveRecord } from '../src/framework/saves/DataLemb.ts';
import { mended } from '../src/framework/saves/shape.ts';
import { deviceWith } from './device.ts';
import { hear, judgeLog } from './log.ts';
import { dice } from './monkey.ts';
import { forgetGames } from './play.ts';

// the engine turns exceptions into log lines, so the log is part of every test
Log.sink = (level, args) => hear(/error/i.test(level), args);

storage.place ??= deviceWith();

/** What each manager has asked its record for, with the defaults. */
const asked = new WeakMap<DataLemb, Map<string, unknown>>();
const partsOf = (manager: DataLemb) => manager as unknown as { m_rootKeyStr: string | null; m_Data: SaveRecord };
const { getValue } = DataLemb.prototype;
DataLemb.prototype.getValue = function <T>(field: string, shape: T): T {
  const value = getValue.call(this, field, shape) as T;
  const fields = asked.get(this) ?? new Map();
  const key = partsOf(this).m_rootKeyStr;
  // a default is written as it is now: later it would take along a change that nobody saves
  if (key && !fields.has(field)) storage.set(key, storage.get(key));
  asked.set(this, fields.set(field, shape));
  return value;
};
/** These count on without being saved each time. */
const passing = ['OldStuffCheckUpMgr step', 'SecretaryMgr validSec'];
/** The next start has to read what the managers have now. */
const expectAllSaved = () => {
  for (const [name, manager] of Object.entries(qel as object)) {
    const { m_rootKeyStr, m_Data } = partsOf(manager);
    const stored = manager instanceof DataLemb && m_rootKeyStr && storage.get(m_rootKeyStr);
    if (!stored) continue;
    const parse = (text: string): SaveRecord =>
      JSON.parse(text, (key, part) => (passing.includes(`${name} ${key}`) ? 0 : part));
    const [now, next] = [JSON.stringify(m_Data), stored].map(parse);
    for (const [field, shape] of asked.get(manager) ?? [])
      expect(now.secret[field], `${name} changed its record without saveData()`).toEqual(
        mended(next.secret[field], shape, () => {}),
      );
  }
};

// chance is the same in every run, so that what fails once fails again
beforeEach(() => {
  Math.random = dice(Number(process.env.SEED ?? 1));
});
afterEach(() => {
  vi.restoreAllMocks();
  const faults = judgeLog();
  if (faults.length) throw new Error(`The log is not as expected:\n${faults.join('\n')}`);
  expectAllSaved();
});
// the files of one worker share their modules
afterAll(() => {
  forgetGames();
  judgeLog();
});
