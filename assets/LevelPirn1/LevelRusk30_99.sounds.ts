/*
 * Makes the level's sounds, keyed by clip name: clips for its lines, a marimba tune, and effects
 * that are either synthesised here or taken from the shared set.
 */
import { effects } from '#art/effects.ts';
import { clipsOf } from '#art/scenes.ts';
import { effect, fading, glide, marimba, struck, Tape } from '#art/sound.ts';
import { plays, tune } from '#art/tunes.ts';
import { lines } from '#levels/find/LevelRusk30_99/words.ts';

/** A few quick notes of the dance. */
const riff = (...notes: number[]) =>
  effect(notes.length * 0.2 + 0.4, () =>
    notes.reduce((tape, note, i) => tape.add(i * 0.2, struck(marimba, note, 0.5)), new Tape(notes.length * 0.2 + 0.4)),
  );

/**
 * Notes of a riff start 0.2 seconds apart. Six of them get a tape of 6 * 0.2 + 0.4 = 1.6 seconds;
 * the last starts at 1.0, so the extra 0.4 gives it time to ring out.
 */
export default {
  ...clipsOf(lines),
  '1709_Bei': tune({
    pace: 124,
    level: -25,
    chords: 'C F G C Am F G C',
    melody: `E5 G5 E5:.5 D5:.5 C5 | F5 A5 F5:2 | D5 G5 D5:.5 C5:.5 B4 | C5 E5 G5:2
      | A5 E5 C5:.5 D5:.5 E5 | F5 A5 C6:2 | B5 G5 D5:.5 E5:.5 F5 | E5 G5 C5 -`,
    lead: plays(marimba),
    bass: 0.7,
    harp: 0.25,
    shaker: 0.2,
  }),
  '1700_Kai': effect(0.25, () => fading(glide(480, 1240, 0.25), 12), -22),
  '1701_Tiao': riff(523, 659, 784, 659, 784, 1047),
  '1702_Jie': effects.shatter,
  '1703_Pai': effect(1.2, () => fading(glide(360, 1040, 1.2), 1.5), -22),
  '1704_Ran': riff(262, 262, 392, 262, 440),
  '1705_He': effects.splash,
  '1706_Dao': effects.broken,
  '1726_Ben': effects.whoosh,
  '1727_Qun': effects.wrong,
  '249_XiangYun': effects.levelUp,
};
