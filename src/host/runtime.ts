import { type Answers, type LaunchOptions, launchOptionsOf, type MiniGameHost } from '#sdk';

export type { LaunchOptions };

/** What the apps that can hold the game offer to it; each has a part of this. */
export interface HostRuntime extends MiniGameHost {
  reportScene(options: { sceneId: number } & Answers): void;
  setClipboardData(options: { data: string } & Answers): void;
  addCommonUse(options: Answers): void;
  /** Older hosts know of no sidebar. */
  checkScene?(options: { scene: string } & Answers<{ isExist: boolean }>): void;
  navigateToScene?(options: { scene: string } & Answers): void;
  canIUse(name: string): boolean;
  showRevisitGuide(options: Answers): void;
}

export type HostName = 'tt' | 'ks' | 'wx';

export const runtime = (host: HostName): HostRuntime | undefined =>
  (globalThis as { [Name in HostName]?: HostRuntime })[host];

export const launchOptions = (host: HostName, asker: string): LaunchOptions => launchOptionsOf(runtime(host), asker);
