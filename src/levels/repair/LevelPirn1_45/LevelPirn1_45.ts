import { officePictures } from '../../base/picture/officePictures.ts';
import type { BubbleLine } from '../../base/scripted/LevelPirn_BubbleCtr.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import { ProblemLevel } from '../problems/ProblemLevel.ts';
import { LevelQEL30MoreSZhaoChaV3_Yusk178 as Script, targets } from './LevelQEL30MoreSZhaoChaV3_Yusk178.ts';
import { places } from './places.ts';
import { tips } from './words.ts';

/** Office 14: ten bundles of notes, and she dreams her basement into a villa by the sea. */
export class LevelPirn1_45 extends WithNodes('LevelPirn1_45', ProblemLevel) {
  static resUtils = officePictures('LevelPirn1_45', places);
  static textData = { tips };

  createProblems(): BubbleLine[] {
    return targets.map((_, i) => ({ key: `${i}` }));
  }
  createOtherMgr(): Script {
    return new Script(this);
  }
}
