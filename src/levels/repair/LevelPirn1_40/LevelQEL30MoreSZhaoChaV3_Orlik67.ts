/*
 * Lets each card pay off one of twelve targets, whose index in the list is also the problem's key.
 * A drop goes to #payOff, which uses up the card, changes the picture, finishes the problem and
 * then has the couple react. That order matters, because the reaction reads which problems are
 * already solved. The money joins in only after the painting has been slid aside.
 */
import { animate, copy, type Node, to } from '#engine';
import { bounce, dissolve, hide, reveal, swap } from '../../base/feel/changes.ts';
import { WriteLevel_Utils_DragonBones as figures } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { ProblemScript } from '../problems/ProblemScript.ts';
import type { LevelPirn1_40 } from './LevelPirn1_40.ts';

/** By their problems' keys. Of two that a card meets the earlier wins. */
// biome-ignore format: many on a line
export const targets = [
  'nan', 'nv', 'level67_fan_1', 'level67_plane', 'level67_kitchen_1', 'level67_table_1', 'level67_floor_1',
  'level67_jiu', 'level67_gold', 'level67_wok_1', 'level67_bonsai_1', 'level67_money',
] as const;
type Target = (typeof targets)[number];

export class LevelQEL30MoreSZhaoChaV3_Orlik67 extends ProblemScript<LevelPirn1_40> {
  initEvent(): void {
    const { level } = this;
    // on the map a card would vanish under the band as it is lifted from the tray
    this._changeParent(level.tempLayer, level.level_mainLayer);
    // These nodes are gathered once, so the index of a hit node in this array stays its problem's
    // index even after the level's field points to a copy.
    const things = targets.map(name => level[name]);
    for (const card of level.moneyBox.children) this.myDragArr(card, things);
    // Only a slide to the left counts; one to the right leaves the painting where it is.
    this.touchSlide(level.level67_draw, { x: -20, y: 0 }, () => this.#uncover());
  }

  myDragArr(card: Node, crashNodeArr: Node[]): void {
    this.touchDragArr3({
      tNode: card,
      // the things stand close: only the card's middle hits, and that lies under the finger
      tBoxNode: card.child('cardMiddle')!,
      // A card seized by its edge jumps with its middle to the finger, so the hit test and the
      // finger agree from the start.
      startCb: ({ touch }) => (card.worldPosition = touch.current),
      crashNodeArr,
      ignoreHideCrashNode: true,
      successCb: (_event, _card, target) => this.#payOff(card, crashNodeArr.indexOf(target)),
    });
  }

  /**
   * Drags pass over hidden targets, so showing the money here is what makes it payable.
   */
  #uncover(): void {
    const { level67_draw: painting, level67_money: money, moneyClick, slideCue, peepingNotes } = this.level;
    hide(slideCue, peepingNotes);
    animate(painting, to(0.3, { x: painting.x - 150 }, 'quadOut'));
    moneyClick.active = true;
    this.level.fadeInFun(money, undefined, 0.5);
    this.#act('nan', 'wince', 2);
    this.#act('nv', 'scold', 2);
  }

  #payOff(card: Node, index: number): void {
    // A solved problem sends the card back to the tray before anything is spent.
    if (this.problemIs(index)) return this.moveToPreLayer(card);
    const { level } = this;
    const name = targets[index];
    this.useUp(card);
    // no card knows of the copy, so it takes no second one
    const paid = level[name];
    // The copy takes the old node's parent and sibling index, so it is drawn at the same depth.
    // Both are read from the old node, which therefore has to be destroyed afterwards.
    level[name] = paid.parent!.addChild(copy(paid), paid.siblingIndex);
    paid.destroy();
    // The changes look up their nodes on the level only when they run, so they work on the copy
    // just put there and not on the destroyed node.
    this.#changes()[name]();
    // both bubbles have one place
    const { bubbleNode } = level.getLevelPirnMgr()._BubbleData[index];
    // A problem without a bubble leaves both as they are.
    if (bubbleNode) hide(bubbleNode === level.bubble ? level.bubble2 : level.bubble);
    this.problemFinish(index);
    this.#breathe(name);
  }

  #changes(): Record<Target, () => void> {
    const { level: the } = this;
    const dress = (figure: Node, slots: Record<string, number>) => {
      // Object.entries hands the key 1 back as the string '1', which is the slot's name.
      for (const [slot, display] of Object.entries(slots)) figures.changeSoltDisplayIndex(figure, slot, display);
      bounce(figure);
    };
    // For things that change their picture on the same node, where swap needs two.
    const repaint = (node: Node, key: string) => {
      dissolve(node, node);
      the.displayImg(key, node);
    };
    return {
      nan: () => dress(the.nan, { ren: 0, shou: 0, tong: 1 }),
      nv: () => dress(the.nv, { ren: 1, 1: 1 }),
      level67_fan_1: () => swap(the.level67_fan_1, the.level67_fan_2),
      level67_plane: () => swap(the.level67_plane, the.level67_bicycle),
      level67_kitchen_1: () => swap(the.level67_kitchen_1, the.level67_kitchen_2),
      level67_table_1: () => swap(the.level67_table_1, the.level67_table_2),
      level67_floor_1: () => {
        repaint(the.level67_floor_1, 'level67_fioor_2');
        repaint(the.level67_house_1, 'level67_house_2');
        animate(the.neonLight, to(0.6, { opacity: 0 }));
      },
      level67_jiu: () => swap(the.level67_jiu, the.level67_tea),
      level67_gold: () => swap(the.level67_gold, the.level67_colliery),
      level67_wok_1: () => swap(the.level67_wok_1, the.level67_wok_2),
      level67_bonsai_1: () => swap(the.level67_bonsai_1, the.level67_bonsai_2),
      level67_money: () => swap(the.level67_money, the.level67_baizi),
    };
  }

  /** It hurts him, and she is relieved; at the end both are. */
  #breathe(paid: Target): void {
    // The problem just paid is already finished here, so an empty list means that this was the
    // twelfth.
    const isLast = !this.incompleteProblem().length;
    // He cheers for his own change and for the last card, and winces at the other payments. Paying
    // the fan, for example, gives him 'wince' twice and her 'cheer' twice.
    this.#act('nan', isLast || paid === 'nan' ? 'cheer' : 'wince', isLast ? 20 : 2);
    this.#act('nv', 'cheer', isLast ? 20 : 2);
    if (isLast) reveal(this.level.finale);
  }
  #act(who: 'nan' | 'nv', move: string, times: number): void {
    // A figure that has been paid off plays the moves ending in '_2'. Right after his own card he
    // gets 'cheer_2' and then 'idle_2', since his problem is finished before this is asked.
    const outfit = this.problemIs(targets.indexOf(who)) ? '_2' : '';
    figures.interject(this.level[who], move + outfit, times, `idle${outfit}`);
  }
}
