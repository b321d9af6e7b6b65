// Speakers that write down what they play, by the game's own clock.
import { Howl, type HowlOptions } from 'howler';
import { clock, sound } from '#engine';
import { encoderDelay } from '../src/engine/sound.ts';

/** One clip, as long as it is heard. Times are in milliseconds. */
export interface Heard {
  url: string;
  /** Where in its file it begins, and how much of that is played at a time. */
  from: number;
  length: number;
  loops: boolean;
  volume: number;
  /** What happened to it, and when. */
  events: [time: number, event: string][];
}

/** Answers the list that fills as they play. */
export const openSpeakers = (): Heard[] => {
  const all: Heard[] = [];
  const tell = (id: number, event: string) => all[id].events.push([clock.elapsed(), event]);
  Object.assign(Howl.prototype, {
    init(this: { options: HowlOptions; url: string }, options: HowlOptions) {
      this.options = options;
      this.url = options.src[0];
    },
    once(name: string, call: () => void) {
      if (name === 'load') queueMicrotask(call);
      return this;
    },
    load() {},
    duration: () => 0,
    unload() {},
    playing: (id: number) => all[id].events.at(-1)![1] === 'play',
    play(this: { options: Required<HowlOptions>; url: string }, part: number | string) {
      if (typeof part === 'number') return tell(part, 'play');
      const [from, length, loops = false] = this.options.sprite[part];
      return (
        all.push({
          url: this.url,
          from: from - encoderDelay,
          length,
          loops,
          volume: 1,
          events: [[clock.elapsed(), 'play']],
        }) - 1
      );
    },
    pause: (id: number) => tell(id, 'pause'),
    stop: (id: number) => tell(id, 'stop'),
    volume: (volume: number, id: number) => void (all[id].volume = volume),
    fade: (_from: number, _to: number, ms: number, id: number) => tell(id, `fade in ${ms}`),
  });
  sound.hasSpeakers = true;
  return all;
};
