/*
 * Builds one antique as a stack of pictures with step numbers above; at first just the fake and
 * its dirt are active.
 */
import { type Element, Sprite } from '#engine';
import { Text } from '#skin';
import { OldStuff } from '#trade/antiques/OldStuff.ts';
import { foot, spots } from './spots.ts';

export const antique = (id: number): Element => {
  const layer = (name: string, frame: string, active = true) => (
    <node name={name} active={active}>
      <Sprite frame={`AllView/OldStuffRes/Stuff/Look${id}/${frame}`} />
    </node>
  );
  // Dirt goes in from 4 to 1, so spr1 ends on top. Spots count y downwards, hence the minus: [120,
  // -60] puts lab2 at y 60.
  return (
    <node name={`OldStuff${id}`}>
      <OldStuff />
      <node name="nodeContent">
        {layer('sprOutLine', 'outline', false)}
        {layer('sprReal', 'real', false)}
        {layer('sprFake', 'fake')}
        {[4, 3, 2, 1].map(step => layer(`spr${step}`, `dirt${step}`))}
        {spots[id].map(([x, y], i) => (
          <Text name={`lab${i + 1}`} look="sign" x={x} y={-y} text={`${i + 1}`} active={false} />
        ))}
      </node>
      <node name="nodeBottom" y={-foot} />
    </node>
  );
};
