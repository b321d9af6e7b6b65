/*
 * Adds a flash in the frame to the typing round: an accepted character lights the overlay that has
 * its index in the answer. The overlays must therefore stand in the order of the answer, and
 * openWord_init_data must have collected them before the first input.
 */
import { type Animation, animate, Node } from '#engine';
import { Log, TipsUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Neft_ChaiZi_2 } from './WriteLevel_Neft_ChaiZi_2.ts';

/** Characters in a turning frame, and each that is found flashes there: the frame has a node "word" for each. */
export const WriteLevel_Neft_ChaiZi = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends WriteLevel_Neft_ChaiZi_2(Base) {
    wordNodeArr: Node[] = [];
    /**
     * Longer than a flash, which takes 0.3 + 0.5 + 0.3 + 0.4 = 1.5 seconds, so filled-in
     * characters do not cut each other short.
     */
    testInterval = 1.9;
    #flash: Animation | null = null;

    /** For laying a level out. */
    createWord(): void {
      if (this.frame.children.length > 2) return Log.pLog('已经生成word节点不可重复生成！');
      for (const _ of this.answer) this.frame.addChild(new Node('word')).active = false;
    }
    openWord_init_data(): void {
      this.wordNodeArr = this.frame.children.filter(({ name }) => name === 'word');
      this.wordArr = [];
    }

    acceptInput(): void {
      this.change_word_red();
      super.acceptInput();
    }
    change_word_red(): void {
      if (!this.check_input()) return TipsUtils.showTips('没有这个字！');
      const overlay = this.wordNodeArr[this.get_right_index()];
      const showOnly = (shown?: Node) => () => {
        for (const word of this.wordNodeArr) word.active = word === shown;
      };
      const [show, hide] = [showOnly(overlay), showOnly()];
      // A flash still running is stopped and its overlay hidden, or a quick second input could
      // leave the earlier one lit.
      this.#flash?.stop();
      hide();
      this.#flash = animate(this, 0.3, show, 0.5, hide, 0.3, show, 0.4, hide);
    }
  };
