/*
 * Runs the treatment by dragging: #layOut loads the icons of the remedies the player owns, #arm
 * makes them draggable once the treatment has started, and #apply plays the effect and reports the
 * use to Home2Mgr. Whether a remedy is allowed is read from the manager at the time of the drop.
 * The way back puts the icons in their places and lays them out again.
 */
import type { Node } from '#engine';
import { Log, LTouchUtils, MainTaskConst, qel, SpineUtils, TipsUtils, TouchUtils, tbl } from '#framework';
import { RoomPart } from '../RoomPart.ts';

const { TaskId } = MainTaskConst;

/** In their order; each needs what the one before it needs, and that one. */
const steps = [
  { icon: 'sprIcon3', effect: 'dj-1', use: 'requireUseShuangYangShui' },
  { icon: 'sprIcon2', effect: 'dj-3', use: 'requireUseHongYaoShui' },
  { icon: 'sprIcon1', effect: 'dj-4', use: 'requireUseShaBu' },
  { icon: 'sprIcon4', effect: 'dj-2', use: 'requireUseYiMiao' },
] as const;
/**
 * Step 0 checks an empty list and is always allowed; step 2 needs the first two remedies, step 3
 * all three.
 */
const isAllowed = (step: number): boolean =>
  [qel.Home2Mgr.isUseShuangYangShui(), qel.Home2Mgr.isUseHongYaoShui(), qel.Home2Mgr.isUseShaBu()]
    .slice(0, step)
    .every(Boolean);

/** The four remedies, which are dragged onto the leg. */
export class Home2NodeBoard extends RoomPart<Nodes<'Home2'>> {
  onQStart(): void {
    const { btnStart, nodeBoard } = this.dd;
    const { Home2Mgr } = qel;
    nodeBoard.active = btnStart.active = !Home2Mgr.isFinishBaoZa();
    if (!nodeBoard.active) return;
    this.#showBoard();
    // Read before #layOut can arm the icons, so these are the places from before any drag.
    const rests = this.#icons.map(icon => icon.position);
    this.onClick(btnStart, () => Home2Mgr.canStartBaoZaAndNotify() && Home2Mgr.requireStartBaoZha());
    this.eventOn('Home2BackHome', () => {
      for (const [i, icon] of this.#icons.entries()) icon.position = rests[i];
      this.#layOut();
    });
    this.eventOn('Home2StartBaoZha', this.#arm);
    this.eventOn('Home2FinishBaoZha', () => {
      nodeBoard.active = false;
    });
    this.eventOn('StoryTalkFinishLazy', this.#showBoard);
    this.#layOut();
  }

  get #icons(): Node[] {
    return ([1, 2, 3, 4] as const).map(i => this.dd[`sprIcon${i}`]);
  }

  #showBoard(): void {
    if (!tbl.MainTaskTable.findById(TaskId.TaskIdBaoZaBuyItem)) Log.error('Home2NodeBoard 找不到购买药品的任务');
    this.dd.nodeBoard.active = true;
  }

  #layOut(): void {
    const { nodeBoard, skeBaoZa } = this.dd;
    skeBaoZa.active = false;
    // The list goes by icon number, not by step: its first item belongs to sprIcon1, which is used
    // third. An item the player lacks leaves its icon as it was.
    for (const [i, id] of qel.Home2Mgr.getBaoZaItemIdList().entries()) {
      if (!qel.ItemGameMgr.has(id)) continue;
      const icon = this.#icons[i];
      icon.active = false;
      qel.IconMgr.loadItemIcon(icon, id, () => Object.assign(icon, { active: true, scale: 0.7 }));
    }
    if (qel.MainTaskMgr.isCurTaskId(TaskId.TaskIdBaoZaBuyItem)) nodeBoard.opacity = 150;
    if (qel.MainTaskMgr.isCurTaskId(TaskId.TaskIdBaoZaUseItem)) nodeBoard.opacity = 255;
    this.#arm();
  }

  #arm(): void {
    const { boxLeg, btnStart } = this.dd;
    const [isStarted, isFinished] = [qel.Home2Mgr.isStartBaoZa(), qel.Home2Mgr.isFinishBaoZa()];
    btnStart.active = !isStarted && !isFinished && qel.MainTaskMgr.isCurTaskId(TaskId.TaskIdBaoZaUseItem);
    // #arm runs on each layout and again on the start, so old handlers are removed first or a drop
    // would count twice.
    this.#icons.forEach(TouchUtils.removeAllTouch);
    if (!isStarted || isFinished) return;
    for (const [i, step] of steps.entries())
      LTouchUtils.touchMoveCollisionWithOtherConditionIfNotAndResetPosition(
        this.dd[step.icon],
        boxLeg,
        () => isAllowed(i),
        () => this.#apply(step),
        () => i && TipsUtils.showTips('选错了'),
      );
  }

  #apply({ icon, effect, use }: (typeof steps)[number]): void {
    const { skeBaoZa } = this.dd;
    this.dd[icon].active = false;
    skeBaoZa.active = true;
    // The use is reported only when the effect has ended.
    SpineUtils.playOnce(skeBaoZa, effect, () => {
      skeBaoZa.active = false;
      qel.Home2Mgr[use]();
    });
  }
}
