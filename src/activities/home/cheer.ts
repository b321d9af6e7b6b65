import type { Node } from '#engine';
import { SpineUtils } from '#framework';

/** A few rounds of joy, which end with a round. */
export const cheer = (person: Node, done: () => void, move = 'cheer'): void => {
  let rounds = 3;
  SpineUtils.playLoop(person, move, () => --rounds || done());
};
