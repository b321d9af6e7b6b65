/*
 * Runs a round of typing: the edit box keeps its text in editInputString, a submit has it judged,
 * and an accepted character is stored, shown and counted. acceptInput takes its character from
 * that field, so the testers' button can use the same path by filling the field first. wordArr and
 * enter_true_word_arr grow together, and an index in one must fit the other. initData has to run
 * before the first input.
 */
import { animate, EditBox, type Node, repeat, to } from '#engine';
import { Log, ProductConfig, TipsUtils } from '#framework';
import { device } from '#host';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { addCopy, bindTap, labelIn } from './host.ts';
import { NeftUtils } from './NeftUtils.ts';
import { refusalOf } from './rules.ts';

/** The player types the characters that they find. Enough of them show the "next" button, all of them win. */
export const Typing = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends NeftUtils(Base) {
    declare edit_box: Node;
    declare bt: Node;
    declare next_bt: Node;
    declare text_layer: Node;
    declare text_p: Node;
    declare tips: Node;
    declare testBtn: Node;
    declare answer: string | readonly string[];
    declare canNextLevelNum: number;

    editInputString = '';
    /** What was found, and its labels. */
    wordArr: string[] = [];
    enter_true_word_arr: Node[] = [];
    /** How the progress text begins. */
    taskWords = '找出至少';
    /** Seconds between the characters that the testers' button fills in. */
    testInterval = 0.1;

    get #answer(): string[] {
      // Spreading splits a string by code points, so a rare character made of two UTF-16 units
      // still counts as one.
      return [...this.answer];
    }

    initData(): void {
      [this.wordArr, this.enter_true_word_arr] = [[], []];
    }
    initEditBox(): void {
      this.edit_box.on('text-changed', (text: string) => {
        this.editInputString = text;
      });
      // Native devices submit when editing ends, others on the return key; once the game is over
      // neither does.
      this.edit_box.on(device.isNative ? 'editing-did-ended' : 'editing-return', () => this.gameOver || this.#submit());
    }
    startOpenWord(): void {
      bindTap(this, this.bt, () => this.#submit(), { limitedRange: 'unused' });
    }

    #submit(): void {
      const input = this.editInputString;
      const refusal = refusalOf(input, this.wordArr, this.#answer);
      if (refusal) TipsUtils.showTips(refusal);
      // A character that was already found is refused, and its existing label pulses to show where
      // it stands.
      if (this.wordArr.includes(input)) this.showInputCharacterRed(this.wordArr.indexOf(input));
      if (!refusal) this.acceptInput();
      this.clear_edit_box_input();
    }
    acceptInput(): void {
      // Storing comes first because the progress text and both checks read the length of wordArr.
      // With canNextLevelNum 3 and an answer of 5, the third character shows the button and the
      // fifth wins.
      this.save_word_in_arr(this.editInputString);
      this.show_true_word(this.editInputString);
      this.set_openWord_tips();
      if (this.checkInputNum()) this.showNextBt();
      if (this.check_word_end()) this.winOverEvent();
    }
    clear_edit_box_input(): void {
      // The field is emptied along with the box; otherwise a second submit without typing could
      // judge the old text again.
      this.editInputString = this.edit_box.getComponent(EditBox)!.text = '';
    }

    save_word_in_arr(character: string): void {
      this.wordArr.push(character);
    }
    get_right_index(): number {
      return this.#answer.indexOf(this.editInputString);
    }
    check_input(): boolean {
      return this.get_right_index() >= 0;
    }
    checkInputNum(): boolean {
      return this.wordArr.length >= this.canNextLevelNum;
    }
    check_word_end(): boolean {
      // Only counts are compared, so this relies on wordArr holding no wrong or repeated
      // characters.
      return this.wordArr.length === this.#answer.length;
    }

    set_openWord_tips(): void {
      const count = `${this.wordArr.length}/${this.#answer.length}`;
      labelIn(this.tips).text = `${this.taskWords}${this.canNextLevelNum}个字(${count})`;
    }
    show_true_word(character: string): void {
      this.enter_true_word_arr.push(addCopy(this.text_p, this.text_layer, character, character));
    }
    showInputCharacterRed(index: number): void {
      // Two pulses of 0.25 seconds up and 0.25 down, one second in all.
      animate(this.enter_true_word_arr[index], repeat(2, to(0.25, { scale: 1.5 }), to(0.25, { scale: 1 })));
    }

    initNextBt(): void {
      this.next_bt.active = false;
    }
    showNextBt(): void {
      this.next_bt.active = true;
    }
    clickNextBt(): void {
      bindTap(this, this.next_bt, () => this.winOverEvent());
    }

    isShowTestBtn(): void {
      this.testBtn.active = ProductConfig.testLevel;
    }
    clickTestBtn(): void {
      const answer = this.#answer;
      for (const [i, value] of answer.entries()) {
        // Reports characters that occur more than once in the answer. In "ABA" index 0 finds 2 and
        // index 2 finds 0, so the pair is logged from both ends.
        const j = answer.findIndex((other, at) => other === value && at !== i);
        if (j >= 0) Log.pLog('数据1：', value, '的下标为i:', i, ' 数据2：', value, '的下标为j:', j);
      }
      let filled = 0;
      const fill = () => {
        // The counter outlives a tap, and the remainder takes it back to the first character after
        // the last. An answer of 4 needs 3 repeats after the first call.
        this.editInputString = answer[filled++ % answer.length];
        this.acceptInput();
      };
      bindTap(this, this.testBtn, () => this.schedule(fill, this.testInterval, answer.length - 1));
    }
  };
