/*
 * Shows a line of text on a dark strip; the text here is only a placeholder.
 */
import { LevelLoseTipsPrefaber } from '#levels/hud/LevelLoseTipsPrefaber.ts';
import { Board, Text } from '#skin';

export default (
  <node name="LevelLoseTipsPrefaber">
    <LevelLoseTipsPrefaber />
    <Board name="background" kind="dark" width={620} height={72} />
    <Text name="text" look="light" width={570} height={44} text="胜利失败语" />
  </node>
);
