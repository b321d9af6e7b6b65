import { type Element, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { Figure, Steam } from '#skin';

export const frames = 'AllView/CarModifyRes/Workshop/';

/** Stands at the bench's far edge, on whatever lies there. */
export const oilCan: Element = (
  <node x={-236} y={33}>
    <Sprite frame={`${frames}can`} />
  </node>
);

/** The forge, the gunsmith behind his bench, and the belt in front of it. */
export const Workshop = ({ animation }: { animation: 'idle' | 'watch' }): Element => (
  <node name="workshop">
    <node y={-10} anchor={[0.5, 0]}>
      <Sprite frame={`${frames}room`} />
    </node>
    <node x={262} y={90} blend="add" color={0xff7a1a} opacity={130}>
      <Sprite frame={`${frames}glow`} />
      <ComBubbleScaleAnim endScale={1.15} duration={0.35} />
    </node>
    <Steam x={176} y={420} width={10} />
    <Figure name="smith" skeleton="AllView/CarModifyRes/Smith" animation={animation} x={-30} y={-170} scale={1.5} />
    <node y={70} anchor={[0.5, 1]}>
      <Sprite frame={`${frames}bench`} />
    </node>
  </node>
);
