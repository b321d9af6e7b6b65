/*
 * Puts pictures on the left and their names on the right, both built from one table, so equal
 * child indexes belong together.
 */
import { Sprite } from '#engine';
import { Board, colors, Icon, Text } from '#skin';
import { LevelPairs } from './parts/LevelPairs.ts';
import { Stage } from './parts/stage.tsx';

const pairs = Object.entries({ sun: '太阳', moon: '月亮', gift: '礼物' });
/**
 * Rows fall at y 240, -10 and -260.
 */
const card = (row: number) => ({ y: 240 - row * 250, width: 180, height: 180 });

/**
 * The orange strip is anchored at its left end, so it starts from the card's centre.
 */
export default (
  <Stage title="把图和它的名字连起来" on={<LevelPairs />}>
    <node name="things" x={-220}>
      {pairs.map(([icon], row) => (
        <Board kind="well" {...card(row)}>
          <node anchor={[0, 0.5]} width={200} height={14} color={colors.orange}>
            <Sprite frame="skin/pieces/white" />
          </node>
          <Icon frame={`Texture/Things/${icon}`} side={130} />
        </Board>
      ))}
    </node>
    <node name="words" x={220}>
      {pairs.map(([, word], row) => (
        <Board {...card(row)}>
          <Text size={52} text={word} />
        </Board>
      ))}
    </node>
  </Stage>
);
