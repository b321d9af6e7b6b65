import { type Node, ProgressBar } from '#engine';
import { qel } from '#framework';
import { GroupGuConst } from './GroupGuConst.ts';

/** How often the screens read the talk's clock, in seconds. */
export const clockInterval = 0.5;

export const percent = (fraction: number): string => `${Math.round(100 * fraction)}%`;
/** How far a partner has been won over, from 0 to 1. */
export const progressOf = (id: number): number => qel.GroupGuMgr.getProgressByPartnerId(id) / GroupGuConst.Goal;
export const timeLeft = (): number => Math.max(0, qel.GroupGuMgr.getRemainTimeById());

export const fillBar = (bar: Node, fraction: number): void => {
  bar.getComponent(ProgressBar)!.progress = fraction;
};
