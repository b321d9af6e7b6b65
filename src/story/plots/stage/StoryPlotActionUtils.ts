/*
 * Sets a node's starting look and tweens it to the final one. Two of the entries stop the node's
 * running animations and accept null; the plain fades do neither, so a caller that may repeat them
 * on one node stops the old one first, as holdFor does for bubbles.
 */
import { animate, type Node, stopAnimations, to } from '#engine';
import type { Done } from './configs.ts';

type Look = { opacity: number; scale?: number };
const nothing = () => {};

const appear = (node: Node, seconds: number, from: Look, until: Look, done: Done = nothing): void => {
  Object.assign(node, { active: true, ...from });
  animate(node, to(seconds, until), done);
};
const appearAnew = (node: Node | null, ...how: [number, Look, Look, Done?]): void => {
  if (!node) return;
  stopAnimations(node);
  appear(node, ...how);
};

/** How people and things come and go on the stage. */
export const StoryPlotActionUtils = {
  putDownRoleAnimWithScale: (node: Node | null, seconds = 0.12, from = 0.9, scale = 1, done?: Done): void =>
    appearAnew(node, seconds, { opacity: 200, scale: from }, { opacity: 255, scale }, done),
  showRoleAnimWithOpacity: (node: Node | null, seconds = 0.12, from = 0, opacity = 255, done?: Done): void =>
    appearAnew(node, seconds, { opacity: from }, { opacity }, done),
  playFadeInAnim: (node: Node, seconds: number, done?: Done, opacity = 255): void =>
    appear(node, seconds, { opacity: 0 }, { opacity }, done),
  playFadeOutAnim(node: Node, seconds: number, delay = 0, done?: Done, opacity = 255): void {
    Object.assign(node, { active: true, opacity });
    animate(node, delay, to(seconds, { opacity: 0 }), () => {
      // Opacity is restored after the node is off, so it is not invisible when it is next
      // activated.
      Object.assign(node, { active: false, opacity });
      done?.();
    });
  },
};
