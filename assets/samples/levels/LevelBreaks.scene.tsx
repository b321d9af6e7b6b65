/*
 * Lays out a page on which a text is cut by dragging slashes into it, with buttons to start over,
 * undo and submit. The grid has no characters in the markup. The nodes char_p and slash_p stand
 * outside the page, inactive, each with a collider.
 */
import { Layout } from '#engine';
import { BoxCollider } from '#engine/physics';
import { Board, Btn, colors, Page, Text } from '#skin';
import { LevelBreaks } from './parts/LevelBreaks.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The grid has 18 columns, so counting from 0, character 24 falls in the second row. The layer
 * slash_space_layer comes after the page, so what is put into it is drawn above the page.
 */
export default (
  <Stage title="把斜线拖进句子，断成八句" on={<LevelBreaks />}>
    <Page y={20} width={710} height={760}>
      <Board y={130} width={640} height={380}>
        <node name="character_layer" x={12} scale={1.08}>
          <Layout kind="grid" columns={18} spacingY={54} />
        </node>
      </Board>
      <Board name="slash_bt" kind="cardOn" y={-145} width={110} height={110}>
        <Text size={64} y={4} color={colors.red} text="/" />
      </Board>
      <Btn name="replay_bt" kind="quiet" x={-215} y={-275} width={195} text="重来" />
      <Btn name="cancel_bt" kind="quiet" y={-275} width={195} text="撤销" />
      <Btn name="submit_bt" kind="sure" x={215} y={-275} width={195} text="提交" />
    </Page>
    <node name="slash_space_layer" />
    <Text name="char_p" size={40} active={false}>
      <BoxCollider />
    </Text>
    <node name="slash_p" width={23} height={51} active={false}>
      <BoxCollider />
      <Text size={56} color={colors.red} text="/" />
    </node>
  </Stage>
);
