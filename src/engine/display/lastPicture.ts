import { assets } from '../assets.ts';
import { clock } from '../clock.ts';
import { life } from '../life.ts';
import { loop } from '../loop.ts';
import { screen } from '../screen.ts';

/** Seconds after which the new picture is shown as far as it has come; of a slow processor's frame only this part counts. */
const longest = 1;
const longestFrame = 0.05;

/** How many changes still hold the last picture. */
let changes = 0;

/** Whether what is on the screen has ended already, and what follows is not whole yet. */
export const isLastPictureKept = (): boolean => changes > 0;

/**
 * For a change of place or scene: what is on the screen stands until all that the new picture begins with is there. That is what
 * its scripts load as they start, and what `isWhole` asks for. `late` is called when that takes too long.
 */
export const keepLastPicture = (isWhole = () => true, late?: () => void): void => {
  // who moves time by hand wants to see what is there
  if (!screen.isDrawn || clock.isByHand) return;
  const earlier = assets.underWay();
  let left = longest;
  let quiet = 0;
  changes++;
  const stop = loop.everyFrame(dt => {
    left -= Math.min(dt, longestFrame);
    if (left > 0) {
      const isMoving = life.starting.length || assets.underWay().some(load => !earlier.includes(load)) || !isWhole();
      // a script may begin its next load a frame after the last
      quiet = isMoving ? 0 : quiet + 1;
      if (quiet < 2) return;
    }
    stop();
    // between two frames, so that all who wait for that hear of it in the order in which they asked
    loop.next(() => changes--);
    if (left <= 0) late?.();
  });
};
