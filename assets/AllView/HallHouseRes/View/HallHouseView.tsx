/*
 * Sets up the house screen: its component, a dark brown ground stretched to all edges, and an
 * empty `pnlMain` above.
 */
import { design, Sprite, Widget } from '#engine';
import { HallHouseView } from '#hall/places/HallHouseView.ts';

export default (
  <node name="HallHouseView" {...design}>
    <HallHouseView />
    <node name="sprBlack" color={0x2b1a12} {...design}>
      <Sprite frame="skin/pieces/white" />
      <Widget left={0} right={0} top={0} bottom={0} />
    </node>
    <node name="pnlMain" {...design} />
  </node>
);
