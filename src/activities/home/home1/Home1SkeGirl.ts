import { qel, SpineUtils } from '#framework';
import { Home1Part } from './Home1Part.ts';

/** She weeps on the chair until there is a bed to sit on; the radio cheers her up. */
export class Home1SkeGirl extends Home1Part {
  onQStart(): void {
    const { skeRoleSit, skeRoleSitAtBed } = this.dd;
    const isBedGood = qel.Home1Mgr.isBedGood();
    skeRoleSit.active = !isBedGood;
    skeRoleSitAtBed.active = isBedGood;
    if (isBedGood) this.#sitAtBed();
    else SpineUtils.playLoop(skeRoleSit, 'ku');
    this.eventOn('Home1UseBabyBed', this.#sitAtBed);
  }
  #sitAtBed(): void {
    SpineUtils.playLoop(this.dd.skeRoleSitAtBed, qel.Home1Mgr.isUseBabyBed() ? 'idle2' : 'idle1');
  }
}
