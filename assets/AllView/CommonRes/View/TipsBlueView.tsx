/*
 * A short message on a dark board in the middle, with no button to dismiss it.
 */
import { design } from '#engine';
import { TipsBlueView } from '#hall/screens/notices.ts';
import { Board, Text } from '#skin';

export default (
  <node name="TipsBlueView" {...design}>
    <TipsBlueView />
    <Board kind="dark" width={560} height={104}>
      <Text name="labContent" look="light" size={32} width={500} height={60} />
    </Board>
  </node>
);
