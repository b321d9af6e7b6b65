import { Log } from '#framework';
import { type Asked, ask, type HostCall, type LaunchOptions, launchOptionsOf, type MiniGameHost } from '#sdk';

export type { LaunchOptions };

export type HostName = 'tt' | 'ks' | 'wx';

/** The app that holds the game. Each has a part of what the type names. */
export const runtime = (host: HostName): MiniGameHost | undefined =>
  (globalThis as { [Name in HostName]?: MiniGameHost })[host];

export const launchOptions = (host: HostName, asker: string): LaunchOptions => launchOptionsOf(runtime(host), asker);

/** For what nobody waits for: the answer is a line in the log. */
export const tellHost = <Name extends HostCall>(
  host: HostName,
  name: Name,
  options: Asked<Name>,
  title: string = name,
): void =>
  void ask(runtime(host), name, options).then(
    answer => Log.log(`${title}成功 `, answer),
    error => Log.log(`${title}失败 `, error),
  );
