/*
 * Sets one target card on a small plaque of fixed size.
 */
import { Board } from '#skin';
import { TargetCard } from '../parts/pieces.tsx';

export default (
  <Board name="curLv_jindu" kind="plaque" width={200} height={140}>
    <TargetCard name="LVOxlo81_96_curLv_jinduItem" />
  </Board>
);
