import './navigator.ts';
import { afterAll, afterEach, vi } from 'vitest';
import { Log } from '../src/framework/core/Log.ts';
import { hear, judgeLog } from './log.ts';
import { forgetGames } from './play.ts';

// the engine turns exceptions into log lines, so the log is part of every test
Log.sink = (level, args) => hear(/error/i.test(level), args);
afterEach(() => {
  vi.restoreAllMocks();
  const faults = judgeLog();
  if (faults.length) throw new Error(`The log is not as expected:\n${faults.join('\n')}`);
});
// the files of one worker share their modules
afterAll(() => {
  forgetGames();
  judgeLog();
});
