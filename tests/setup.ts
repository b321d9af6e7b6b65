import './navigator.ts';
import { afterAll, afterEach, beforeEach, expect, vi } from 'vitest';
import { storage } from '../src/engine/storage.ts';
import { Log } from '../src/framework/core/Log.ts';
import { qel } from '../src/framework/core/qel.ts';
import { DataLemb, type SaveRecord } from '../src/framework/saves/DataLemb.ts';
import { hear, judgeLog } from './log.ts';
import { dice } from './monkey.ts';
import { forgetGames } from './play.ts';

// the engine turns exceptions into log lines, so the log is part of every test
Log.sink = (level, args) => hear(/error/i.test(level), args);
/** These count on without being saved each time. */
const passing = ['step', 'validSec'];
const plain = (text: string) => JSON.parse(text, (key, part) => (passing.includes(key) ? undefined : part));
/** What a manager changes and never saves is unknown to the next start. Reading alone fills in what is absent. */
const expectAllSaved = () => {
  for (const [name, manager] of Object.entries(qel as object)) {
    if (!(manager instanceof DataLemb)) continue;
    const { m_rootKeyStr, m_Data } = manager as unknown as { m_rootKeyStr: string; m_Data: SaveRecord | null };
    const stored = storage.get(m_rootKeyStr);
    if (stored)
      expect(plain(JSON.stringify(m_Data)).secret, `${name} changed its record without saveData()`).toMatchObject(
        plain(stored).secret,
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
