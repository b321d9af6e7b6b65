import { type Element, Graphics, Mask, Sprite } from '#engine';
import { colors } from '#skin';

const everywhere = { width: 2400, height: 2400 };

/** The node of a step guide: dark but for its holes, which have a rim of lamplight. Hand and words are its children. */
export const Guide = ({ name = 'newPlayer', children }: { name?: string; children?: Element }): Element => (
  <node name={name} active={false}>
    <node name="mask" {...everywhere}>
      <Mask inverted shapes={[]} />
      <node {...everywhere} opacity={225}>
        <Sprite frame="skin/pieces/shade" />
      </node>
    </node>
    <node name="guideRim">
      <Graphics lineColor={colors.lamp} />
    </node>
    {/* outside the mask, or it would hear nothing in the holes */}
    <node name="touchNode" {...everywhere} />
    {children}
  </node>
);
