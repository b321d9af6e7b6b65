import { qel, SpineUtils } from '#framework';
import { chores, Home1Part } from './Home1Part.ts';

/** She weeps on the chair until there is a bed, and is glad of each chore where she sits. */
export class Home1SkeGirl extends Home1Part {
  onQStart(): void {
    const { skeRoleSit, skeRoleSitAtBed } = this.dd;
    const isBedGood = qel.Home1Mgr.isBedGood();
    skeRoleSit.active = !isBedGood;
    skeRoleSitAtBed.active = isBedGood;
    const girl = isBedGood ? skeRoleSitAtBed : skeRoleSit;
    const rest = () => SpineUtils.changeSkinAndPlayLoop(girl, this.#isCold ? 'cold' : 'default', this.#mood());
    for (const [name] of chores) this.eventOn(name, () => this.cheer(girl, rest));
    this.eventOn('Home3FinishLegWashing', rest);
    rest();
  }
  /** Without a fire, and while her feet wait for their treatment. */
  get #isCold(): boolean {
    return !this.isStoveLit || this.needsLegWashing;
  }
  #mood(): string {
    if (!qel.Home1Mgr.isBedGood()) return 'ku';
    return qel.Home1Mgr.isUseBabyBed() ? 'idle2' : 'idle1';
  }
}
