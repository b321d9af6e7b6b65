/*
 * Builds the node tree of a screw board from plain lists of places. The layers come in drawing
 * order: holes, then planks, then nails on top.
 */
import { design, type Element, type NodeProps, Sprite } from '#engine';
import { Body, BoxCollider, CircleCollider } from '#engine/physics';
import { nailRadius } from '#levels/screws/pieces/Nail.ts';
import { Board } from '#skin';

type Place = [x: number, y: number];
/**
 * The layers have no offset of their own, so screws, holes and planks share one set of
 * coordinates.
 */
interface Props {
  on: Element;
  /** Each stands in a hole. */
  screws: Place[];
  /** The other holes, some with a marker. */
  holes: [...Place, marker?: 'lockMak' | 'notBlockHole'][];
  /** Each in a layer of its own, from the bottom up. */
  planks: NodeProps[];
}

/**
 * The sprite has no frame here, and the node's name is all that tells which picture belongs to it.
 */
const Picture = ({ name }: { name: string }) => (
  <node name={name}>
    <Sprite />
  </node>
);

/**
 * Screws and holes are joined into one list, so each screw gets a hole under it: three screws and
 * three holes make six, the first three filled. A screw has no third item, so it gets no marker
 * node. Planks are layered by index, with "0" at the bottom, and their own props come after the
 * height of 84 and can replace it. The wall's top is at -1400 + 300 = -1100, far below the board;
 * being a sensor, it notices falling planks without stopping them.
 */
export const OlderBoard = ({ on, screws, holes, planks }: Props): Element => (
  <node name="olderBoard" {...design}>
    {on}
    <Board y={40} width={680} height={720} />
    <node name="holeLayer">
      {[...screws, ...holes].map(([x, y, marker]) => (
        <node name="hole" x={x} y={y}>
          <CircleCollider plain />
          <Picture name="common_hole" />
          {marker && <node name={marker} />}
        </node>
      ))}
    </node>
    <node name="BlockLayer">
      {planks.map((plank, i) => (
        <node name={`${i}`}>
          <node name="block" height={84} {...plank}>
            <Sprite frame="samples/Prefab/LevelOxlo42/Wood/plank" />
            <Body gravityScale={2} linearDamping={2} />
            <BoxCollider />
          </node>
        </node>
      ))}
    </node>
    <node name="nailLayer">
      {screws.map(([x, y]) => (
        <node name="nail" x={x} y={y}>
          <Body type="static" />
          <CircleCollider radius={nailRadius} friction={0} />
          <Picture name="common_nail_1" />
          <node name="clickNode" width={88} height={88} />
        </node>
      ))}
    </node>
    <node name="wall" y={-1400} width={12000} height={600}>
      <Body type="static" />
      <BoxCollider sensor />
    </node>
  </node>
);
