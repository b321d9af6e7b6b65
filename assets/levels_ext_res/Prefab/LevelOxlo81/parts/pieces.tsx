/*
 * Holds the pieces shared by the merge game's prefabs: an atlas picture, a target card and the
 * tutorial. A Piece takes its frame as its name unless the caller passes another, since the node's
 * own props are spread after it. The tutorial's hand is parked at x 9999, out of sight.
 */
import { type Element, type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { LVOxlo81_96_curLv_jinduItem } from '#levels/merge/panels/LVOxlo81_96_curLv_jinduItem.ts';
import { Text } from '#skin';
import { Finger } from '../../../../AllView/parts/guideHand.tsx';
import { Guide } from '../../../parts/guide.tsx';

/**
 * The path must match the place of the atlas, and the name one of its keys.
 */
export const art = (name: string) => `levels_ext_res/picture/LevelOxlo81_96/LVOxlo81_96_Kestra/${name}`;

/** A picture of the board's atlas. */
export const Piece = ({ frame, children, ...node }: NodeProps & { frame: string; children?: Element }): Element => (
  <node name={frame} {...node}>
    <Sprite frame={art(frame)} />
    {children}
  </node>
);

/**
 * The background sprite has no frame and the number no text here, and the node has no name unless
 * the caller gives one.
 */
export const TargetCard = (node: NodeProps): Element => (
  <node {...node}>
    <LVOxlo81_96_curLv_jinduItem />
    <node name="lvBg">
      <Sprite />
    </node>
    <Text name="lvNum" look="title" size={46} y={8} width={80} height={60} />
  </node>
);

/** The tutorial with its hand, and over it the place of all bubbles. */
export const Tutorial = (): Element => (
  <>
    <Guide>
      <node name="sdl_game_hand" x={9999}>
        <node scale={0.7}>
          <node>
            <ComBubbleScaleAnim endScale={0.85} duration={0.45} />
            <node>
              <Sprite frame="AllView/Guide/ring" />
            </node>
            <Finger name="finger" />
          </node>
        </node>
      </node>
    </Guide>
    <node name="nodeMiddle" />
  </>
);
