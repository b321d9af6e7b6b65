import type { Node } from '#engine';
import { canvasOf } from '#framework';
import { LevelOxloBaseWrapper } from '../LevelOxloBaseWrapper.ts';

/** A level of boards, with the nodes that its scene holds for them. */
export interface MainLevel extends LevelOxloBaseWrapper {
  timeLabelNode: Node;
  /** Where the boards go. Without it they lie in the main layer, under `nailLiftAim`. */
  subLevelLayer?: Node;
  nailLiftAim?: Node;
}

/** The level on the canvas, in which a board is played. */
export const mainLevel = (): MainLevel => canvasOf()?.getComponent(LevelOxloBaseWrapper) as MainLevel;
