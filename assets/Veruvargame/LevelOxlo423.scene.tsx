import { Canvas, design, Label, Mask, Sprite, sceneRoot } from '#engine';
import { LevelOxlo42_LSXC_SpaceSceneParnet } from '#levels/screws/LevelOxlo42_LSXC_SpaceSceneParnet.ts';

/** All that is above a hole, down to its lower rim. */
const overHole = [
  { x: 44, y: 110 },
  { x: -44, y: 110 },
  ...Array.from({ length: 9 }, (_, i) => ({
    x: -44 * Math.cos((i * Math.PI) / 8),
    y: -32 * Math.sin((i * Math.PI) / 8),
  })),
];

export default (
  <node {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <LevelOxlo42_LSXC_SpaceSceneParnet />
      <node name="level_background" />
      <node name="level_mainLayer" {...design}>
        <node name="nailLiftAim" active={false}>
          <node>
            <Mask shapes={[overHole]} />
            <node name="common_nail_2">
              <Sprite />
              <node name="common_nail_1">
                <Sprite />
              </node>
            </node>
          </node>
        </node>
        <node name="timeLabelNode" active={false} opacity={0}>
          <Label text="00.00" />
        </node>
      </node>
    </node>
  </node>
);
