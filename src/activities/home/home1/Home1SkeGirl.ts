import { MainTaskConst, qel, SpineUtils } from '#framework';
import { cheer } from '../cheer.ts';
import { chores, Home1Part } from './Home1Part.ts';

/** She weeps on the chair until there is a bed, and is glad of each chore where she sits. */
export class Home1SkeGirl extends Home1Part {
  onQStart(): void {
    const { skeRoleSit, skeRoleSitAtBed } = this.dd;
    const isBedGood = qel.Home1Mgr.isBedGood();
    skeRoleSit.active = !isBedGood;
    skeRoleSitAtBed.active = isBedGood;
    const girl = isBedGood ? skeRoleSitAtBed : skeRoleSit;
    const rest = () => SpineUtils.changeSkinAndPlayLoop(girl, this.#skin(), this.#mood());
    for (const [name] of chores) this.eventOn(name, () => cheer(girl, rest));
    for (const name of ['Home3FinishLegWashing', 'MainTaskNextTask'] as const)
      this.eventOn(name, () => SpineUtils.setSkin(girl, this.#skin()));
    rest();
  }
  #skin(): string {
    // her feet hurt from the talk about them until they are treated
    const { TaskIdBaoZaUseItem, TaskIdChatBusinessman } = MainTaskConst.TaskId;
    const isSoreAfter = (id: number) => qel.MainTaskMgr.isTaskIdMoreThan(id);
    const isSore = isSoreAfter(TaskIdChatBusinessman) && !isSoreAfter(TaskIdBaoZaUseItem);
    if (isSore && !qel.Home3Mgr.isFinishLegWashing()) return 'sore';
    return this.isStoveLit ? 'default' : 'cold';
  }
  #mood(): string {
    if (!qel.Home1Mgr.isBedGood()) return 'ku';
    return qel.Home1Mgr.isUseBabyBed() ? 'idle2' : 'idle1';
  }
}
