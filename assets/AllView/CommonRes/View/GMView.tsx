/*
 * The taller cheat panel, which adds the typed lines to the shared body.
 */
import { GMView } from '#debug/gm/GMView.ts';
import { Cheats, typedLines } from '../parts/cheats.tsx';

export default (
  <Cheats name="GMView" title="工具" height={1200} toss="套雪人" script={<GMView />}>
    {typedLines}
  </Cheats>
);
