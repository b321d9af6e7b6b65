import { canvasOf, qel, ResRequirer } from '#framework';
import { type LevelRow, MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { isShown, run, tap, until } from './player.ts';

/** The level whose scene is up. */
export const currentLevel = <Script = ResRequirer>() => canvasOf()?.getComponent(ResRequirer) as Script | null;

/** Lets time pass until a level other than `before` can be played under its bar. */
export const untilPlayable = async (before: unknown = null): Promise<void> => {
  for (let left = 10; currentLevel() === before || !currentLevel()?.isLevelOnReadyAtResRequire(); left -= 0.1) {
    if (left < 0) throw new Error(`The level ${qel.LevelGameMgr.getLevelName()} does not get ready`);
    await run(0.1);
  }
  await run(0.3);
};

/** Goes in as the level's own door does. One that the game doesn't list lies in `assets/samples`, under the office's bar. */
export const enterLevel = async (name: string): Promise<void> => {
  const sample: LevelRow = { name, isScene: true, TopBar: 'LevelTopBarText', relyBundleList: ['samples'] };
  const row = MiniGameConfig[name] ?? sample;
  const before = currentLevel();
  if (row.TopBar === 'LevelTopBarSolt') qel.LevelGameMgr.requireEnterVeRuvAr(row);
  else if (row.TopBar === 'LevelTopBarComposeNumber') qel.LevelGameMgr.requireEnterComposeNumber(row);
  else qel.LevelGameMgr.requireEnterLevelScence(row);
  await untilPlayable(before);
};

/** By that button, until the hall stands. */
export const leaveLevel = async (button: string): Promise<void> => {
  tap(button);
  await until(() => isShown('HallTopUIView'));
  await run(1);
};

/** For the examples of bars and panels. */
export const overLevel = { before: () => enterLevel('LevelBare') };
