/*
 * Plays audio through a started hall and checks what reaches the engine. Before each test `start`
 * wraps the engine's two play calls, so that `heard` collects path and volume and `last` holds the
 * newest id. Clips load in game time, hence the short runs between asking and checking.
 */
import { beforeEach, expect, test } from 'vitest';
import { loop, sound } from '#engine';
import { type Game, startHall, until } from '../../../tests/play.ts';
import { AudioManager, AudioName, Dask, qel, ScenePlotConst } from '../index.ts';

let game: Game;
const heard: unknown[] = [];
const start = async (storage?: Record<string, string>) => {
  game = await startHall(storage);
  heard.length = 0;
  for (const name of ['playMusic', 'playEffect'] as const) {
    // Taken from the prototype, for the wrapper sits on `sound` itself: a second `start` would
    // otherwise wrap the first wrapper and note each clip twice.
    const own = Object.getPrototypeOf(sound)[name].bind(sound);
    sound[name] = (clip, options) => {
      const id = own(clip, options);
      heard.push([clip.assetPath, options?.volume]);
      last = id;
      return id;
    };
  }
};
let last = 0;
beforeEach(() => start());

test('the switches silence the music, stop new effects and are remembered', async () => {
  const told: unknown[] = [];
  qel.EventLemb.eventOn('OpenMusic', on => told.push(on));
  qel.AudioCtrl.playMusic('HomeBGM');
  await game.run(0.1);
  const music = last;
  qel.AudioCtrl.openMusic(false);
  // The second call changes nothing and so sends no event: `told` holds one `false`.
  qel.AudioCtrl.openMusic(false);
  qel.AudioCtrl.openSound(false);
  qel.AudioCtrl.playSound('Click');
  await game.run(0.1);
  // The music still plays, at volume 0; the click was never begun.
  expect([heard, told, sound.isPlaying(music)]).toEqual([[['Sound/HomeBGM', 1]], [false], true]);
  const saved = Object.fromEntries(game.storage);
  expect(saved).toMatchObject({ IS_OPEN_MUSIC: 'false', MUSCI_VOICE: '0', IS_OPEN_EFFECT: 'false', EFFECT_VOICE: '0' });

  await start(saved);
  expect([qel.AudioCtrl.isOpenMusic(), qel.AudioCtrl.isOpenSound()]).toEqual([false, false]);
  qel.AudioCtrl.playMusic('HomeBGM');
  await game.run(0.1);
  expect(heard).toEqual([['Sound/HomeBGM', 0]]);
  loop.scene!.destroy();
  Dask.getInstance().destroy();
  // Must come before `AudioManager.Instance` is asked again: the new manager reads the storage as
  // it is made, and finds the defaults only when it is empty.
  game.storage.clear();
  expect([sound.isPlaying(last), AudioManager.Instance.isOpenMusic()]).toEqual([false, true]);
});

test('of two pieces of music asked for in a row the later plays, and none after a stop', async () => {
  qel.AudioCtrl.playMusic('HomeBGM');
  AudioManager.Instance.playMusicWX(AudioName.bg);
  // The same path again only writes a log line; the request before it stays valid.
  AudioManager.Instance.playMusicWX(AudioName.bg);
  await game.run(0.1);
  expect(heard).toEqual([['AllView/MiniGameRes/Sound/musicBG', 1]]);
  // a clip that the hall has not fetched yet
  qel.AudioCtrl.playMusic('LevelUp355');
  // Raises the request count, so the clip finds its own number outdated when it arrives.
  qel.AudioCtrl.stopMusic();
  await game.run(0.1);
  expect(heard).toHaveLength(1);
});

test('a key stops all that it started, also what still loads', async () => {
  qel.AudioCtrl.playSoundWithKey('FixWindow', true, 'window');
  await game.run(0.1);
  const hammer = last;
  qel.AudioCtrl.playSoundWithKey('NotFixWindowSound', true, 'window');
  // Forgets the key's list. The second clip arrives, no longer finds its list under the key and is
  // stopped right after it starts, which is why `last` is its id.
  qel.AudioCtrl.stopSoundWithKey('window');
  await game.run(0.1);
  expect([sound.isPlaying(hammer), sound.isPlaying(last)]).toEqual([false, false]);
  // The key can be used again and gets a new list.
  qel.AudioCtrl.playSoundWithKey('Knock', true, 'window');
  await game.run(0.1);
  expect(sound.isPlaying(last)).toBe(true);
});

test("the hall's music waits through a plot, also when the page was hidden meanwhile", async () => {
  // The hall may have asked for this piece already; the same path would be ignored and `last`
  // would not be its id.
  AudioManager.Instance._musicPath = null;
  qel.AudioCtrl.playMusic('BgmHome');
  await game.run(0.1);
  const music = last;
  qel.SceneMgr.loadStoryPlotScene(ScenePlotConst.StoryPlot201);
  await until(() => game.isShown('guideLabel1'));
  for (const event of ['hide', 'show'] as const) loop.events.emit(event);
  // The page's return must not end the hold that the plot has put on the music.
  expect(sound.isPaused(music)).toBe(true);
  qel.SceneMgr.loadHallScene();
  await until(() => game.isShown('HallTopUIView'));
  await game.run(0.5);
  expect(sound.isPlaying(music)).toBe(true);
});
