/*
 * Lays out a screw level as a tree that its component finds ready: scenery, an empty layer for the
 * planks, and a bench with the boxes and the row of spare holes. The places and counts of holes
 * and boxes come from the shared measures. The bench and the ledge are written after "BlockLayer",
 * so they are drawn over the planks. The hole, the box and the screw named as prefabs start
 * inactive, as does each box's lock.
 */
import { Button, design, type Element, Layout, type NodeProps, Sprite, Widget } from '#engine';
import { Body, BoxCollider, CircleCollider } from '#engine/physics';
import { LevelOxlo42_Parent_veRuvArGame002 } from '#levels/screws/LevelOxlo42_Parent_veRuvArGame002.ts';
import { benchTop, boxHoles, boxPosArr, spareRow } from '#levels/screws/measures.ts';
import { nailRadius } from '#levels/screws/pieces/Nail.ts';
import { Pill } from '#skin';
import { Guide } from '../../parts/guide.tsx';

/**
 * Children are named apart from the other properties because the components below put them after
 * content of their own.
 */
type Props = NodeProps & { children?: Element };

/**
 * The names must match the keys under which the workshop's pictures are exported, such as "bench"
 * or "flake".
 */
const art = (name: string) => `levels_ext_res/Prefab/LevelOxlo423/Workshop/${name}`;
/** Without a frame it gets the level's picture of its name. */
const Picture = ({ frame, children, ...node }: Props & { frame?: string }) => (
  <node {...node}>
    <Sprite frame={frame ? art(frame) : null} />
    {children}
  </node>
);

/**
 * The given properties come after the defaults and win: a spare hole named "holePrefab" loses the
 * name "hole" but keeps the size. The collider is part of every hole, whether it is in a box or in
 * the row.
 */
const Hole = ({ children, ...node }: Props) => (
  <node name="hole" width={spareRow.side} height={spareRow.side} {...node}>
    <CircleCollider plain />
    {children}
  </node>
);
/**
 * Only holes of the spare row bring a picture node; those in a box are bare.
 */
const SpareHole = (node: NodeProps) => (
  <Hole {...node}>
    <Picture name="common_hole" />
  </Hole>
);

/**
 * Used both for the boxes in their places and for the inactive prefab, which passes its own name.
 * The lock holds a cover with a button and a picture of a closed box; `z` lifts the cover above
 * that picture although it is written first. Since the lock is inactive at first, its button takes
 * no taps until the lock is shown.
 */
const Box = (node: NodeProps) => (
  <node name="itemBox" {...node}>
    <node name="itemBoxBg" />
    <node name="holeLayer">
      {boxHoles.map(place => (
        <Hole {...place} />
      ))}
    </node>
    <node name="lock" active={false}>
      <Picture name="common_cover_11" y={-12} z={1}>
        <Button />
        <Pill kind="video" size="S" y={-29} width={132} text="解锁" />
      </Picture>
      <Picture name="common_box_11" />
    </node>
  </node>
);

// biome-ignore format: many on a line
const flakes = [[-322, 110, 1.2], [330, 240, 0.9], [-230, 250, 0.6], [180, 380, 0.7], [-344, -160, 0.7], [346, -130, 0.8], [-440, 200, 0.9], [450, 40, 1.1], [-120, 420, 1]];

/** A screw board without its planks, which its layout puts into "BlockLayer". */
export default (
  <node name="LevelOxlo423" {...design}>
    <LevelOxlo42_Parent_veRuvArGame002 />
    <Picture name="common_bg_1">
      <Widget to="screen" left={0} right={0} top={0} bottom={0} />
    </Picture>
    {flakes.map(([x, y, scale]) => (
      <Picture frame="flake" x={x} y={y} scale={scale} angle={x} opacity={60} />
    ))}
    <Picture frame="hills">
      <Widget to="screen" bottom={0} />
    </Picture>
    <node name="BlockLayer" y={-96} />
    <node name="wall" y={-1800} width={12000} height={600}>
      <Body type="static" />
      <BoxCollider sensor />
    </node>
    <Picture frame="ledge">
      <Widget to="screen" bottom={-4} />
    </Picture>
    <node name="bench" height={benchTop} anchor={[0.5, 0]}>
      <Widget to="screen" top={0} />
      <Picture frame="bench" y={benchTop + 72} anchor={[0.5, 1]} />
      <Picture frame="tray" name="top_holeLayer" y={spareRow.y} width={540} height={94}>
        <Layout spacingX={spareRow.spacing} paddingLeft={26} paddingRight={26} />
        {Array.from({ length: spareRow.atFirst }, () => (
          <SpareHole />
        ))}
      </Picture>
      <node name="hide_holeLayer" y={1000} />
      <node name="nodeFlyBtnCeiling" y={spareRow.y + 6} />
      <node name="boxLayer">
        {boxPosArr.map(place => (
          <Box {...place} />
        ))}
      </node>
    </node>
    <SpareHole name="holePrefab" active={false} />
    <Box name="itemBoxPrefab" x={-700} active={false} />
    <node name="nailPrefab" active={false}>
      <Body type="static" />
      <CircleCollider radius={nailRadius} friction={0} />
      <Picture name="common_nail_1" />
      <node name="clickNode" width={70} height={70} />
    </node>
    <Guide>
      <Picture name="common_quan" />
      <Picture name="sdl_game_hand" />
    </Guide>
  </node>
);
