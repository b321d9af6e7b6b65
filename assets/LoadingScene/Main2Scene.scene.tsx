/*
 * Puts the Main2Scene component on the scene's root and, under the Canvas, a town picture 1000 by
 * 1834 inside nodeMain.
 */
import { Canvas, design, Sprite, sceneRoot } from '#engine';
import { Main2Scene } from '#framework';

export default (
  <node name="Main2Scene" {...sceneRoot}>
    <Main2Scene />
    <node name="Canvas" {...design}>
      <Canvas />
      <node name="nodeMain" {...design}>
        <node name="nodeSprBgHall" width={1000} height={1834}>
          <Sprite frame="main/Launch/town" />
        </node>
      </node>
    </node>
  </node>
);
