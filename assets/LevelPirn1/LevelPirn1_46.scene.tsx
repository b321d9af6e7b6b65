/*
 * Builds a picture search: a map that can be scaled under a mask, and below it a bar with one
 * frame for each answer. The map holds the pictures and workers in one layer, the hot spots in the
 * next and two empty layers for circles after that. Several parts find each other by name alone,
 * such as maskNode with bgMaskNode and content with frameLayer, so these must be renamed together.
 */
import { BlockInput, Mask, ScrollView, Sprite } from '#engine';
import { LevelQEL30ZhaoCha_TouchScaleCom } from '#levels/base/picture/LevelQEL30ZhaoCha_TouchScaleCom.ts';
import { ScreenSized } from '#levels/base/picture/ScreenSized.ts';
import { LevelPirn1_46 } from '#levels/find/LevelPirn1_46/LevelPirn1_46.ts';
import { crew, places, spots } from '#levels/find/LevelPirn1_46/places.ts';
import { answers, title } from '#levels/find/LevelPirn1_46/words.ts';
import { colors, Text } from '#skin';
import { Band, Blank, Curtains, Figure, picturesAt, Spot, Stage, standing } from './parts/scene.tsx';

const Picture = picturesAt(places);
/**
 * Distance between the middles of two frames. The window is 610 wide, so not quite six show at
 * once.
 */
const pitch = 104;

/**
 * One name picks both the place in crew and the skeleton, so a key of crew must also be a key of
 * the skeletons' export.
 */
const Worker = ({ name }: { name: keyof typeof crew }) => (
  <Figure name={name} skeleton={`LevelPirn1/LevelPirn1_46/${name}`} {...standing(crew[name])} />
);

const map = (
  <Picture name="mapBg">
    <LevelQEL30ZhaoCha_TouchScaleCom maskNode="bgMaskNode" covers maxScale={1.6} />
    <node name="otherImgLayer">
      <Picture name="level193_airplane" />
      <Picture name="level193_cloud" />
      <Picture name="man" />
      <Picture name="door" />
      <Picture name="level193_warning_sign" />
      <Worker name="skeMason" />
      <Picture name="level179_car" />
      <Worker name="skePorter" />
      <Worker name="skeClerk" />
      <Picture name="level196_stone" />
      <Worker name="skeOverseer" />
      <Picture name="woman" />
    </node>
    <node name="circleTouchLayer">
      {Object.entries(spots).map(([name, at]) => (
        <Spot name={name} at={at} />
      ))}
    </node>
    {/* a find's circle covers its tip */}
    <node name="circleTipLayer" />
    <node name="circleRightLayer" />
  </Picture>
);

/**
 * Centres the row on x 0: five answers would lie at -208, -104, 0, 104 and 208. The layer is as
 * wide as all the pitches together, which leaves half a pitch beyond the middle of each end frame.
 */
const bar = (
  <Band>
    <BlockInput />
    <node name="frameLayerBox" x={-62} y={-13} width={610} height={124}>
      <Mask />
      <ScrollView horizontal vertical={false} content="frameLayer" />
      <node name="frameLayer" width={answers.length * pitch} height={124}>
        {answers.map((_, i) => (
          <Blank name="frame" x={(i - (answers.length - 1) / 2) * pitch} />
        ))}
      </node>
    </node>
    <node name="frameRightLayer" />
    <node name="frameRight" active={false}>
      <Sprite />
      <Text name="frameName" size={22} y={-35} />
    </node>
    <Text name="labFound" look="light" color={colors.lamp} size={38} x={308} y={-13} text={`0/${answers.length}`} />
  </Band>
);

/**
 * Both circles wait outside the masked map, inactive and slightly enlarged.
 */
export default (
  <Stage script={<LevelPirn1_46 />} title={title}>
    <node name="bgMaskNode">
      <ScreenSized />
      <Mask />
      {map}
    </node>
    <Curtains />
    <Blank name="circleRight" active={false} scale={1.15} />
    <Blank name="circleTip" active={false} scale={1.15} />
    {bar}
  </Stage>
);
