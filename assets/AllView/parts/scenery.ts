// What the chapters' scenes share. They are as large as a postcard, 540 × 330.
import { type Body, dot, down, each, fill, luck, oval } from '#art/brush.ts';
import { type Act, type Look, posed } from '#art/people/person.ts';
import { put } from '#art/places/backdrop.ts';

export interface Scene {
  view: Body;
  /** For the circle of the map, 112 wide. */
  medal: Body;
}

/** Somebody with the feet at x, y; a negative size looks to the left. */
export const stands = (who: Look, act: string | Act, x: number, y: number, size = 0.54) =>
  put(x, y, size, posed(who, act));

export const hills = (crest: number, top: string, foot: string) =>
  fill(`M0 ${crest}Q130 ${crest - 26} 270 ${crest - 6}T540 ${crest - 12}V330H0Z`, down(top, foot));

export const flakes = (count: number) =>
  each(count, i => dot(luck(i) * 540, luck(i + 50) * 330, 1.5 + luck(i + 9) * 2, '#ffffff', 0.9));

/** The ground of a medal. */
export const disc = (top: string, foot: string) => fill(oval(56, 56, 56), down(top, foot));
