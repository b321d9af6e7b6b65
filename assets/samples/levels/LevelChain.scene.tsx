/*
 * Sets up a chain of boards on a stage whose only content of its own is the empty layer
 * subLevelLayer.
 */
import { LevelOxlo42_DifficultySoars_emptySceneParentFS } from '#levels/base/boards/LevelOxlo42_DifficultySoars_emptySceneParentFS.ts';
import { Stage } from './parts/stage.tsx';

/** Two boards, one after the other. */
class LevelChain extends LevelOxlo42_DifficultySoars_emptySceneParentFS {
  static resUtils = {};
  /**
   * The keys count from 1, not from 0.
   */
  boardNames = { 1: 'Board_A', 2: 'Board_B', 3: 'Board_Unbuilt' };

  initLevelData(): void {
    // Board_A and Board_B lie under samples, so the prefab manager is pointed to that bundle.
    this.SubLevelPrefabMgr.bundleName = 'samples';
  }
}

export default (
  <Stage title="一关接一关" on={<LevelChain />}>
    <node name="subLevelLayer" />
  </Stage>
);
