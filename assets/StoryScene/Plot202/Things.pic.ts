/*
 * Builds the pictures this scene looks up by key: two round buttons, a folder, a burst of cloud
 * and three evidence cards. An evidence card sets a tilted head portrait of 196, moved back by its
 * half of 98, beside a red ring around the clue. The three visitor keys must match the `role`
 * values that StoryPlot202.scene.tsx passes as `frame`.
 */
import { at, box, dark, each, fill, flat, fluff, form, line, oval, pairs, part, sparkle } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { headIcon, type Look } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { gold, green, red } from '#art/places/paints.ts';
import { edict, mirrorFrame, sheath } from '../parts/handed.ts';
import { disguised } from '../parts/visitors.ts';

/**
 * The side wall starts at x 26 and ends at 174, which is 100 minus and plus the face's radius of
 * 74, so the two must change together. The mark is drawn twice, 17 wide in dark and then 12 in
 * white, which leaves a dark rim of 2.5 on either side.
 */
const knob = (colour: string, mark: string) =>
  picture(
    200,
    150,
    [
      form(oval(100, 92, 94, 52), '#c4cce8', fill(oval(100, 88, 80, 41), '#39446c')),
      form('M26 56V82A74 42 0 0 0 174 82V56Z', dark(colour, 0.25)),
      form(oval(100, 56, 74, 46), colour, line(mark, dark(colour), 17) + line(mark, '#ffffff', 12)) +
        gloss('M122 20Q150 26 160 42', 5),
    ].join(''),
  );

const dossier = at(
  75,
  72,
  [
    form(box(-56, -60, 112, 122, 10), '#e0a860'),
    flat(box(-46, -48, 92, 100, 3), '#fffaf0', 1.4) + flat(box(-38, -32, 38, 44, 4), '#8fc8f4', 1.4),
    fill(`${oval(-19, -16, 9)}M-34 12q15 -30 30 0Z`, '#46548a') +
      line('M10 -26h26M10 -10h26M10 6h18M-36 28h72', '#9fb0c8', 4),
    part(box(-20, -66, 40, 20, 6), gold),
  ],
  -5,
);

/** The visitor's photograph, and beside it what was noticed. */
const evidence = (look: Look, clue: string) =>
  picture(
    500,
    260,
    [
      at(
        130,
        130,
        flat(box(-108, -108, 216, 216, 8), '#ffffff') + at(-98, -98, headIcon(look, '#6ca8e8', 196).body),
        -4,
      ),
      at(376, 130, form(oval(0, 0, 104), '#dcecfa') + line(oval(0, 0, 104), red, 7) + clue),
    ].join(''),
  );

const puff = each(pairs([130, 150, 290, 130, 110, 330, 310, 330, 210, 440, 210, 240]), ([x, y]) =>
  form(fluff(x, y, 92, 88, 8), '#f4eeff', '', { lean: '#8a70d0', by: [10, -12] }),
);

/**
 * The clues are gripped away from their middles, so they are moved and scaled to sit inside the
 * ring of radius 104. The mirror frame reaches about 103 above its grip, for instance, and is
 * therefore lowered by 50.
 */
export default {
  yes: knob(green, 'M74 56l18 17l36 -34'),
  no: knob(red, 'M80 38l40 36M120 38l-40 36'),
  dossier: picture(150, 144, dossier),
  puff: { ...picture(420, 550, puff + sparkle(150, 200, 34, gold) + sparkle(290, 350, 26, gold)), detail: 0.6 },
  LaoRen: evidence(disguised.LaoRen, at(0, -4, sheath, 24, 1.7)),
  NvGui: evidence(disguised.NvGui, at(-8, 50, mirrorFrame, 10, 1.25)),
  YaoJing: evidence(disguised.YaoJing, at(0, 0, edict, -6, 1.55)),
} satisfies Pictures;
