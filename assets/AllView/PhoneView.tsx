/*
 * Shows the held phone without children, and above it the gold in a bar 96 high, held at the top
 * edge.
 */
import { design, Widget } from '#engine';
import { PhoneView } from '#phone/shell/PhoneView.ts';
import { Gold } from '#skin';
import { HeldPhone } from './PhoneRes/parts/held.tsx';

export default (
  <node name="PhoneView" {...design}>
    <PhoneView />
    <HeldPhone />
    <node name="nodeTop" width={design.width} height={96}>
      <Widget top={0} centerX={0} />
      <Gold x={-220} />
    </node>
  </node>
);
