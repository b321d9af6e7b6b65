/*
 * Builds the node trees that animal levels share: a figure, a plain outline, a pen of blocks over
 * a tray, and the ground for cars. Scripts find these nodes by name, so names and numbering
 * matter. `Pen` counts its blocks row by row: with 5 columns, k = 7 becomes `colorBlock_1_2`. Its
 * six animals stand 110 apart, from x -275 to 275, which centres them on the tray. `Ground` names
 * its drawing nodes with the letters A and B, so it takes at most two colours. Nodes that are not
 * active stand by until they are needed.
 */
import { BlockInput, type Element, Graphics, Layout, type NodeProps, Sprite } from '#engine';
import { PolygonCollider } from '#engine/physics';
import { SlotSkeleton } from '#engine/skeleton';
import { cornersOf } from '#framework';
import { Board, Text } from '#skin';

/**
 * `kind` is the last part of the skeleton's path, so it must match an asset in that folder; all
 * other props go to the outer node.
 */
export const Critter = ({ kind, animation, ...node }: NodeProps & { kind: string; animation?: string }): Element => (
  <node {...node}>
    <SlotSkeleton skeleton={`samples/levels/Critters/${kind}`} animation={animation ?? ''} />
  </node>
);

/** A rectangle for questions of geometry only. */
export const Outline = ({ width, height = width }: { width: number; height?: number }): Element => (
  <PolygonCollider plain points={cornersOf({ x: -width / 2, y: -height / 2, width, height })} />
);

/** Four rows of blocks over a tray of six animals. */
export const Pen = ({ columns, y, animal }: { columns: number; y: number; animal: Element }): Element => [
  <node name="colorBlocks" y={y}>
    <Layout kind="grid" columns={columns} resizes={false} />
    {Array.from({ length: 4 * columns }, (_, k) => (
      <node name={`colorBlock_${Math.floor(k / columns)}_${k % columns}`} />
    ))}
  </node>,
  <Board y={-450} width={690} height={130} color={0xcfe3f5} />,
  <Text name="step_count" look="sign" size={40} x={290} y={-350} text="x6" />,
  <node name="animals">
    {[0, 1, 2, 3, 4, 5].map(k => (
      <node name={`animal_${k}`} x={k * 110 - 275} y={-450} width={96} height={96}>
        <Sprite />
        {animal}
      </node>
    ))}
  </node>,
  <node name="colorBlock_prefab" active={false} />,
  <node name="animal_prefab" width={96} height={96} active={false} />,
  <node name="fight_1" active={false} />,
];

/** The ground that cars drive on, with a pen for each pair of points. */
export const Ground = ({ colors, children }: { colors: number[]; children?: Element }): Element => [
  <Board name="map" y={-50} width={700} height={860} color={0xdcf0c0}>
    <Outline width={680} height={840} />
  </Board>,
  <node name="frame_other_collider">{children}</node>,
  colors.map((color, i) => (
    <node name={`graphicsCom${'AB'[i]}`}>
      <Graphics lineWidth={14} lineColor={color} />
    </node>
  )),
  <node name="graphicsCom_test">
    <Graphics />
  </node>,
  <node name="blockInput_line" width={2000} height={2000} z={2}>
    <BlockInput />
  </node>,
  <node name="explode" width={160} height={160} z={1} active={false}>
    <Sprite frame="Texture/Things/warning" />
  </node>,
];
