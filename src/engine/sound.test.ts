/*
 * Checks how sounds begin, end, pause and fade by a clock that is moved by hand, so that every
 * time in the expectations is exact. The first two tests play with no speakers and ask only for
 * the state. The others go through listen, which records what reaches the speakers and answers
 * with times counted from its own call. One sound object serves all the tests, so tracks that were
 * loaded stay for the next one.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { clock, loop, sound } from '#engine';
import { expectErrors } from '../../tests/log.ts';
import { openSpeakers } from '../../tests/speakers.ts';

const clip = (seconds: number, url = 'some.mp3') => ({ assetPath: 'Sound/some', url, seconds });
beforeEach(() => clock.byHand());

test('sounds take their time without being heard, also through pauses and a hidden page', () => {
  const bell = sound.playEffect(clip(2));
  const fire = sound.playEffect(clip(2), { loop: true });
  clock.advance(1500);
  expect([sound.time(bell), sound.time(fire), sound.length(bell)]).toEqual([1.5, 1.5, 2]);
  sound.pause(bell);
  loop.events.emit('hide');
  clock.advance(5000);
  loop.events.emit('show');
  expect([sound.time(bell), sound.time(fire), sound.isPaused(bell)]).toEqual([1.5, 1.5, true]);
  sound.resume(bell);
  // The bell was halted at 1.5 of its 2 seconds: 499 ms later it still plays, and 101 more end it.
  // The loop has come to 1.5 + 0.6 = 2.1, which wraps round to 0.1.
  clock.advance(499);
  expect(sound.isPlaying(bell)).toBe(true);
  clock.advance(101);
  expect([sound.isPlaying(bell), sound.isPaused(bell), sound.length(bell)]).toEqual([false, false, 0]);
  expect(sound.time(fire)).toBeCloseTo(0.1);
  sound.stopEffects();
  expect(sound.isPlaying(fire)).toBe(false);
});

test('there is one music, which effects leave alone', () => {
  const first = sound.playMusic(clip(30));
  const second = sound.playMusic(clip(30));
  sound.stopEffects();
  clock.advance(70_000);
  // A loop of 30 seconds is at 70 % 30 = 10 in its third round.
  expect([sound.isPlaying(first), sound.isPlaying(second), sound.time(second)]).toEqual([false, true, 10]);
  sound.pauseMusic();
  expect(sound.isPaused(second)).toBe(true);
  sound.stopMusic();
  expect(sound.isPaused(second)).toBe(false);
});

/** As long as the longest of them. */
const file = async () => new Response(new Uint8Array(200_000));
const listen = async (...clips: ReturnType<typeof clip>[]) => {
  const begin = clock.elapsed();
  const heard = openSpeakers();
  // A clip of 30 seconds needs at least 30 * 6000 = 180,000 bytes to count as whole, which these
  // 200,000 are.
  vi.spyOn(globalThis, 'fetch').mockImplementation(file);
  onTestFinished(() => void (sound.hasSpeakers = false));
  for (const clip of clips) await sound.prepare(clip);
  return {
    heard,
    pass: async (ms: number) => {
      // Lets the promises between playing and being heard settle before time moves; otherwise a
      // sound begun at 0 would be recorded at a later time.
      await new Promise(setImmediate);
      clock.advance(ms);
    },
    events: () => heard.map(({ events }) => events.map(([time, event]) => `${Math.round(time - begin)} ${event}`)),
  };
};

test('equal sounds that begin together are heard as one, and all take their time', async () => {
  const [ring, bell] = [clip(1, 'ring.mp3'), clip(1, 'bell.mp3')];
  const { events, pass } = await listen(ring, bell);
  const ids = [ring, ring, bell].map(it => sound.playEffect(it));
  // At 39 ms the first ring still drowns a new one; at 40 it no longer does. The echoes don't
  // drown others themselves, or the one from 39 would silence the one at 40.
  await pass(39);
  ids.push(sound.playEffect(ring));
  await pass(1);
  ids.push(sound.playEffect(ring));
  await pass(900);
  expect(ids.map(id => sound.isPlaying(id))).toEqual([true, true, true, true, true]);
  expect(events()).toEqual([['0 play'], ['0 play'], ['40 play']]);
  // one that was stopped leaves its place to the next
  sound.stopEffects();
  sound.stop(sound.playEffect(ring));
  sound.playEffect(ring);
  await pass(100);
  expect(events().slice(3)).toEqual([['940 play']]);
  // nor does one that only goes on
  sound.pauseEffects();
  sound.resumeEffects();
  // The ring that goes on is 100 ms into its clip, counted over the pause, so it is past the 40 ms
  // and the new one is heard.
  sound.playEffect(ring);
  await pass(100);
  expect(events().slice(4)).toEqual([['1040 play']]);
  sound.stopEffects();
});

test('what is stopped is over at once, and fades; an excerpt does so at its end', async () => {
  const line = { ...clip(2), from: 3 };
  const { heard, events, pass } = await listen(line);
  const ids = [sound.playEffect(line), sound.playEffect(clip(5)), sound.playMusic(clip(30))];
  await pass(1000);
  ids.push(sound.playMusic(clip(20)));
  sound.stop(ids[1]);
  expect(ids.map(id => sound.isPlaying(id))).toEqual([true, false, false, true]);
  await pass(1500);
  sound.pauseMusic();
  sound.stopMusic();
  // Effects fade for 30 ms and loops for 400. The last music was paused when it was stopped, so it
  // ends at once without a fade.
  expect(events()).toEqual([
    ['0 play', '2000 fade in 30', '2030 stop'],
    ['0 play', '1000 fade in 30', '1030 stop'],
    ['0 play', '1000 fade in 400', '1400 stop'],
    ['1000 play', '2500 pause', '2500 stop'],
  ]);
  expect(heard[0]).toMatchObject({ from: 3000, length: 2030 });
});

test('music that can not be had yet begins as soon as it can, an effect not until it is played again', async () => {
  expectErrors("can't be played");
  // Tracks are kept by their url, so these need names that no other test has loaded.
  const [song, ring] = [clip(30, 'away/song.mp3'), clip(1, 'away/ring.mp3')];
  const { heard, pass } = await listen();
  const server = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  sound.playMusic(song);
  sound.playEffect(ring);
  await pass(9000);
  server.mockImplementation(file);
  await pass(9000);
  await pass(0);
  expect(heard.map(({ url }) => url)).toEqual([song.url]);
  sound.playEffect(ring);
  await pass(0);
  expect(heard.map(({ url }) => url)).toEqual([song.url, ring.url]);
  sound.stopMusic();
});
