/*
 * Builds a composing board with an empty piece layer, and beside it one text with a collider that
 * starts inactive. No pieces are placed here.
 */
import { BoxCollider } from '#engine/physics';
import { Board, Text } from '#skin';
import { LevelCompose } from './parts/LevelCompose.ts';
import { Stage } from './parts/stage.tsx';
import { TypingPage } from './parts/words.tsx';

export default (
  <Stage title="拖动偏旁，两个拼成一个字" on={<LevelCompose />}>
    <TypingPage>
      <Board name="bg" width={600} height={420}>
        <node name="pianShou_layer" />
      </Board>
      <Text name="pianShou_p" size={110} active={false}>
        <BoxCollider />
      </Text>
    </TypingPage>
  </Stage>
);
