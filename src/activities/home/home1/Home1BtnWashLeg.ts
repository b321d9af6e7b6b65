/*
 * Hands the button to offerLegWashing together with the task it belongs to, and hides it once the
 * washing is reported as finished.
 */
import { MainTaskConst } from '#framework';
import { offerLegWashing } from '../offerLegWashing.ts';
import { Home1Part } from './Home1Part.ts';

/** The way to the treatment of cold feet. */
export class Home1BtnWashLeg extends Home1Part {
  onQStart(): void {
    const { btnWashLeg } = this.dd;
    offerLegWashing(this, btnWashLeg, MainTaskConst.TaskId.TaskIdBaoZaUseItem);
    this.eventOn('Home3FinishLegWashing', () => {
      btnWashLeg.active = false;
    });
  }
}
