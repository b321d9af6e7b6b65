/*
 * Shows the current task's text and unfolds or folds it by tap, by event or by time. Two flags
 * steer this: while the text moves, taps and requests are ignored, and while it lies open a tap
 * folds it early. The text is rewritten at the start and on task events, whether it is open or
 * not.
 */
import { animate, stopAnimations, to } from '#engine';
import { BaseComponent, GuideConst, LabelUtils, MainTaskConst, qel, WEvent } from '#framework';

const foldTime = 0.8;
const readTime = 3;

/** Unfolds what the current task asks for, and folds it by itself. */
export class HallTMainTaskBtn extends BaseComponent {
  declare dd: Nodes<'HallTMainTaskBtn'>;
  #isMoving = false;
  #isOpen = false;

  onStart(): void {
    this.autoSearchNode();
    this.dd.nodeTaskDesc.active = false;
    this.onClick(this.dd.btnTask, () => {
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G405);
      // The guide has already heard of the tap, even when it is ignored here.
      if (this.#isMoving) return;
      if (this.#isOpen) this.#fold();
      else this.#unfold();
    });
    this.#write();
    for (const name of [WEvent.MainTaskTaskFinish, 'MainTaskNextTask', 'MainTaskAcceptMainTask'] as const)
      this.eventOn(name, this.#write);
    this.eventOn('MainTaskShowMainTaskDesc', () => {
      if (!this.#isMoving && !this.#isOpen) this.#unfold();
    });
  }

  #write(): void {
    const id = qel.MainTaskMgr.getCurrMainTaskId();
    // a newcomer has none yet
    if (id === null) return;
    // The last task goes without a number; others carry theirs in front, such as 【12】.
    const isEnd = id === MainTaskConst.TaskId.EndTaskId;
    const number = isEnd ? '' : `【${qel.MainTaskDescTaskIdMgr.getDescTaskId(id)}】`;
    LabelUtils.setString(this.dd.labMainTaskDesc, `    ${number}${qel.MainTaskMgr.getCurTaskDesc()}`);
  }

  #unfold(): void {
    const { nodeTaskDesc } = this.dd;
    nodeTaskDesc.active = true;
    nodeTaskDesc.scaleX = 0;
    qel.MainTaskDescMgr.removeShowTaskDescMark();
    this.#isMoving = true;
    const rest = () => {
      this.#isMoving = false;
      this.#isOpen = true;
    };
    stopAnimations(nodeTaskDesc);
    // Opening takes 0.8 seconds and reading 3, so the text folds by itself 3.8 seconds after it
    // began to open.
    animate(nodeTaskDesc, to(foldTime, { scaleX: 1 }, 'quintOut'), rest, readTime, () => this.#fold());
  }
  #fold(): void {
    const { nodeTaskDesc } = this.dd;
    this.#isMoving = true;
    // A tap during the reading time comes before the self-fold; this cancels the one still
    // pending.
    stopAnimations(nodeTaskDesc);
    // The node is switched off only after shrinking, or the fold would not be seen.
    animate(nodeTaskDesc, to(foldTime, { scaleX: 0 }, 'quintIn'), () => {
      nodeTaskDesc.active = this.#isMoving = this.#isOpen = false;
    });
  }
}
