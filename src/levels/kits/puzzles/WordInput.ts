/*
 * Lets the player spell a word by tapping buttons, shows the entry in a row of slots and judges it
 * when it is long enough. `Quorl_ready` fills the buttons and opens the input; until then the
 * handlers bound by `Quorl_clickInputBox` do nothing. Each change of the entry goes through
 * `#show`, which keeps `targetText` and the slots in step.
 */
import { type Component, Label, type Node } from '#engine';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { playClick } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';

const labelOf = (node: Node): Label => node.child('Label')!.getComponent(Label)!;

/** A word that is entered from buttons with a character each. */
export const WordInput = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** The slots and the buttons; each has a child "Label". */
    declare answerArr: readonly Node[];
    declare inputBoxArr: readonly Node[];
    /** What stands on the buttons, and what is wanted. */
    declare btText: readonly string[];
    declare rightText: readonly string[];
    /** The marks appear at its height. */
    declare answerLayer: Node;
    /** Takes the last character back. */
    declare clearBt: Component;
    /** What has been entered. */
    targetText: string[] = [];
    /**
     * Also closed while a wrong word is still on show.
     */
    isCanTouch = false;
    answerLabelArr: Label[] = [];
    inputBoxLabelArr: Label[] = [];

    Quorl_ready(): void {
      this.answerLabelArr = this.answerArr.map(labelOf);
      this.inputBoxLabelArr = this.inputBoxArr.map(labelOf);
      for (const [i, label] of this.inputBoxLabelArr.entries()) label.text = this.btText[i] ?? '';
      this.isCanTouch = true;
    }

    Quorl_clickInputBox(): void {
      const bind = (elementNode: Node, act: () => void) =>
        this.clickTarget({
          elementNode,
          endType: 'userCallback',
          endCallback: () => this.isCanTouch && !this.gameOver && act(),
        });
      for (const [i, button] of this.inputBoxArr.entries())
        bind(button, () => this.#enter(this.inputBoxLabelArr[i].text));
      // Taking back from an empty entry leaves it empty.
      bind(this.clearBt.node, () => this.#show(this.targetText.slice(0, -1)));
    }

    #enter(text: string): void {
      if (this.targetText.length >= this.answerArr.length) return;
      playClick();
      this.#show([...this.targetText, text]);
      const mark = { x: 0, y: this.answerLayer.y };
      // A shorter entry can't match, because its missing characters compare as undefined. With two
      // wanted, the first character therefore falls through to the length check and waits for the
      // second.
      if (this.rightText.every((wanted, i) => wanted === this.targetText[i])) return this.winOverEvent(1.8, mark);
      if (this.targetText.length !== this.rightText.length) return;
      this.loseOver(1.8, mark);
      // Input stays closed for 1.2 seconds, so that nothing can be added to or taken from the
      // wrong word before it is cleared.
      this.isCanTouch = false;
      this.scheduleOnce(() => {
        this.#show([]);
        this.isCanTouch = true;
      }, 1.2);
    }

    #show(entry: string[]): void {
      this.targetText = entry;
      // Slots beyond the end of the entry are blanked, which is how removed characters disappear.
      for (const [i, label] of this.answerLabelArr.entries()) label.text = entry[i] ?? '';
    }
  };
