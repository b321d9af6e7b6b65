/*
 * Lays the chapters out in groups of eight slots and fades them in one after another. A slot's
 * place gives its chapter id, and the id gives its texts, pictures and marks through StoryLineMgr
 * and MainTaskMgr. Nothing is kept in the view itself, so every fill reads the state of that
 * moment.
 */
import { animate, copy, type Node, Sprite, type SpriteFrame, settings, to } from '#engine';
import { BasePopup, LabelUtils, nodeMap, qel, ScrollView2DUtils, ViewInfo } from '#framework';
import { reportActivity } from '../reportActivity.ts';

const perGroup = 8;

/** The chapters as stations on a way that lights up as the story goes on. */
export class StoryLineView extends BasePopup {
  declare dd: Nodes<'StoryLineView'>;

  static settings = settings({ numSprFrameArr: 'frame', textSprFrameArr: 'frame', iconSprFrameArr: 'frame' });

  /** Unlit and lit. */
  numSprFrameArr: SpriteFrame[] = [];
  textSprFrameArr: SpriteFrame[] = [];
  /** One for each chapter. */
  iconSprFrameArr: SpriteFrame[] = [];

  fload(): void {
    this.autoSearchNode();
  }
  onStart(): void {
    ScrollView2DUtils.scrollToBottom(this.dd.scrollview);
    reportActivity('100003', 'show');
    this.onClick(this.dd.btnSure, () => {
      reportActivity('100003', 'click');
      // The first task is handed over as a callback, to be triggered by the guide and not by the
      // click itself.
      qel.GuideConditionMgr.guideHallViewShowPlotTalk1(() => qel.MainTaskMgr.requireTriggerFirstTask());
      this.closeSelf();
    });
  }

  onDisplay(): void {
    const named = (text: string) => this.dd.content.children.filter(child => child.name.includes(text));
    const lines = named('line');
    named('item').forEach((group, g) => {
      const slots = group.find('nodeList')!;
      slots.active = true;
      this.scheduleOnce(() => {
        if (lines[g]) lines[g].active = true;
      }, 0.32 * g);
      slots.children.forEach((slot, i) => {
        // The third slot of the second group is 8 * 1 + 2 + 1 = 11 and is filled after 0.44
        // seconds. The order of the nodes therefore decides the chapter.
        const id = perGroup * g + i + 1;
        slot.opacity = 0;
        this.scheduleOnce(() => this.#fill(slot, id), 0.04 * id);
      });
    });
  }

  #fill(slot: Node, id: number): void {
    const { MainTaskMgr, StoryLineMgr } = qel;
    const row = StoryLineMgr.getLineVO(id);
    if (id > 1 && row && MainTaskMgr.isCurTaskId(row.mainTaskId)) reportActivity('100005', 'click', id);
    // A slot that already holds a station keeps it, so showing the view again does not stack
    // copies.
    const station = slot.children[0] ?? slot.addChild(copy(this.dd.itemList));
    station.active = true;
    station.position = { x: 0, y: 0 };
    animate(slot, to(0.12, { opacity: 255 }));
    this.onClick(slot, () => qel.PopupLemb.showView(ViewInfo.StoryLineDescView, id));

    const { labNum, labName, labGrandName, labTODO, sprBgHuang0, sprBgHuang1, sprIcon, sprIconGray, sprName, sprHere } =
      nodeMap(station);
    const lit = Number(this.#isLit(id));
    // the name looks to the middle of the way
    sprBgHuang1.x = Math.abs(sprBgHuang1.x) * (slot.x > 0 ? -1 : 1);
    sprBgHuang0.getComponent(Sprite)!.frame = this.numSprFrameArr[lit];
    sprBgHuang1.getComponent(Sprite)!.frame = this.textSprFrameArr[lit];
    LabelUtils.setString(labNum, id);
    for (const label of [labName, labGrandName]) LabelUtils.setString(label, StoryLineMgr.getLineName(id));
    // Chapters 8, 16 and so on close a group and carry their name on the large label.
    sprName.active = id % perGroup === 0;
    labName.active = !sprName.active;
    sprIcon.active = StoryLineMgr.isLineFinish(id);
    sprIconGray.active = !sprIcon.active;
    // Lit but not finished means that the story stands here.
    sprHere.active = !!lit && !sprIcon.active;
    for (const icon of [sprIcon, sprIconGray]) icon.getComponent(Sprite)!.frame = this.iconSprFrameArr[id - 1];
    labTODO.active = StoryLineMgr.isLineTodo(id);
  }

  #isLit(id: number): boolean {
    const { StoryLineMgr, MainTaskMgr } = qel;
    if (id === 1 || StoryLineMgr.isLineFinish(id)) return true;
    // A chapter without a row starts at infinity and stays dark. With a first task of 40, task 42
    // lights it and 39 does not. Once the tasks have ended, this comparison no longer counts.
    const first = StoryLineMgr.getLineVO(id)?.mainTaskId ?? Number.POSITIVE_INFINITY;
    return !MainTaskMgr.isEndTask() && (MainTaskMgr.getCurrMainTaskId() ?? 0) >= first;
  }
}
