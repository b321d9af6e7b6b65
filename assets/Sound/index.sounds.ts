/*
 * Names the sounds shared across scenes: short effects taken over as they are, and three tunes
 * written out as notes and handed to `tune`. The keys are the names the sounds go by, odd ones
 * included.
 */
import { effects } from '#art/effects.ts';
import { kalimba, piano } from '#art/sound.ts';
import { flute, plays, tune } from '#art/tunes.ts';

/**
 * In a melody the number after the colon is a length in beats, a bare note lasts one, and `-` is a
 * rest. The bars add up to four: `B4:1.5 D5:.5 G5 D5` is 1.5 + 0.5 + 1 + 1. There is one chord to
 * a bar, so a bar added to a melody needs its chord too: HomeBGM has 24 of both, the other two
 * tunes 12.
 */
export default {
  Click: effects.click,
  WXMsg: effects.message,
  WXMsgSend: effects.sent,
  fixWindow: effects.hammer,
  NotFixWindowSound: effects.wind,
  '338_Knock': effects.knock,
  FlyMoney: effects.money,
  '355_LevelUp': effects.levelUp,

  /** A warm room while it snows outside. */
  HomeBGM: tune({
    pace: 84,
    lead: plays(kalimba),
    harp: 0.3,
    bass: 0.5,
    pad: 0.16,
    shaker: 0.05,
    chords: 'G Em C D G Bm C D Em Bm C G Am D G G C D Bm Em C G Am D',
    melody: `B4:1.5 D5:.5 G5 D5 | E5:1.5 D5:.5 B4:2 | E5 D5:.5 E5:.5 G5:2 | A4:1.5 B4:.5 A4:2
      | B4:1.5 D5:.5 G5 A5 | B5:1.5 A5:.5 F#5:2 | G5 E5 D5:.5 E5:.5 C5 | D5:3 -
      | E5:.5 G5:.5 B5:2 A5 | F#5:1.5 E5:.5 D5:2 | E5:.5 F#5:.5 G5 E5 C5 | D5:3 B4
      | C5 E5 A5:1.5 G5:.5 | F#5 A5 D5:2 | G5:1.5 D5:.5 B4 D5 | G4:2 -:2
      | E5:3 - | F#5 E5:.5 D5:.5 A4:2 | B4 D5 F#5:2 | G5:3 - | G5 E5 C5:2 | D5:1.5 B4:.5 G4:2
      | A4 C5 E5 G5 | F#5:2 -:2`,
  }),
  /** Before the town has light: few notes and much air. */
  bgmHome: tune({
    pace: 68,
    lead: plays(piano, 3),
    pad: 0.26,
    harp: 0.16,
    bass: 0.4,
    picks: '0-2-3-2-',
    beats: [0],
    chords: 'Am F C G Am F C E F G Am Am',
    melody: `E5:3 D5:.5 C5:.5 | A4:4 | G4 C5 E5:2 | D5:4 | E5:3 G5:.5 E5:.5 | C5:2 A4:2 | G4 A4 C5:2 | B4:4
      | A4 C5 F5:2 | G5:1.5 F5:.5 D5:2 | E5 C5 A4:2 | A4:2 -:2`,
  }),
  /** The prologue: thrown out into the snow, and a vow. */
  storyBGM: tune({
    pace: 72,
    level: -28,
    lead: flute,
    pad: 0.4,
    harp: 0.34,
    bass: 0.5,
    beats: [0],
    chords: 'Em C G D Em C Am B C D Em Em',
    melody: `E5:3 F#5 | G5:2 E5:2 | D5:3 B4 | A4:4 | B4:2 E5:2 | G5:3 F#5 | E5:2 C5:2 | D#5:4
      | E5 G5 C6:2 | B5:2 A5 F#5 | G5:2 F#5 D5 | E5:3 -`,
  }),
};
