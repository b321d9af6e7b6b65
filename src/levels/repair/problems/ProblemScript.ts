import { type Node, Sprite } from '#engine';
import { LabelUtils, Log } from '#framework';
import { puffAt } from '../../base/feel/changes.ts';
import type { BubbleLine } from '../../base/scripted/LevelPirn_BubbleCtr.ts';
import { LevelQEL30ZhaoCha_MapOtherImgMgr_Parent } from '../../base/verbs/LevelQEL30ZhaoCha_MapOtherImgMgr_Parent.ts';
import type { ProblemLevel } from './ProblemLevel.ts';

/** Nobody is ever quite satisfied: the count runs to more than a room has problems. */
export const satisfaction = (solved: number): string => `${solved}/13`;
const barStep = 0.0765;

/** One of so many pieces, fanned out around the middle of the tray; as the settings of its node. */
export const fanned = (i: number, count: number) => {
  const out = i - (count - 1) / 2;
  return { x: out * 20, y: 6 - out * out * 0.3, angle: -out * 2 };
};

/** Keeps count of a room's solved problems, and asks for the verdict after the last. */
export class ProblemScript<
  Level extends ProblemLevel = ProblemLevel,
> extends LevelQEL30ZhaoCha_MapOtherImgMgr_Parent<Level> {
  /** In the order in which they were solved. */
  readonly _problemList: number[] = [];
  readonly #homes = new Map<Node, Node>();

  /** Binds all that can be touched. */
  initEvent(): void {}

  onMade(): void {
    super.onMade();
    this.setDragParentTemp(this.level.getBGViewPropMgr().getTempLayer());
    this.initEvent();
  }

  problemIs(index: number): boolean {
    return this._problemList.includes(index);
  }
  incompleteProblem(): BubbleLine[] {
    return this.level.getLevelPirnMgr()._BubbleData.filter(({ key }) => !this.problemIs(Number(key)));
  }

  /** The others close up, so that the middle of the tray always has one to take. */
  protected useUp(piece: Node): void {
    puffAt(this.level.puff, piece.worldPosition);
    piece.destroy();
    const left = this.level.moneyBox.children.filter(other => other !== piece);
    for (const [i, other] of left.entries()) Object.assign(other, fanned(i, left.length));
  }

  problemFinish(index: number): void {
    const { level } = this;
    const rows = level.getLevelPirnMgr()._BubbleData;
    const row = rows[index];
    if (!row) return Log.error(rows.length ? 'problemFinish data 不存在' : 'BubbleData 不存在');
    if (row.bubbleNode && row.txt) this.#say(row, row.bubbleNode);
    const bar = level.barImg.getComponent(Sprite)!;
    bar.fillStart = barStep - Math.abs(bar.fillStart);
    LabelUtils.setString(level.SatisfiedLabel, satisfaction(this._problemList.push(index)));
    if (this.incompleteProblem().length) return;
    level.decide();
    level.scheduleOnce(() => level.checkResult_2(), 1);
  }

  /** Over all of the room for as long as it speaks. */
  async #say(row: BubbleLine, bubble: Node): Promise<void> {
    // a second line may find it lifted already
    const home = this.#homes.get(bubble) ?? bubble.parent!;
    this.#homes.set(bubble, home);
    this._changeParent(bubble, this.level.viewBG);
    await this.level.getLevelPirnMgr().palyBubble(row);
    if (!bubble.active) this._changeParent(bubble, home);
  }
}
