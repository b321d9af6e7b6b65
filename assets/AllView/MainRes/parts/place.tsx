import { Button, type Element, type NodeProps, Sprite } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Darkness } from '#hall/places/Darkness.ts';
import { Burst, Icon, MoneyBubble, money, RedDot, Smoke, Text, WoodSign } from '#skin';
import { onMap } from './plans.ts';

const town = 'AllView/MainRes/Town/';

/** The night is deepest on the land, so that what can be entered stands out from it. */
export const moonlight = { land: 0x7074cc, shut: 0x989ce0, open: 0xdcd4f8 };

type Lit = NodeProps & { frame: string };
/** A picture that the night tints. */
export const Moonlit = ({ frame, tint = moonlight.land, ...node }: Lit & { tint?: number }): Element => (
  <node {...node}>
    <Darkness moonlight={tint} />
    <Sprite frame={frame} />
  </node>
);

/** The node of a `standing` picture, whose foot lies 40 over its lower edge. */
const onFoot = { y: -40, anchor: [0.5, 0] as [number, number] };

/** Stands with its foot on the node; at night its frame with "Lights" shines over it. */
export const Standing = ({
  frame,
  tint = moonlight.open,
  children,
  ...node
}: Lit & { tint?: number; children?: Element }): Element => (
  <node {...node}>
    <Moonlit {...onFoot} frame={frame} tint={tint} />
    <node name="lights" {...onFoot}>
      <Darkness />
      <Sprite frame={`${frame}Lights`} />
    </node>
    {children}
  </node>
);

/** As [x, y, scale]. */
export const Lamps = ({ at }: { at: [number, number, number][] }): Element => (
  <>
    {at.map(([x, y, scale]) => (
      <Standing {...onMap(x, y)} scale={scale} frame={`${town}lamp`} tint={moonlight.shut} />
    ))}
  </>
);

/** Somebody who is out of doors; a negative `scale` looks to the left. */
export const Passer = ({ who, x, y, scale }: { who: string; x: number; y: number; scale: number }): Element => (
  <node name={who} {...onMap(x, y)} scale={[scale, Math.abs(scale)]}>
    <TrackSkeleton skeleton={`AllView/MainRes/Passers/${who}`} animation="idle" />
    <Darkness moonlight={moonlight.open} />
  </node>
);

export interface DoorProps {
  /** Of its button: "btnStore". */
  name: string;
  label: string;
  /** The frame of the open place; that of the shut one is the same with "Dark". */
  frame: string;
  /** Its foot, on the map. */
  x: number;
  y: number;
  /** What takes a touch, above the sign. */
  width?: number;
  height: number;
  /** Where its chimney ends, from the foot. */
  smoke?: [x: number, y: number];
  children?: Element;
}

/** How far the sign reaches below the foot. */
const hem = 48;

/**
 * A place that one enters. Of "stateOpen", "stateBuy" and "stateLocked" one is active. The red dot of "btnStore" is
 * "dotStore".
 */
export const Door = ({ name, label, frame, x, y, width = 210, height, smoke, children }: DoorProps): Element => {
  const board = [...label].reduce((sum, letter) => sum + (letter === ' ' ? 6 : 26), 40);
  const sign = { name: 'sign', y: -22, width: board };
  const wooden = label && <WoodSign {...sign} text={label} />;
  const shut = <Moonlit {...onFoot} frame={`${frame}Dark`} tint={moonlight.shut} />;
  return (
    <node name={name} {...onMap(x, y)} width={width} height={height + hem} anchor={[0.5, hem / (height + hem)]}>
      <Button zoom={0.95} />
      <node name="stateOpen">
        <Standing frame={frame}>
          <PopIn from={0.85} />
          {smoke && <Smoke x={smoke[0]} y={smoke[1]} scale={0.7} />}
        </Standing>
        {wooden}
      </node>
      <node name="stateBuy" active={false}>
        {shut}
        <node y={56} angle={6}>
          <ComBubbleScaleAnim endScale={1.1} duration={0.7} />
          <Sprite frame={`${town}forSale`} />
          <Text look="light" size={28} y={20} text="出售" />
          <Icon frame={money} y={-18} side={42} />
        </node>
        {wooden}
      </node>
      <node name="stateLocked" active={false}>
        {shut}
        <node y={44}>
          <Sprite frame={`${town}padlock`} />
        </node>
        {label && (
          <node {...sign} height={58}>
            <Sprite frame={`${town}frozenSign`} />
            <Text look="light" size={25} y={-1} color={0xe4ecff} text={label} />
          </node>
        )}
      </node>
      <RedDot name={`dot${name.slice('btn'.length)}`} x={board / 2 - 4} active={false} />
      <Burst kind="sparks" y={height / 2} width={190} height={100} waits />
      {children}
    </node>
  );
};

/** What a company has earned: "btnFishSecIncome" with "labFishSecIncome". */
export const Income = ({ of, x, y }: { of: string; x: number; y: number }): Element => (
  <MoneyBubble name={`btn${of}SecIncome`} label={`lab${of}SecIncome`} {...onMap(x, y)} text="3.2万" />
);
