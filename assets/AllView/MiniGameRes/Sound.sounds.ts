/*
 * Names the sounds of the small levels: the short ones are shared effects, and the background
 * music is a tune written out here.
 */
import { effects } from '#art/effects.ts';
import { marimba } from '#art/sound.ts';
import { plays, tune } from '#art/tunes.ts';

/**
 * The melody has 24 bars of four beats, one for each of the 24 chords. A note without a number
 * lasts one beat, so G5:3 - fills a bar; a bar added needs its chord too.
 */
export default {
  musicClick: effects.tap,
  musicWin: effects.win,
  musicFail: effects.fail,
  soundCoolDown: effects.clock,
  soundEnterLevel: effects.enter,
  soundRight: effects.right,
  musicBG: tune({
    pace: 108,
    level: -25,
    lead: plays(marimba, 0.9),
    harp: 0.4,
    bass: 0.6,
    shaker: 0.5,
    pad: 0.3,
    picks: '-2-4-3-4',
    chords: 'C Am F G C Am F G F G Em Am Dm G C C Am Em F C F C Dm G',
    melody: `G4:.5 C5:.5 E5:.5 C5:.5 G5 E5 | A4:.5 C5:.5 E5:.5 C5:.5 A5 E5 | F5:.5 E5:.5 D5:.5 C5:.5 A4 C5 | D5:.5 E5:.5 D5:.5 B4:.5 G4:2
      | G4:.5 C5:.5 E5:.5 C5:.5 G5 E5 | A5:.5 G5:.5 E5:.5 C5:.5 A4 C5 | F5 A5:.5 G5:.5 F5 D5 | G5:3 -
      | A5:.5 G5:.5 F5:.5 A5:.5 C6 A5 | B5:.5 A5:.5 G5:.5 B5:.5 D5:2 | G5:.5 F5:.5 E5:.5 G5:.5 B5 G5 | A5:.5 G5:.5 E5:.5 C5:.5 A4:2
      | F5 D5 A4:.5 D5:.5 F5 | G5 D5 B4:.5 D5:.5 G5 | E5:.5 G5:.5 E5:.5 D5:.5 C5 G4 | C5:2 -:2
      | E5:3 - | D5:1.5 B4:.5 G4:2 | A4 C5 F5:2 | E5:3 - | A5:3 G5 | G5 E5 C5:2 | D5 F5 A5:2 | G5 D5 B4 -`,
  }),
};
