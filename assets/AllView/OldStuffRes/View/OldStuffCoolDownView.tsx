/*
 * Tells the player that the goods are sold out and how many seconds remain until the next batch.
 * The number is a text of its own between two fixed phrases, so it can change without moving them.
 */
import { Board, Text } from '#skin';
import { OldStuffCoolDownView } from '#trade/antiques/OldStuffCoolDownView.ts';

export default (
  <node name="OldStuffCoolDownView">
    <OldStuffCoolDownView />
    <Board kind="plaque" y={-130} width={560} height={180}>
      <Text look="head" y={40} text="货物都被挑完了" />
      <Text align="right" x={-44} y={-18} text="下批货物将在:" />
      <Text name="labTime" look="number" size={44} x={24} y={-16} width={120} height={56} />
      <Text align="left" x={92} y={-18} text="秒后上架" />
    </Board>
  </node>
);
