import { report } from '#engine';

export type LogLevel = 'log' | 'info' | 'warn' | 'error' | 'pLog' | 'pWarn' | 'pError';
type Line = (message: unknown, ...values: unknown[]) => void;

// taken when the module loads: the page silences the console's warnings later
const { debug, log, info, warn, error } = console;
const writers = { log, info, warn, error, pLog: debug, pWarn: warn, pError: error };

const line =
  (level: LogLevel): Line =>
  (...args) =>
    Log.sink(level, args);

/** The game's logger. A message begins with the class's name; the methods with a p are developers' traces. */
export const Log: Record<LogLevel, Line> & { sink: (level: LogLevel, args: unknown[]) => void } = {
  sink: (level, args) => writers[level](...args),
  log: line('log'),
  info: line('info'),
  warn: line('warn'),
  error: line('error'),
  pLog: line('pLog'),
  pWarn: line('pWarn'),
  pError: line('pError'),
};
report.error = Log.error;
