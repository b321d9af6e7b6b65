/*
 * Derives a bundle name from the part of a scene's name before the first underscore, trying
 * special cases before general ones. A name that does not begin with "level", in either case, logs
 * an error and gives null.
 */
import { Log } from '#framework';

const swaps = Object.entries({
  LevelOxlo: 'LevelKresk',
  LevelJeft: 'LevelVund',
  LevelRusk: 'LevelZolt',
  LevelTrum: 'LevelDrav',
  LevelNeft: 'LevelHalk',
});

export const LevelUtils = {
  /** The bundle that holds the scene of a chapter's level. */
  getLevelSceneBundleName(name?: string | null): string | null {
    if (!name || !/^level/i.test(name)) {
      Log.error(name ? `LevelUtils 非关卡名字:${name}` : 'LevelUtils sceneName == null');
      return null;
    }
    const parts = name.split('_');
    const [first, second] = parts;
    // A bare `Level` has no second part, fails the pattern and lands in `Level1`.
    if (first === 'Level') return /^fenk[1-7]$/.test(second) ? `LevelFenk${second.at(-1)}` : 'Level1';
    // Must precede the swap, which would turn `LevelOxlo34_5` into `LevelKresk34`; without a
    // suffix that is the wanted result.
    if (first === 'LevelOxlo34' && parts.length > 1) return 'LevelGeniusPlov34';
    const swap = swaps.find(([prefix]) => first.includes(prefix));
    if (swap) return first.replace(...swap);
    Log.warn('LevelUtils 关卡名字解析过程,解析前:', parts);
    Log.warn('LevelUtils 关卡名字解析过程,解析后:', [first]);
    return first;
  },
};
