/*
 * Draws four guide pictures, three from jointed figures held still at time 0 and one from plain
 * strokes. Drawings are joined with +, so what comes later lies on top.
 */
import { at, blur, dot, fade, line, oval, rimmed, round } from '#art/brush.ts';
import { guide } from '#art/jointed/things.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { still } from '#art/still.ts';
import { fingertip } from './parts/fingertip.ts';

const hand = at(fingertip.x, fingertip.y, still(guide.hand(), 'idle', 0), 0, 1.3);

const rim = oval(160, 160, 120);
/**
 * Stops are shares of the radius 160 it is drawn with: 0.75 falls at 120, right on the rim.
 */
const lamplight = round([0.62, '#ffd45e', 0], [0.75, '#ffc04a', 0.55], [0.84, '#ff9a3c', 0.16], [1, '#ff9a3c', 0]);

export default {
  // its shadow parts it from snow and from paper
  hand: picture(fingertip.width, fingertip.height, fade(0.35, blur(4, rimmed(hand, '#2a1430', 3))) + hand),
  ring: picture(112, 112, at(56, 56, still(guide.ring(), 'idle', 0))),
  rim: picture(320, 320, dot(160, 160, 160, lamplight) + line(rim, '#ffc83d', 8) + line(rim, '#fffbe0', 3.5)),
  arrow: picture(110, 124, at(55, 10, still(guide.arrow(), 'idle', 0), 0, 1, -1)),
} satisfies Pictures;
