/*
 * Lays out the story line as a tall map that scrolls behind a window. Stations zigzag upwards in
 * groups of eight, and every height on the map is worked out from `rise`, so roads, sights and
 * stations stay in step. The stations themselves are empty places; `itemList` holds the hidden
 * pattern of what a station looks like, and `StoryLineView` gets the frames for its states.
 */
import { Mask, ScrollView, Sprite } from '#engine';
import { Btn, Panel, Shine, Stamp, Text } from '#skin';
import { StoryLineView } from '#story/lines/StoryLineView.ts';
import { bend, rise } from './parts/chapters.ts';

const frames = 'AllView/Texture/StroyTexture/';
const [width, height] = [650, 900];

/** Where the stations of a group stand, from its foot upwards. */
const places = Array.from({ length: 8 }, (_, i) => ({ x: i % 2 ? bend : -bend, y: rise * i }));
/**
 * Counted from 0 in `line0` and `item0`, whereas the stations inside a group count from `node1`.
 * The 16 medals are two groups of eight written out as a number, so another group needs that
 * number raised too.
 */
const groups = [0, 1];
const groupHeight = rise * places.length;
/**
 * The extra 90 gives room at the ends: the first station of group 0 stands 130 above the map's
 * foot, and the last one of group 1 stands `rise` - 40 below its top.
 */
const mapHeight = groupHeight * groups.length + 90;
/** The first station of a group, from the map's top. */
const footOf = (group: number) => groupHeight * group - mapHeight + 130;

/**
 * The map hangs from the window's upper edge, y 450, by its own top. The snow reaches 400 past
 * both ends, so that pulling the map too far shows no bare edge. A road starts one `rise` below
 * its group's first station and ends at its last, where the next group's road begins. Sights stand
 * across from the stations; `i >> 2` shifts the second four by one, so group 0 shows 0, 1, 2, 3,
 * 1, 2, 3, 0. The frame arrays hold off before on.
 */
export default (
  <Panel name="StoryLineView" title="故事线" closes={false} width={690} height={1140}>
    <StoryLineView
      numSprFrameArr={[`${frames}numberOff`, `${frames}numberOn`]}
      textSprFrameArr={[`${frames}nameOff`, `${frames}nameOn`]}
      iconSprFrameArr={Array.from({ length: 16 }, (_, i) => `${frames}medal${i + 1}`)}
    />
    <node name="scrollview" y={42} width={width} height={height}>
      <Mask />
      <ScrollView content="content" />
      <node name="content" y={height / 2} anchor={[0.5, 1]} width={width} height={mapHeight}>
        <node name="snow" y={400} anchor={[0.5, 1]} width={width} height={mapHeight + 800}>
          <Sprite frame={`${frames}hills`} mode="tiled" />
        </node>
        {groups.map(g => (
          <node
            name={`line${g}`}
            y={footOf(g) - rise}
            anchor={[0.5, 0]}
            width={2 * bend + 90}
            height={groupHeight}
            active={false}
          >
            <Sprite frame={`${frames}road`} mode="tiled" />
          </node>
        ))}
        <node name="sights">
          {groups.flatMap(g =>
            places.map(({ x, y }, i) => (
              <node x={-x * 1.1} y={footOf(g) + y - 16} scale={0.82}>
                <Sprite frame={`${frames}sight${(i + (i >> 2) + 2 * g) % 4}`} />
              </node>
            )),
          )}
        </node>
        {groups.map(g => (
          <node name={`item${g}`} y={footOf(g)}>
            <node name="nodeList" active={false}>
              {places.map(({ x, y }, i) => (
                <node name={`node${i + 1}`} x={x} y={y} width={136} height={136} />
              ))}
            </node>
          </node>
        ))}
      </node>
    </node>
    {[1, -1].map(side => (
      <node y={42 + (side * height) / 2} width={width + 4} height={10} color={0x98592f}>
        <Sprite frame="skin/pieces/white" />
      </node>
    ))}
    <node name="itemList" active={false}>
      <Shine name="sprHere" y={14} width={290} />
      <node y={10}>
        <Sprite frame={`${frames}socket`} />
      </node>
      <node name="sprIconGray" y={15} width={112} height={112} color={0xb8c4fc}>
        <Sprite grey />
      </node>
      <node name="sprIcon" y={15} width={112} height={112}>
        <Sprite />
      </node>
      <node name="sprBgHuang1" x={8} y={-62} width={190} height={52}>
        <Sprite frame={`${frames}nameOff`} />
        <Text name="labName" size={25} y={2} width={166} height={36} />
        <node name="sprName">
          <Text name="labGrandName" look="title" scale={0.62} y={2} width={272} height={64} />
          <node x={78} y={36} angle={-20} scale={0.8}>
            <Sprite frame="Texture/Things/crown" />
          </node>
        </node>
      </node>
      <node name="sprBgHuang0" x={-58} y={58}>
        <Sprite frame={`${frames}numberOff`} />
        <Text name="labNum" look="sign" size={24} y={2} width={36} height={32} />
      </node>
      <Stamp name="labTODO" y={4} text="待更新" />
    </node>
    <Btn name="btnSure" kind="sure" y={-472} width={320} text="剧情确认" />
  </Panel>
);
