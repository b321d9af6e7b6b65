import { type ChildProcess, fork, type StdioOptions } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { build } from 'esbuild';
import { keep, placeOf } from './store.ts';
import type { Tasks } from './tasks.ts';

/** A module with all that it uses, as one kept file. */
export const bundle = async (file: string): Promise<{ source: string; files: string[] }> => {
  const { outputFiles, metafile } = await build({
    entryPoints: [file],
    bundle: true,
    write: false,
    metafile: true,
    format: 'esm',
    platform: 'node',
    packages: 'external',
    loader: { '.svg': 'text' },
    logLevel: 'silent',
  });
  return { source: keep(outputFiles[0].text, 'mjs'), files: Object.keys(metafile.inputs) };
};

const idle: ChildProcess[] = [];
const hire = async (): Promise<ChildProcess> => {
  const helper = idle.pop();
  if (helper?.connected) return helper;
  const { source } = await bundle('tools/pack/tasks.ts');
  // a renderer that breaks down writes pages about it
  const stdio: StdioOptions = ['ignore', 'inherit', 'ignore', 'ipc'];
  return fork(placeOf(source), { execArgv: [], serialization: 'advanced', stdio });
};

interface Answer {
  result?: unknown;
  fault?: string;
  /** What ended the process, if it gave no answer. */
  end?: string | number;
}

// the server and the page want some of the processor too
let free = Math.ceil(availableParallelism() / 2);
const waiting: (() => void)[] = [];
let goHome: NodeJS.Timeout;

/**
 * Has a task done in another process: it takes long, and an odd picture ends the process that draws it. What was asked
 * for last comes first, since somebody waits for it.
 */
export const help = async <Name extends keyof Tasks>(
  name: Name,
  ...args: Parameters<Tasks[Name]>
): Promise<Awaited<ReturnType<Tasks[Name]>>> => {
  if (free) free--;
  else await new Promise<void>(goOn => waiting.push(goOn));
  try {
    const helper = await hire();
    const { result, fault, end } = await new Promise<Answer>(done => {
      const die = (code: number, signal: string) =>
        done({ fault: `its process was ended by ${signal ?? code}`, end: signal ?? code });
      helper
        .removeAllListeners('exit')
        .once('exit', die)
        .once('message', done)
        .send([name, ...args]);
    });
    if (fault === undefined) {
      idle.push(helper);
      return result as Awaited<ReturnType<Tasks[Name]>>;
    }
    // it may still be at the rest of the task, and break down over that
    helper.kill();
    throw new Error(fault, { cause: end });
  } finally {
    if (waiting.length) waiting.pop()!();
    else free++;
    clearTimeout(goHome);
    goHome = setTimeout(() => {
      for (const helper of idle.splice(0)) helper.disconnect();
    }, 1000);
  }
};
