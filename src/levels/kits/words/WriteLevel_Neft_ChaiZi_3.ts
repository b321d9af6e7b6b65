/*
 * Lets the player select parts by tapping and compares their indexes with the answer rows on
 * confirming. clickWordArr holds the selection and isClick on a part mirrors it, so both are
 * changed together. The labels in text_layer are the record of what was found: the repeat check,
 * the progress text and the win check read them. initLevelData must run before initUIData, which
 * numbers the parts listed by it.
 */
import { Node } from '#engine';
import { Log, TipsUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { Ending } from './Ending.ts';
import { addCopy, bindTap, labelIn } from './host.ts';
import { NeftUtils } from './NeftUtils.ts';

/** The ways to make a character, each by the places of its parts in the frame. */
export type AnswerRow = readonly [sets: readonly (readonly number[])[], character: string];

const indexesOf = (parts: readonly Node[]): number[] => parts.map(part => part.data.mapIndex!);

/** The player taps parts of a character and confirms them; the right ones make another character. */
export const WriteLevel_Neft_ChaiZi_3 = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Ending(Base) {
    declare frame: Node;
    declare answer_layer: Node;
    declare text_layer: Node;
    declare text_p: Node;
    declare ok_bt: Node;
    declare replay_bt: Node;
    declare tips: Node;
    declare answer_str: string;
    declare answer_arr: readonly AnswerRow[];

    word_num = 0;
    word_arr: Node[] = [];
    clickWordArr: Node[] = [];

    /** These five are for laying a level out. */
    initEditorUI(): void {
      this.createWord();
    }
    createWord(): void {
      // A frame that already has children is left alone, so a repeated call adds nothing.
      if (!this.frame.children.length)
        for (let i = 0; i < this.word_num; i++) this.frame.addChild(new Node(`word_${i}`));
    }
    createAnswer(): void {
      if (this.answer_layer.children.length) return;
      for (const [i, text] of [...this.answer_str].entries())
        addCopy(this.text_p, this.answer_layer, `answer_${i}`, text);
    }
    getTexture(): string[] {
      return this.frame.children.map(({ name }) => name);
    }
    clickAnswer(): void {
      // Prints the selected indexes with the tapped character, such as [[0,2],"X"]. A row of
      // answer_arr has one more level, since it holds a list of such index sets.
      for (const node of this.answer_layer.children)
        bindTap(this, node, () => NeftUtils.toStringify([indexesOf(this.clickWordArr), labelIn(node).text], '答案：'));
    }

    initOnLoad(): void {
      // Each part becomes a member under its node's name, so that name must not be one the level
      // already uses.
      for (const part of this.frame.children) Reflect.set(this, part.name, part);
    }
    initLevelData(): void {
      [this.clickWordArr, this.word_num, this.word_arr] = [[], 0, [...this.frame.children]];
    }
    initUIData(): void {
      for (const [i, part] of this.word_arr.entries()) part.data.mapIndex = i;
    }

    clickFrame(): void {
      bindTap(this, this.frame, event => {
        // Selected parts are passed over, so where two overlap a second tap on the same spot takes
        // the other one.
        const part = this.word_arr.find(part => !part.data.isClick && this.checkInstersTargetNode(event, part));
        if (!part) return;
        [part.data.isClick, part.opacity] = [true, 255];
        this.clickWordArr.push(part);
        Log.log('被点击的word:', part.name);
      });
    }
    clickOkBt(): void {
      bindTap(this, this.ok_bt, () => {
        // One matching set is enough: a row with the sets [0,1] and [2,3] accepts either pair.
        const row = this.answer_arr.find(([sets]) => sets.some(set => this.checkArrIsEquals(this.clickWordArr, set)));
        if (!row) TipsUtils.showTips('没有这个字！');
        else if (this.checkAnswerIsClick(row[1])) TipsUtils.showTips('已经填过了哦！');
        else this.showTrueWord(row[1]);
        // Follows showTrueWord because it counts the labels. The selection is then dropped whether
        // the parts were right or not.
        this.setTips();
        this.#unselect();
      });
    }
    clickReplayBt(): void {
      bindTap(this, this.replay_bt, () => this.#unselect());
    }
    #unselect(): void {
      this.clearData();
      this.clearFrameUI();
    }
    clearData(): void {
      // splice(0) empties the list and returns what it held, so the flags and the list are reset
      // in one step.
      for (const part of this.clickWordArr.splice(0)) part.data.isClick = false;
    }
    clearFrameUI(): void {
      for (const part of this.frame.children) part.opacity = 0;
    }

    checkArrIsEquals(parts: readonly Node[], set: readonly number[]): boolean {
      // Order does not matter: parts 2 and 0 match the set [0,2]. Equal lengths suffice because
      // isClick keeps a part from being selected twice; a set must not repeat an index either.
      return parts.length === set.length && indexesOf(parts).every(index => set.includes(index));
    }
    checkAnswerIsClick(character: string): boolean {
      return this.text_layer.children.some(node => labelIn(node).text === character);
    }
    showTrueWord(character: string): void {
      addCopy(this.text_p, this.text_layer, character, character);
    }
    setTips(): void {
      // The total comes from answer_str while checkResults counts the rows of answer_arr, so both
      // need the same number of characters.
      labelIn(this.tips).text = `拆分文字(${this.text_layer.children.length}/${[...this.answer_str].length})`;
    }

    update(dt: number): void {
      super.update?.(dt);
      // The win is polled on every update instead of being raised by the tap, and is no longer
      // looked for once gameOver is set.
      if (!this.gameOver) this.checkWin();
    }
    checkResults(): boolean {
      return this.text_layer.children.length === this.answer_arr.length;
    }
    checkWin(): void {
      if (this.checkResults()) this.winFun();
    }
  };
