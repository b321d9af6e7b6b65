/*
 * Lets bundles of notes be dropped on ten targets, whose index in the list is also the problem's
 * key. A drop runs through #spend, which changes the picture, finishes the problem, uses up the
 * bundle and then brightens the light by the number solved. One chain has a fixed order: her
 * change of clothes enables the tap on the blanket, and that tap enables the last target, click2.
 */
import { animate, type Node, to } from '#engine';
import { bounce, dissolve, hide, reveal, swap } from '../../base/feel/changes.ts';
import { WriteLevel_Utils_DragonBones as figures } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { ProblemScript } from '../problems/ProblemScript.ts';
import type { LevelPirn1_45 } from './LevelPirn1_45.ts';

/** By their problems' keys. */
// biome-ignore format: many on a line
export const targets = [
  'common_article_1Click', 'nvClick', 'common_article_3', 'common_article_5', 'common_article_7', 'common_article_8',
  'viewBG', 'common_article_12', 'common_article_15', 'click2',
] as const;
type Target = (typeof targets)[number];

export class LevelQEL30MoreSZhaoChaV3_Yusk178 extends ProblemScript<LevelPirn1_45> {
  initEvent(): void {
    const { level } = this;
    const crashNodeArr = targets.map(name => level[name]);
    for (const tNode of level.moneyBox.children)
      level.getLevelPirnMgr().Drag({
        tNode,
        crashNodeArr,
        successCb: (_, piece, target) => this.#spend(piece, crashNodeArr.indexOf(target)),
      });
    // The tap only toggles the window's first child and solves nothing. It answers false because
    // the window can be tapped again.
    this.touchClick(level.common_article_15, (_, { children: [view] }) => {
      level.playSoundClick();
      view.active = !view.active;
      return false;
    });
    this.touchClick(level.click, () => this.#liftBlanket());
  }

  /**
   * Can be reached only after nvClick is paid, which switches on level.click. That is why the
   * moves here are those of her new outfit, with '_2'.
   */
  #liftBlanket(): void {
    const { level } = this;
    level.playSoundClick();
    // Her payment set yifu_1 to 1; this puts it back to 0, while ren_1 stays at 1.
    figures.changeArrSoltDisplayIndex(level.nv, ['yifu_1', 'yifu_1di'], 0);
    hide(level.click);
    level.click2.active = true;
    figures.interject(level.nv, 'oops_2', 1, 'idle_2');
  }

  #spend(piece: Node, index: number): void {
    const { level } = this;
    const tools = level.getLevelPirnMgr();
    // A target may stay in place after its change, so a second bundle can still hit it. That
    // bundle goes back to where it was and is not spent.
    if (this.problemIs(index)) return void tools.restoreNodeDefaultData(piece);
    tools.playAudio('37_right');
    // pieces of this name pass over the target from now on
    const passOver = (target: Node) => (target.data[`${piece.name}_noJudge`] = true);
    this.#changes(passOver)[targets[index]]();
    // Has to come before #dreamOn, which counts the solved problems and picks her outfit by them.
    this.problemFinish(index);
    this.useUp(piece);
    this.#dreamOn();
  }

  /**
   * Builds one change for each target; nothing happens until the chosen one is called. Targets
   * that swap to another node vanish, while those that get a new picture on the same node remain.
   */
  #changes(passOver: (target: Node) => void): Record<Target, () => void> {
    const { level: the } = this;
    return {
      common_article_1Click: () => {
        hide(the.common_article_21, the.common_article_1Click);
        swap(the.common_article_1, the.common_article_2);
      },
      nvClick: () => {
        figures.changeArrSoltDisplayIndex(the.nv, ['ren_1', 'yifu_1'], 1);
        bounce(the.nv);
        the.click.active = true;
        passOver(the.nvClick);
      },
      common_article_3: () => swap(the.common_article_3, the.common_article_4),
      common_article_5: () => swap(the.common_article_5, the.nan),
      common_article_7: () => swap(the.common_article_7, the.nv2),
      common_article_8: () => {
        the.displayImg('common_article_9', the.common_article_8);
        bounce(the.common_article_8);
      },
      // The old wall is put on fadingRoom before viewBG gets the new picture, so fading the former
      // out uncovers the latter. The viewBG node itself stays, so later pieces have to be told to
      // pass over it.
      viewBG: () => {
        the.displayImg('viewBG', the.fadingRoom);
        the.displayImg('common_article_11', the.viewBG);
        animate(the.fadingRoom, to(0.6, { opacity: 0 }), () => hide(the.fadingRoom));
        dissolve(the.floor_1, the.floor_2);
        passOver(the.viewBG);
      },
      common_article_12: () => {
        hide(the.common_article_13);
        swap(the.common_article_12, the.common_article_14);
      },
      common_article_15: () => {
        the.displayImg('common_article_17', the.common_article_16);
        the.displayImg('common_article_18', the.common_article_15);
        the.common_article_16.active = true;
        bounce(the.common_article_15);
      },
      click2: () => figures.changeSoltDisplayIndex(the.nv, 'xie', 0),
    };
  }

  /** With each wish the light is rosier, and everybody is glad. */
  #dreamOn(): void {
    const { nv, nan, nv2, dampLight, dreamLight, finale } = this.level;
    // The two lights always add up to 255. After the first of ten wishes the dream light goes to
    // 25.5 and the damp one to 229.5; after the last they stand at 255 and 0.
    const opacity = (255 * this._problemList.length) / targets.length;
    animate(dreamLight, to(0.8, { opacity }));
    animate(dampLight, to(0.8, { opacity: 255 - opacity }));
    const isLast = !this.incompleteProblem().length;
    const times = isLast ? 20 : 3;
    const outfit = this.problemIs(targets.indexOf('nvClick')) ? '_2' : '';
    figures.interject(nv, `cheer${outfit}`, times, `idle${outfit}`);
    // The guests appear only when their own targets are paid, so one who is not there yet is left
    // out.
    for (const guest of [nan, nv2]) if (guest.active) figures.interject(guest, 'cheer', times);
    if (isLast) reveal(finale);
  }
}
