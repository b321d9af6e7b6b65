/*
 * Shows a pale character with a green label of the same size at the same spot, so that text in
 * both coincides. Below it are four boxes.
 */
import { Graphics } from '#engine';
import { Board, Btn, colors, Text } from '#skin';
import { LevelOneStroke } from './parts/LevelOneStroke.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The boxes match the four characters named in the hint; their texts start empty here.
 */
export default (
  <Stage title="沿着“田”，一笔写出别的字" on={<LevelOneStroke />}>
    <Board name="paper" y={150} width={560} height={560}>
      <Text name="labWhole" size={480} color={0xd9b98c} />
      <Text name="labFound" size={480} color={colors.green} />
      <node name="sheet" x={-375} y={455} />
      <node name="ink">
        <Graphics />
      </node>
    </Board>
    <Text size={28} y={-170} text="找一、十（上起右收）、口和山（左上起笔）" />
    <node name="boxes" y={-270}>
      {[-210, -70, 70, 210].map(x => (
        <Board kind="field" x={x} width={120} height={120}>
          <Text size={72} />
        </Board>
      ))}
    </node>
    <Btn name="btnSubmit" kind="sure" y={-410} text="写好了" />
  </Stage>
);
