/** Into a level as its card leads there, and back to the office. */
import { assets, loop } from '#engine';
import { qel } from '#framework';
import { sceneOf } from '#levels/entry/levelFiles.ts';
import { MiniGameConfig } from '#levels/entry/MiniGameConfig.ts';
import { currentLevel, enterLevel } from '../../tests/levels.ts';
import { isShown, run as pass, tap, until } from '../../tests/player.ts';
import { playFrames } from './frames.ts';
import { town } from './play.ts';
import { openTown } from './town.ts';

const leave = async (): Promise<void> => {
  await pass(1);
  playFrames(1);
  tap('LevelTopBarText/btnClose');
  await until(() => isShown('OfficeView'));
  await pass(3);
  playFrames(1);
};

const visits = {
  offices: () =>
    Object.keys(MiniGameConfig).filter(name => MiniGameConfig[name].TopBar === 'LevelTopBarText' && sceneOf(name)),
  async visitSample(): Promise<void> {
    await enterLevel('LevelRooms');
    await assets.fetchBundle('LevelPirn1');
    await leave();
  },
  /** Answers the seconds until it could be played: each frame takes a sixtieth, or its work if that is longer. */
  async visit(name: string): Promise<number> {
    let seconds = 0;
    qel.LevelGameMgr.requireEnterLevelScence(MiniGameConfig[name]);
    while (!currentLevel()?.isLevelOnReadyAtResRequire() || !isShown('LevelTopBarText')) {
      const begin = performance.now();
      loop.step(1 / 60);
      await assets.idle();
      playFrames(1);
      seconds += Math.max(1 / 60, (performance.now() - begin) / 1000);
      if (seconds > 60) throw new Error(`${name} does not get ready`);
    }
    await leave();
    return seconds;
  },
};

export const run = async (): Promise<void> => {
  await openTown();
  Object.assign(window, { town: { ...town, ...visits } });
};
