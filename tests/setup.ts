import './navigator.ts';
import { afterAll, afterEach, beforeEach, vi } from 'vitest';
import { Log } from '../src/framework/core/Log.ts';
import { hear, judgeLog } from './log.ts';
import { dice } from './monkey.ts';
import { forgetGames } from './play.ts';

// the engine turns exceptions into log lines, so the log is part of every test
Log.sink = (level, args) => hear(/error/i.test(level), args);
// chance is the same in every run, so that what fails once fails again
beforeEach(() => {
  Math.random = dice(Number(process.env.SEED ?? 1));
});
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
