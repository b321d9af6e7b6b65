import { Button, type Element, Sprite } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Burst, Figure, MoneyBubble, RedDot, Text } from '#skin';

export interface DoorProps {
  /** Of its button: "btnStore". */
  name: string;
  label: string;
  /** The frame of the open place; that of the shut one is the same with "Dark". */
  frame: string;
  x: number;
  y: number;
  height?: number;
  sign?: string;
  /** How high the picture is. */
  tall?: number;
  /** Where its chimney smokes. */
  smoke?: [x: number, y: number];
  children?: Element;
}

/** Over what is locked, so that the eye goes to the open doors. */
const shade = 0xc4d0e6;

/**
 * A place that one enters; x, y is its foot. Of "stateOpen", "stateBuy" and "stateLocked" one is active. The red dot of
 * "btnStore" is "dotStore".
 */
export const Door = ({
  name,
  label,
  frame,
  x,
  y,
  height = 196,
  sign = 'AllView/MainRes/Street/sign',
  tall = 214,
  smoke,
  children,
}: DoorProps): Element => {
  const own = name.slice('btn'.length);
  const board = [...label].reduce((width, sign) => width + (sign === ' ' ? 7 : 26.5), 46);
  // its foot lies 40 over its lower edge
  const picture = tall / 2 - 40;
  return (
    <node name={name} x={x} y={y} width={216} height={height} anchor={[0.5, 0.2]}>
      <Button zoom={0.95} />
      <node name="stateOpen" y={picture}>
        <PopIn from={0.85} />
        <Sprite frame={frame} />
        {smoke && (
          <Figure skeleton="Figures/things/smoke" x={smoke[0]} y={smoke[1] - picture} scale={0.42} opacity={200} />
        )}
      </node>
      <node name="stateBuy" y={picture} active={false}>
        <Sprite frame={`${frame}Dark`} />
        <node y={4}>
          <ComBubbleScaleAnim endScale={1.12} duration={0.7} />
          <Sprite frame="AllView/MainRes/Street/buy" />
        </node>
      </node>
      <node name="stateLocked" y={picture} color={shade} active={false}>
        <Sprite frame={`${frame}Dark`} />
        <node y={4} scale={0.8} color={shade}>
          <Sprite frame="AllView/MainRes/Street/locked" />
        </node>
      </node>
      {label && (
        <node name="sign" y={-14} width={board} height={50}>
          <Sprite frame={sign} />
          <Text look="light" size={26} y={-2} text={label} />
        </node>
      )}
      <RedDot name={`dot${own}`} x={board / 2 - 6} y={4} active={false} />
      <Burst kind="sparks" y={picture} width={190} height={100} waits />
      {children}
    </node>
  );
};

/** What a company has earned: "btnFishSecIncome" with "labFishSecIncome". */
export const Income = ({ of, x, y }: { of: string; x: number; y: number }): Element => (
  <MoneyBubble name={`btn${of}SecIncome`} label={`lab${of}SecIncome`} x={x} y={y} text="3.2万" />
);
