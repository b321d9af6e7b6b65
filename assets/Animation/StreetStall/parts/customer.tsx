import { Button, type Element, Sprite } from '#engine';
import { Figure, Icon } from '#skin';
import { ComStreetStallRole } from '#trade/stall/ComStreetStallRole.ts';

const frames = 'AllView/StreetStallRes/Stall/';

/**
 * Faces left. The bubble floats ahead of him, so it stays on the screen when he stops at its edge. `bubbleY` is its
 * height in the hindmost row.
 */
export const Customer = ({ name, bubbleY = 450 }: { name: string; bubbleY?: number }): Element => (
  <node name={name}>
    <ComStreetStallRole />
    <Figure name="ske" skeleton={`Figures/customers/${name}`} animation="walk" scale={0.84} />
    <node name="bubble" x={-76} y={bubbleY} width={136} height={136} active={false}>
      <Button target="bubbleFace" />
      <node name="bubbleFace">
        <node>
          <Sprite frame={`${frames}bubble`} />
        </node>
        <node name="sprCircle">
          <Sprite frame={`${frames}ring`} mode="radial" fillStart={0.25} />
        </node>
        <Icon side={80} />
      </node>
    </node>
  </node>
);
