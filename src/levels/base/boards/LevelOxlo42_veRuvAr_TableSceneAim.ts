import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { LevelOxloBase_CommonTemplates_Comp } from '../LevelOxloBase_CommonTemplates_Comp.ts';
import type { Transition } from './LevelOxlo42_SubSceneMgr.ts';

export const transitionPath = 'Prefab/LevelOxlo42/LevelOxlo42_DifficultySoars/LevelOxlo42_gotoSceneAnimationNode';

/** Between two boards. The new one lies unseen below it, and takes no touch until it is shown. */
export class LevelOxlo42_veRuvAr_TableSceneAim extends LevelOxloBase_CommonTemplates_Comp implements Transition {
  play(done: () => void): void {
    const { flip_ske, flip_block } = this.KK;
    flip_block.active = true;
    WriteLevel_Utils_DragonBones.playOnceXByTimeCb(flip_ske, 'idle', 1.25, () => {
      flip_block.active = false;
      done();
    });
  }
}
