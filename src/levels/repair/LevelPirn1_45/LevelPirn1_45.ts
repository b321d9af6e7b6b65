import { Office } from '../../base/picture/Office.ts';
import { ProblemLevel } from '../problems/ProblemLevel.ts';
import { LevelQEL30MoreSZhaoChaV3_Yusk178 as Script, targets } from './LevelQEL30MoreSZhaoChaV3_Yusk178.ts';
import { places } from './places.ts';
import { tips } from './words.ts';

/** Office 14: ten bundles of notes, and she dreams her basement into a villa by the sea. */
export class LevelPirn1_45 extends Office('LevelPirn1_45', ProblemLevel, places) {
  static textData = { tips };

  createProblems = () => targets.map((_, i) => ({ key: `${i}` }));
  createOtherMgr = () => new Script(this);
}
