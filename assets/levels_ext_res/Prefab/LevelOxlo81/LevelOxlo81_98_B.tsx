/*
 * Gives the shared merge board this level's name and script.
 */
import { LevelOxlo81_98_B } from '#levels/merge/board/LevelOxlo81_Vrel_subParentFS.ts';
import { MergeBoard } from './parts/board.tsx';

export default <MergeBoard name="LevelOxlo81_98_B" script={<LevelOxlo81_98_B />} />;
