/*
 * Lays out a merge level as a tree of nodes: the canvas and the level's script come first, then a
 * main layer with the laboratory, an empty subLevelLayer, the cupboard and the counter, which a
 * Widget holds to the bottom of the screen.
 */
import { Canvas, design, Sprite, sceneRoot, Widget } from '#engine';
import { LevelOxlo81_103 } from '#levels/merge/stages/LevelOxlo81_103.ts';

export default (
  <node {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <LevelOxlo81_103 />
      <node name="level_mainLayer" {...design}>
        <node name="laboratory" y={195}>
          <Sprite frame="LevelPirn1/Laboratory/sdl_game_bj" />
        </node>
        <node name="subLevelLayer" />
        <node name="cupboard" y={-721}>
          <Sprite frame="LevelPirn1/Laboratory/cupboard" />
        </node>
        <node name="counter">
          <Widget to="screen" bottom={0} />
          <Sprite frame="LevelPirn1/Laboratory/counter" />
        </node>
      </node>
    </node>
  </node>
);
