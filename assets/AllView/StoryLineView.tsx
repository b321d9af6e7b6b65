import { type Element, Mask, ScrollView, Sprite } from '#engine';
import { Btn, colors, Panel, Stamp, Text } from '#skin';
import { StoryLineView } from '#story/lines/StoryLineView.ts';

const frames = 'AllView/Texture/StroyTexture/';
const [width, height, rise] = [600, 880, 148];

/** Where the stations of a group stand, from its foot upwards. */
const places = Array.from({ length: 8 }, (_, i) => ({ x: i % 2 ? 176 : -176, y: rise * (i + 0.6) }));

/** Steps in the snow, from each station to the next. */
const steps = (): Element =>
  places.flatMap(({ x, y }) =>
    Array.from({ length: 7 }, (_, step) => {
      const part = (step + 1) / 8;
      const side = step % 2 ? 9 : -9;
      return (
        <node x={x * (1 - 2 * part)} y={y + rise * part + side} angle={x < 0 ? -66 : 66} scale={0.8}>
          <Sprite frame={`${frames}step`} />
        </node>
      );
    }),
  );

const groups = [0, 1];
const groupHeight = rise * 8;

export default (
  <Panel name="StoryLineView" title="故事线" closes={false} width={690} height={1140}>
    <StoryLineView
      numSprFrameArr={[`${frames}numberOff`, `${frames}numberOn`]}
      textSprFrameArr={[`${frames}nameOff`, `${frames}nameOn`]}
      iconSprFrameArr={Array.from({ length: 16 }, (_, i) => `${frames}img_ju${i + 1}`)}
    />
    <node name="scrollview" y={22} width={width} height={height}>
      <Mask />
      <ScrollView content="content" />
      <node name="content" y={height / 2} anchor={[0.5, 1]} width={width} height={groupHeight * groups.length}>
        {groups.map(g => (
          <node name={`line${g}`} y={-groupHeight * (groups.length - g)} active={false}>
            {steps()}
          </node>
        ))}
        {groups.map(g => (
          <node name={`item${g}`} y={-groupHeight * (groups.length - g)}>
            <node name="nodeList" active={false}>
              {places.map(({ x, y }, i) => (
                <node name={`node${i + 1}`} x={x} y={y} width={136} height={136} />
              ))}
            </node>
          </node>
        ))}
      </node>
    </node>
    <node name="itemList" active={false}>
      <node name="sprBgHuang1" x={182} width={230} height={58}>
        <Sprite frame={`${frames}nameOff`} />
        <Text name="labName" size={26} y={3} width={196} height={36} />
        <node name="sprName" x={92} y={26} scale={0.6}>
          <Sprite frame="Texture/Things/trophy" />
        </node>
      </node>
      <node name="sprIconGray" width={132} height={132} color={0xa9c4e6}>
        <Sprite grey />
      </node>
      <node name="sprIcon" width={132} height={132}>
        <Sprite />
      </node>
      <node name="sprBgHuang0" y={-54}>
        <Sprite frame={`${frames}numberOff`} />
        <Text name="labNum" look="light" size={26} y={2} width={40} height={32} color={colors.white} />
      </node>
      <Stamp name="labTODO" y={14} text="待更新" />
    </node>
    <Btn name="btnSure" kind="sure" y={-492} text="剧情确认" />
  </Panel>
);
