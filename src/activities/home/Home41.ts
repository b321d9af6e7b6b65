import { Adapt2DUtils, BaseComponent, MainTaskConst, qel, TouchUtils, tbl, ViewInfo, WEvent } from '#framework';
import { showTips } from './showTips.ts';

const { StoryTalkView } = ViewInfo;
const clues = [1, 2, 3, 4] as const;
type Clue = (typeof clues)[number];
/** The clues' talks follow each other, and the conclusion follows them. */
const talkOf = (clue: number) => 11 + clue;
const conclusion = clues.length + 1;

/** The child is gone: four clues are looked for, and each is thought over in a talk. */
export class Home41 extends BaseComponent {
  declare dd: Nodes<'Home41'>;
  #found = 0;

  onStart(): void {
    this.autoSearchNode();
    const { btnBack, btnFindLine, btnTips, nodeBoard, nodeTop } = this.dd;
    const { Home3Mgr, MainTaskMgr } = qel;
    for (const clue of clues) this.#mark(clue, false);
    this.onClick(btnTips, () => showTips(tbl.TipsTable.findById('Home41FindLine')?.word));
    this.onClick(btnBack, () => Home3Mgr.requireBackHome41());
    this.onClick(btnFindLine, () => Home3Mgr.requireStartCheckRoom());
    btnFindLine.active = MainTaskMgr.isCurTaskId(MainTaskConst.TaskId.LoseBaby) && !Home3Mgr.isCheckRoomFinish();
    nodeTop.active = nodeBoard.active = false;
    this.eventOn('Home3StartCheckRoom', this.#begin);
    this.eventOn('Home41BackHome', this.#leave);
    this.eventOn(WEvent.CloseView, row => row === StoryTalkView && this.#afterTalk());
    Adapt2DUtils.adaptSpecialNodeUseMaxScaleToFullToScreen(nodeTop);
  }

  #begin(): void {
    this.#found = 0;
    this.#showSearch(true);
    for (const clue of clues) {
      this.dd[`btnBox${clue}`].active = true;
      this.onClick(this.dd[`btnBox${clue}`], () => this.#find(clue));
    }
  }
  #find(clue: Clue): void {
    // a second talk would be refused, and the clue would go without its own
    if (qel.PopupLemb.isViewShowing(StoryTalkView)) return;
    this.#mark(clue, true);
    this.#found++;
    this.dd[`btnBox${clue}`].active = false;
    qel.AudioCtrl.playSound('soundRight');
    qel.PopupLemb.showView(StoryTalkView, talkOf(clue));
  }
  #afterTalk(): void {
    if (this.#found === conclusion) {
      // the room stays until the next one has loaded, and hears other talks end
      this.#found = 0;
      qel.Home3Mgr.requireCheckRoomFinish();
    } else if (this.#found === clues.length) {
      this.#found = conclusion;
      qel.PopupLemb.showView(StoryTalkView, talkOf(conclusion));
    }
  }
  #leave(): void {
    this.#showSearch(false);
    for (const clue of clues) {
      TouchUtils.removeAllTouch(this.dd[`btnBox${clue}`]);
      this.#mark(clue, false);
    }
  }

  #showSearch(isOn: boolean): void {
    this.dd.nodeTop.active = this.dd.nodeBoard.active = isOn;
    this.dd.btnFindLine.active = !isOn;
  }
  #mark(clue: Clue, isFound: boolean): void {
    this.dd[`sprIcon${clue}`].active = this.dd[`labName${clue}`].active = isFound;
  }
}
