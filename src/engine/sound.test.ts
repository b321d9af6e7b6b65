import { beforeEach, expect, test } from 'vitest';
import { clock, loop, sound } from '#engine';

const clip = (seconds: number) => ({ assetPath: 'Sound/some', url: 'some.mp3', seconds });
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
  expect([sound.isPlaying(first), sound.isPlaying(second), sound.time(second)]).toEqual([false, true, 10]);
  sound.pauseMusic();
  expect(sound.isPaused(second)).toBe(true);
  sound.stopMusic();
  expect(sound.isPaused(second)).toBe(false);
});
