// What every office scene of the repair family is made of.
import { design, type Element, Mask, type NodeProps, Sprite } from '#engine';
import { LevelQEL30ZhaoCha_TouchScaleCom } from '#levels/base/picture/LevelQEL30ZhaoCha_TouchScaleCom.ts';
import { ScreenSized } from '#levels/base/picture/ScreenSized.ts';
import { fanned, satisfaction } from '#levels/repair/problems/ProblemScript.ts';
import { Btn, colors, Text } from '#skin';
import { Band, Curtains, Puff, Stage, Tray } from './scene.tsx';

interface Room {
  script: Element;
  title: string;
  /** The paths of its clips. */
  clips?: string[];
  /** The node "viewBG" with all that is in the room. */
  room: Element;
  /** The part of the room that is fitted to the window's width, and panned over. */
  map?: { width: number; height: number };
  /** The least and the greatest scale that two fingers can give it. */
  zoom?: [number, number];
  /** What lies on the band at the foot of the screen, outside the window. */
  foot: Element;
  /** What lies over the room and doesn't move with it. */
  children?: Element;
}

export const RoomScene = ({ room, map = design, zoom = [1, 1.5], foot, children, ...stage }: Room): Element => (
  <Stage {...stage}>
    <node name="bgMaskNode">
      <ScreenSized />
      <Mask />
      <node name="mapBg" {...map}>
        <LevelQEL30ZhaoCha_TouchScaleCom maskNode="bgMaskNode" minScale={zoom[0]} maxScale={zoom[1]} />
        {room}
      </node>
    </node>
    <Curtains />
    {children}
    <Band>{foot}</Band>
    <Puff />
  </Stage>
);

/** Scripts fill its node `name` by the sprite's `fillStart` or `fillRange`. */
export const FillBar = ({
  name,
  width,
  fillStart = 0,
  fillRange = 1,
  children,
  ...node
}: NodeProps & { width: number; fillStart?: number; fillRange?: number; children?: Element }): Element => (
  <node {...node} width={width + 8} height={28}>
    <Sprite frame="LevelPirn1/Room/groove" />
    <node name={name} width={width} height={20}>
      <Sprite frame="LevelPirn1/Room/filling" mode="bar" fillStart={fillStart} fillRange={fillRange} />
    </node>
    {children}
  </node>
);

/** At the right end of the band. */
export const Commit = ({ name = 'btnCommit', ...node }: NodeProps & { text?: string }): Element => (
  <Btn name={name} kind="sure" size="M" text="提交" width={160} x={276} y={-12} {...node} />
);

/** The foot of a room with problems: the tray with its pieces, how satisfied she or he is, and the button. */
export const ProblemFoot = ({ count, piece }: { count: number; piece: (node: NodeProps) => Element }): Element => [
  <Text look="light" size={26} x={-266} y={14} text="满意度：" />,
  <Text name="SatisfiedLabel" look="light" color={colors.lamp} size={42} x={-276} y={-32} text={satisfaction(0)} />,
  <FillBar name="barImg" y={-53} width={330} fillStart={-1} />,
  <Commit />,
  <Tray width={340}>
    <node name="moneyBox">{Array.from({ length: count }, (_, i) => piece(fanned(i, count)))}</node>
  </Tray>,
];
