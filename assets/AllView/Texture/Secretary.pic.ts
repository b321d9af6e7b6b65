/*
 * Sets a secretary's head into a gold medal. The shadow, rim, head and inner line are painted in
 * that order.
 */
import { at, clip, dot, form, line, oval } from '#art/brush.ts';
import { headIcon } from '#art/people/person.ts';
import { secretaries } from '#art/people/secretaries.ts';
import { type Pictures, picture } from '#art/picture.ts';

/**
 * Whoever stands first in `secretaries` gives the face, so reordering them changes the medal.
 */
const face = headIcon(Object.values(secretaries)[0], '#ffd2c0');
/**
 * Scaled to 98 wide, the head spans 11 to 109 and overfills the opening, which reaches from 13 to
 * 107.
 */
const medal = [
  dot(60, 65, 58, '#120c2a', 0.3),
  form(oval(60, 60, 56), '#ffc83d', '', { by: [2, -4], lip: 0.7, w: 3 }),
  clip(oval(60, 60, 47), at(11, 11, face.body, 0, 98 / face.width)),
  line(oval(60, 60, 47), '#c66a17', 2.5),
];

export default { medal: picture(120, 124, medal.join('')) } satisfies Pictures;
