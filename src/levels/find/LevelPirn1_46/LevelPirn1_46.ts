/*
 * Sets up a search for twelve things: the pictures and tips are declared, the answers go to the
 * base class, and the frame bar is made to follow the finds before the script for the cloud and
 * the crew starts.
 */
import { ScrollView } from '#engine';
import { LabelUtils } from '#framework';
import { officePictures } from '../../base/picture/Office.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import { picturesOf } from '../../entry/levelFiles.ts';
import { WriteLevel_TextParentFS } from '../../mixins/WriteLevel_TextParentFS.ts';
import { LevelQEL30ZhaoCha_Parent } from '../single/LevelQEL30ZhaoCha_Parent.ts';
import { LevelQEL30ZhaoCha_MapMgr_Yusk193 as Script } from './LevelQEL30ZhaoCha_MapMgr_Yusk193.ts';
import { places } from './places.ts';
import { answers, tips } from './words.ts';

/** Office 7: twelve things of today have got onto the building site of an old wall. */
export class LevelPirn1_46 extends WithNodes('LevelPirn1_46', WriteLevel_TextParentFS(LevelQEL30ZhaoCha_Parent)) {
  /**
   * Besides the picture's own parts there are the frame and a tile for each answer, `answer1` to
   * `answer12`.
   */
  static resUtils = {
    ...officePictures('LevelPirn1_46', places),
    ...picturesOf('LevelPirn1_46', ['frame', ...answers.map((_, i) => `answer${i + 1}`)]),
  };
  static textData = { tips };

  initDataMember(): void {
    super.initDataMember();
    this.setAnswerList(answers);
  }
  onReady(): void {
    super.onReady();
    this.#scrollWithFinds();
    new Script(this).init();
  }

  /** A tile goes into its frame, so that it moves with the bar. */
  #scrollWithFinds(): void {
    const bar = this.getFrameMgr();
    // Bound to the bar, because it is called on its own below, after the bar's method has been
    // replaced.
    const fill = bar.refreshFrameRightData.bind(bar);
    bar.refreshFrameRightData = (tile, index) => {
      fill(tile, index);
      const frame = bar.getCurFrame();
      frame.addChild(tile).position = { x: 0, y: 0 };
      this.frameLayerBox.getComponent(ScrollView)!.scrollToOffset({ x: frame.x + 200, y: 0 }, 0.2);
      // The frame's place in the row gives the count: the third has sibling index 2 and shows
      // `3/12`.
      LabelUtils.setString(this.labFound, `${frame.siblingIndex + 1}/${answers.length}`);
    };
  }
}
