import type { TCVItemMgr } from './booth/TCVItemMgr.ts';
import type { TCVBaseMgr } from './TCVBaseMgr.ts';

/** The parts of the screen that was opened last, by their names. */
export const ThrowCircleStatic: { TCVItemMgr?: TCVItemMgr; [name: string]: TCVBaseMgr | undefined } = {};
