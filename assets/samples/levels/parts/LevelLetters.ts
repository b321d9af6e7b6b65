/*
 * Connects the scene's answer boxes, keys and erase button to the word input kit, and supplies
 * eight characters to choose from.
 */
import { Button } from '#engine';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { WordInput } from '#levels/kits/puzzles/WordInput.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelLetters extends WordInput(WithNodes('LevelLetters', PlainLevel)) {
  btText = [...'炭雨中花送火雪上'];
  /**
   * All four must be among btText, or the answer could not be typed.
   */
  rightText = [...'雪中送炭'];

  init_onReady(): void {
    this.answerArr = this.answerLayer.children;
    this.inputBoxArr = this.keys.children;
    this.clearBt = this.btnErase.getComponent(Button)!;
    this.Quorl_ready();
    this.Quorl_clickInputBox();
  }
}
