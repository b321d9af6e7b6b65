/*
 * Sets up the scene for a screw level: the level's component, an empty background node, and a main
 * layer with the model of a lifted screw.
 */
import { Canvas, design, Label, sceneRoot } from '#engine';
import { LevelOxlo42_LSXC_SpaceSceneParnet } from '#levels/screws/LevelOxlo42_LSXC_SpaceSceneParnet.ts';
import { LiftedScrew } from './parts/lifted.tsx';

/**
 * The time label is both inactive and fully transparent, so switching it on alone does not show
 * it.
 */
export default (
  <node {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <LevelOxlo42_LSXC_SpaceSceneParnet />
      <node name="level_background" />
      <node name="level_mainLayer" {...design}>
        <LiftedScrew />
        <node name="timeLabelNode" active={false} opacity={0}>
          <Label text="00.00" />
        </node>
      </node>
    </node>
  </node>
);
