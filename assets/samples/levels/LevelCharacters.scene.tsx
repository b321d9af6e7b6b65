/*
 * Lays out the field puzzle: one full set of strokes, with an inactive red subset over it for each
 * entry of hidden.
 */
import { Board, colors } from '#skin';
import { hidden } from './parts/field.ts';
import { LevelCharacters } from './parts/LevelCharacters.ts';
import { Stage } from './parts/stage.tsx';
import { Strokes, TypingPage } from './parts/words.tsx';

/**
 * The word nodes follow the value order of hidden, so reordering that table reorders them too.
 */
export default (
  <Stage title="转一转，“田”里藏着哪些字" on={<LevelCharacters />}>
    <TypingPage>
      <Board name="frame" width={330} height={330}>
        <Strokes side={110} />
        {Object.values(hidden).map(only => (
          <node name="word" active={false}>
            <Strokes side={110} only={only} color={colors.red} />
          </node>
        ))}
      </Board>
    </TypingPage>
  </Stage>
);
