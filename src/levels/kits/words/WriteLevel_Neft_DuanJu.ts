/*
 * Lays a text out as a row of characters with a gap behind each, and lets the player drop slashes
 * into the gaps. The row's labels are read into `character_arr`, whose indexes match the children
 * of `character_layer`, so the layer must be filled before `initUIData` runs. From then on the
 * array is what is judged, not the labels. A drop finds its gap, writes "/" there and notes the
 * index, so that cancel can undo the latest one.
 */
import { animate, type Node, to } from '#engine';
import { BoxCollider } from '#engine/physics';
import { Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { brokenText } from './builtIn.ts';
import { Ending } from './Ending.ts';
import { addCopy, bindStill, bindTap, labelIn } from './host.ts';
import { freeGap, gapFor, isSplitRight } from './rules.ts';

/** A text without punctuation: the player drags slashes between its characters, and hands it in. */
export const WriteLevel_Neft_DuanJu = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Ending(Base) {
    /** A character, a gap, a character, a gap …, each with a box collider. */
    declare character_layer: Node;
    declare slash_space_layer: Node;
    declare char_p: Node;
    declare slash_p: Node;
    declare slash_bt: Node;
    declare submit_bt: Node;
    declare replay_bt: Node;
    declare cancel_bt: Node;
    declare level_characters: string;
    declare level_answer: string;
    declare charSize: [width: number, height: number];
    declare slashSize: [width: number, height: number];

    /** What each node of `character_layer` stands for. */
    character_arr: { charStr: string }[] = [];
    /**
     * The gaps that hold a slash, in the order of dropping, so the last entry belongs to the
     * newest slash.
     */
    selected_index_arr: number[] = [];
    win_dt = 1.5;

    initCommonData(): void {
      this.charSize = [40, 51];
      this.slashSize = [23, 51];
    }
    initLevelData(): void {
      this.level_answer = brokenText;
      // Both marks go, so "孩子-快回家" is laid out as "孩子快回家".
      this.level_characters = brokenText.replace(/[/-]/g, '');
    }
    /** For laying a level out. */
    createEditorUI(): void {
      const { character_layer: layer } = this;
      if (layer.children.length) return Log.pLog('character_layer子节点已经生成!');
      for (const [i, character] of [...this.level_characters].entries()) {
        addCopy(this.char_p, layer, `char_${i}`, character).setSize(...this.charSize);
        addCopy(this.slash_p, layer, `slash_${i}`, freeGap).setSize(...this.slashSize);
      }
    }
    initUIData(): void {
      this.character_arr = this.character_layer.children.map(node => ({ charStr: labelIn(node).text }));
    }
    get #places(): string[] {
      return this.character_arr.map(({ charStr }) => charStr);
    }

    clickSlashBt(): void {
      let slash: Node;
      bindStill(this, this.slash_bt, {
        startCallback: () => {
          slash = addCopy(this.slash_p, this.slash_space_layer);
          this.copyNodeToTargetNodePos(slash, this.slash_bt);
        },
        moveCallback: event => this.addDeltaToNode(slash, event),
        crashOtherEndCallback: () => slash.destroy(),
        endCallback: () => {
          const [isTaken, index] = this.getCanDuanJuData(slash);
          if (!isTaken) return slash.destroy();
          // The slash glides for half a second, but the array and the stack are updated at once,
          // so a submit or cancel right after the drop already counts it.
          this.moveSlashAnim(index, slash);
          this.updateCharaterArr(index);
          this.pushSelectedIndexArr(index);
        },
      });
    }
    getCanDuanJuData(slash: Node): [ok: boolean, index: number] {
      const hits = this.character_layer.children.filter(node => this.check_intersection_2(slash, node, BoxCollider));
      // Character n stands at index 2n and the gap behind it at 2n + 1. A slash that touches only
      // index 2 goes to gap 1 if that is free, else to gap 3.
      const index = gapFor(
        this.#places,
        hits.map(node => node.siblingIndex),
      );
      return [index >= 0, index];
    }
    moveSlashAnim(index: number, slash: Node): void {
      animate(slash, to(0.5, { position: this.getTargetNodeToOtherPos(this.character_layer.children[index], slash) }));
    }
    updateCharaterArr(index: number): void {
      this.character_arr[index].charStr = '/';
    }
    pushSelectedIndexArr(index: number): void {
      this.selected_index_arr.push(index);
    }
    popSelectedIndexArr(): number | undefined {
      return this.selected_index_arr.pop();
    }

    clickCancelBt(): void {
      bindTap(this, this.cancel_bt, () => {
        const index = this.popSelectedIndexArr();
        if (index === undefined) return;
        this.character_arr[index].charStr = freeGap;
        // Refused slashes are destroyed on the drop, so the last valid child is the one whose
        // index was just popped.
        this.slash_space_layer.children.findLast(slash => slash.isValid)?.destroy();
      });
    }
    clickSubmitBt(): void {
      bindTap(this, this.submit_bt, () => this.checkWin());
    }
    clickReplayBt(): void {
      bindTap(this, this.replay_bt, () => this.replayFun());
    }

    checkResult(): boolean {
      // Free gaps fall away and slashes stay. The last gap takes no slash, so nothing can trail
      // the final character.
      return isSplitRight(this.#places.filter(place => place !== freeGap).join(''), this.level_answer);
    }
    checkWin(): void {
      // With no slash placed nothing is judged, so an early submit doesn't fail the level.
      if (!this.selected_index_arr.length) Log.pLog('游戏还没开始');
      else if (this.checkResult()) this.winFun();
      else this.failFun();
    }
  };
