/*
 * Maps button names to square pictures: heads of cast members with a mood laid over their usual
 * one, and one card with the diary, which alone is marked `shrinks`.
 */
import { at, box, down, fill } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import { headIcon } from '#art/people/person.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { diary } from '../../../../StoryScene/parts/diary.ts';

/**
 * The diary's place at 50, 50 is half of this, written out; change both together.
 */
const side = 100;
const found = fill(box(0, 0, side, side, 20), down('#a898e8', '#6c60c0')) + at(50, 50, diary, -10, 1.35);

/** The prologue's clue cards. */
export default {
  start_one_button_3: headIcon({ ...people.lady, mood: 'gloating' }, '#f0b050', side),
  start_one_button_5: headIcon({ ...people.hero, mood: 'hurt' }, '#6ca8e8', side),
  start_one_button_8: headIcon({ ...people.hero, mood: 'stern' }, '#ffb43c', side),
  start_one_button_9: headIcon({ ...people.girl, mood: 'crying' }, '#6ca8e8', side),
  start_one_button_10: { ...picture(side, side, found), shrinks: true },
  start_one_button_11: headIcon({ ...people.enemy, mood: 'gloating' }, '#a898e8', side),
} satisfies Pictures;
