import { Office } from '../../base/picture/Office.ts';
import { LevelNeftDragonBonesWrapper as figures } from '../../base/scripted/LevelNeftDragonBonesWrapper.ts';
import { ProblemLevel } from '../problems/ProblemLevel.ts';
import { LevelQEL30MoreSZhaoChaV3_Orlik67 as Script, targets } from './LevelQEL30MoreSZhaoChaV3_Orlik67.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/** Office 16: a young couple have bought it all on credit, and each of their twelve cards takes one thing back. */
export class LevelPirn1_40 extends Office('LevelPirn1_40', ProblemLevel, places) {
  static textData = { tips };

  initDataMember(): void {
    super.initDataMember();
    figures.changeSolt(this.nv, '1', 0);
  }
  createOtherMgr = () => new Script(this);
  createProblems = () =>
    targets.map((_, i) => {
      const line = lines.find(({ key }) => key === i);
      const bubbleNode = line?.speaker === 'man' ? this.bubble2 : this.bubble;
      return { key: `${i}`, ...(line && { txt: line.bubbleText, sound: line.name, bubbleNode }) };
    });
}
