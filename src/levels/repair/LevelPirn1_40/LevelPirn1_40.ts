import { officePictures } from '../../base/picture/officePictures.ts';
import { LevelNeftDragonBonesWrapper as figures } from '../../base/scripted/LevelNeftDragonBonesWrapper.ts';
import type { BubbleLine } from '../../base/scripted/LevelPirn_BubbleCtr.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import { ProblemLevel } from '../problems/ProblemLevel.ts';
import { LevelQEL30MoreSZhaoChaV3_Orlik67 as Script, targets } from './LevelQEL30MoreSZhaoChaV3_Orlik67.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/** Office 16: a young couple have bought it all on credit, and each of their twelve cards takes one thing back. */
export class LevelPirn1_40 extends WithNodes('LevelPirn1_40', ProblemLevel) {
  static resUtils = officePictures('LevelPirn1_40', places);
  static textData = { tips };

  initDataMember(): void {
    super.initDataMember();
    figures.changeSolt(this.nv, '1', 0);
  }
  createProblems(): BubbleLine[] {
    return targets.map((_, i) => {
      const line = lines.find(({ key }) => key === i);
      const bubbleNode = line?.speaker === 'man' ? this.bubble2 : this.bubble;
      return { key: `${i}`, ...(line && { txt: line.bubbleText, sound: line.name, bubbleNode }) };
    });
  }
  createOtherMgr(): Script {
    return new Script(this);
  }
}
