import type { Node } from '#engine';
import type { BubbleLine } from '../../base/scripted/LevelPirn_BubbleCtr.ts';
import { LevelPirnMgr } from '../../base/scripted/LevelPirnMgr.ts';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { LevelNeft34PoWuScale_ParentFS } from '../room/LevelNeft34PoWuScale_Parent.ts';
import { ProblemScript } from './ProblemScript.ts';

/** A room with a list of problems, each solved by one piece from the tray. It is won when none is left. */
export class ProblemLevel extends LevelNeft34PoWuScale_ParentFS {
  declare moneyBox: Node;
  declare btnCommit: Node;
  declare SatisfiedLabel: Node;
  declare barImg: Node;
  declare puff: Node;
  #tools?: LevelPirnMgr;
  #script?: ProblemScript;

  /** One for each problem, its key being its index. */
  createProblems = (): BubbleLine[] => [];
  createOtherMgr = (): ProblemScript => new ProblemScript(this);

  initDataMember(): void {
    super.initDataMember();
    this.getLevelPirnMgr().initBubbleData(this.createProblems());
    this.armCommit(this.btnCommit, () => this.checkResult_2());
  }
  onReady(): void {
    super.onReady();
    this.getOtherMgr();
  }

  getLevelPirnMgr(): LevelPirnMgr {
    return (this.#tools ??= new LevelPirnMgr(this));
  }
  getOtherMgr(): ProblemScript {
    if (!this.#script) {
      this.#script = this.createOtherMgr();
      this.#script.onMade();
    }
    return this.#script;
  }

  timeOverCb(): void {
    this.emit(LOEventName.LevelTimeOut);
  }
  checkResult_2(): void {
    this.btnCommit.active = false;
    if (this.getOtherMgr().incompleteProblem().length) this.showFailView(1);
    else this.showWinView(1);
  }
}
