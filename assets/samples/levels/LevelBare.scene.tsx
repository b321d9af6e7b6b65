/*
 * Puts a header, a background and a top bar on the screen without any play. The top bar gets a
 * small record written here, with a time and two answers.
 */
import { Canvas, design, Sprite, sceneRoot } from '#engine';
import { qel } from '#framework';
import { Level } from '#levels/base/Level.ts';
import { Header } from '../../LevelPirn1/parts/header.tsx';

/** A level with nothing to play: for trying what stands around a level. */
class LevelBare extends Level {
  /**
   * The second tip repeats the first line, so each entry holds the full text up to that point.
   */
  static textData = {
    tips: ['1、先看看窗户。', '1、先看看窗户。\n2、再把钞票拖到炉子上（火会旺起来）。\n3、向左拉开窗帘。'],
  };

  initTopBar(): void {
    const gameData = { timeCfg: { video: 60 }, answerList: ['窗户', '炉子'] };
    // The bar is asked for 0.12 seconds later, through the component's own timer.
    this.scheduleOnce(() => qel.LevelGameMgr.showTopBar({ level: this, gameData }), 0.12);
  }
}

export default (
  <node {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <LevelBare />
      <node name="level_background">
        <Sprite frame="AllView/MiniGameRes/Prefab/LevelBg/evening" />
      </node>
      <Header title="什么也不用做的一关" />
    </node>
  </node>
);
