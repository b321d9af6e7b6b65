import { Button, type Element, Sprite } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { MoneyBubble, RedDot, Text } from '#skin';

/** A jointed figure of the town that moves by itself; its node stands on the figure's feet. */
export const Figure = ({
  skeleton,
  animation = 'idle',
  ...node
}: {
  name?: string;
  /** `people/granny`, `animals/dog`, `things/smoke` … */
  skeleton: string;
  animation?: string;
  x: number;
  y: number;
  scale?: number | [number, number];
  opacity?: number;
}): Element => (
  <node {...node}>
    <TrackSkeleton skeleton={`Figures/${skeleton}`} animation={animation} />
  </node>
);

export interface DoorProps {
  /** Of its button: "btnStore". */
  name: string;
  label: string;
  /** The frame of the open place; that of the shut one is the same with "Dark". */
  frame: string;
  x: number;
  y: number;
  width?: number;
  height?: number;
  /** Of the label, over the foot. */
  signY?: number;
  sign?: string;
  /** How high the picture is. */
  tall?: number;
  /** Where its chimney smokes. */
  smoke?: [x: number, y: number];
  children?: Element;
}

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
  width = 216,
  height = 196,
  signY = -14,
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
    <node name={name} x={x} y={y} width={width} height={height} anchor={[0.5, 0.2]}>
      <Button zoom={0.95} />
      <node name="stateOpen" y={picture}>
        <Sprite frame={frame} />
        {smoke && <Figure skeleton="things/smoke" x={smoke[0]} y={smoke[1] - picture} scale={0.42} opacity={200} />}
      </node>
      <node name="stateBuy" y={picture} active={false}>
        <Sprite frame={`${frame}Dark`} />
        <node y={4}>
          <Sprite frame="AllView/MainRes/Street/buy" />
        </node>
      </node>
      <node name="stateLocked" y={picture} active={false}>
        <Sprite frame={`${frame}Dark`} />
        <node y={4}>
          <Sprite frame="AllView/MainRes/Street/locked" />
        </node>
      </node>
      {label && (
        <node name="sign" y={signY} width={board} height={50}>
          <Sprite frame={sign} />
          <Text look="light" size={26} y={-2} text={label} />
        </node>
      )}
      <RedDot name={`dot${own}`} x={board / 2 - 6} y={signY + 18} active={false} />
      {children}
    </node>
  );
};

/** What a company has earned: "btnFishSecIncome" with "labFishSecIncome". */
export const Income = ({ of, x, y }: { of: string; x: number; y: number }): Element => (
  <MoneyBubble name={`btn${of}SecIncome`} label={`lab${of}SecIncome`} x={x} y={y} text="3.2万" />
);
