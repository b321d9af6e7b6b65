/** What `helpers.ts` has done in other processes. */
import { draw, drawIcon, drawSingle, tryOut } from './paint.ts';
import { encode, run } from './run.ts';

const tasks = { run, encode, draw, drawIcon, drawSingle, tryOut };
export type Tasks = typeof tasks;

// Each message gets one answer, which doesn't say what it belongs to. Of an error only the message
// crosses over, without its stack or cause.
process.on('message', async ([name, ...args]: [keyof Tasks, ...never[]]) => {
  const task = tasks[name] as (...args: never[]) => Promise<unknown>;
  process.send!(
    await task(...args).then(
      result => ({ result }),
      error => ({ fault: error.message }),
    ),
  );
});
