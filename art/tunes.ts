import {
  band,
  bass,
  fading,
  harp,
  held,
  levelled,
  noise,
  type Partials,
  roomy,
  type Sound,
  struck,
  Tape,
} from './sound.ts';

const steps: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
/** "F#4", "Bb3": in half tones, 69 is the A of 440 Hz. */
const keyOf = (note: string): number => {
  const [, letter, sign, octave] = note.match(/^([A-G])([#b]?)(\d)$/) ?? [];
  if (!letter) throw new Error(`"${note}" is no note`);
  return steps[letter] + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) + 1);
};
const pitch = (key: number) => 440 * 2 ** ((key - 69) / 12);

/** A chord's root and its notes above it, from its name: "Am", "G", "Dsus". */
const chordOf = (name: string) => {
  const [, root, kind] = name.match(/^([A-G][#b]?)(m|sus|)$/) ?? [];
  if (!root) throw new Error(`"${name}" is no chord`);
  const key = keyOf(`${root}3`);
  return { key, notes: [0, kind === 'm' ? 3 : kind === 'sus' ? 5 : 4, 7, 12, kind === 'm' ? 15 : 16] };
};

type Instrument = (frequency: number, seconds: number) => Float32Array;
export const plays =
  (partials: Partials, rings = 2.2): Instrument =>
  frequency =>
    struck(partials, frequency, rings);
export const strings: Instrument = (frequency, seconds) =>
  held(frequency, seconds, { partials: [1, 0.5, 0.3, 0.16, 0.1], attack: 0.5, release: 0.9 });
export const flute: Instrument = (frequency, seconds) =>
  held(frequency, seconds * 0.92, {
    partials: [1, 0.22, 0.05],
    attack: 0.07,
    release: 0.22,
    vibrato: 0.006,
    breath: 0.25,
  });

/** A tune plays the same notes again and again. */
const remembering = (play: Instrument): Instrument => {
  const known = new Map<string, Float32Array>();
  return (frequency, seconds) => {
    const note = `${frequency} ${seconds}`;
    if (!known.has(note)) known.set(note, play(frequency, seconds));
    return known.get(note)!;
  };
};

interface Tune {
  /** Beats a minute, four to a bar. */
  pace: number;
  /** One a bar. */
  chords: string;
  /** "G4", "A4:1.5" for one and a half beats, "-" for a rest; bars are divided by "|". */
  melody: string;
  lead: Instrument;
  /** How loud each companion is. */
  pad?: number;
  harp?: number;
  bass?: number;
  shaker?: number;
  /** Which of the chord's notes follow each other, in half beats. */
  picks?: string;
  /** Beats on which the bass is heard. */
  beats?: number[];
  /** Decibels, like an effect's. */
  level?: number;
}

/** The notes of a melody: when they begin and how long they are, in beats. */
const read = (melody: string): { at: number; length: number; key: number }[] =>
  melody.split('|').flatMap((bar, number) => {
    let beats = 0;
    const notes = bar
      .trim()
      .split(/\s+/)
      .flatMap(word => {
        const [note, length = '1'] = word.split(':');
        const at = number * 4 + beats;
        beats += Number(length);
        return note === '-' ? [] : { at, length: Number(length), key: keyOf(note) };
      });
    if (beats !== 4) throw new Error(`Bar ${number + 1} has ${beats} beats: ${bar}`);
    return notes;
  });

/** A loop: its end rings on into its beginning. */
export const tune = ({
  pace,
  chords,
  melody,
  lead,
  picks = '02132312',
  beats = [0, 2],
  level = -24,
  ...volume
}: Tune): Sound => {
  const bars = chords.split(/\s+/).map(chordOf);
  const notes = read(melody);
  const beat = 60 / pace;
  const seconds = bars.length * 4 * beat;
  const render = () => {
    const tape = new Tape(seconds, true);
    const add = (at: number, sound: Float32Array, loud: number) => tape.add(at * beat, sound, loud);
    const [sung, plucked, bowed, low] = [lead, plays(harp, 1.8), strings, plays(bass, 1.6)].map(remembering);
    for (const { at, length, key } of notes) add(at, sung(pitch(key), length * beat), at % 2 ? 0.8 : 1);
    const hiss = fading(band(noise(0.12), 6500, 0.9), 45);
    for (const [number, chord] of bars.entries()) {
      const start = number * 4;
      const tones = chord.notes.map(note => chord.key + note);
      if (volume.pad) for (const key of tones.slice(0, 3)) add(start, bowed(pitch(key), 4 * beat), volume.pad * 0.3);
      if (volume.harp)
        for (const [i, pick] of [...picks].entries())
          if (pick !== '-')
            add(start + i / 2, plucked(pitch(tones[+pick] + 12), beat), volume.harp * (i % 4 ? 0.7 : 1));
      // phones hardly play what lies below 80 Hz
      const root = chord.key < 52 ? chord.key : chord.key - 12;
      if (volume.bass) for (const on of beats) add(start + on, low(pitch(on ? root + 7 : root), beat), volume.bass);
      if (volume.shaker) for (let i = 0; i < 8; i++) add(start + i / 2, hiss, volume.shaker * (i % 2 ? 1 : 0.45));
    }
    return levelled(roomy(tape.samples, 0.3, true), level);
  };
  return { seconds, render };
};
