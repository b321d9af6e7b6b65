import { qel, ViewInfo } from '#framework';
import { Home1Part } from './Home1Part.ts';

/** The way to the treatment of cold feet. */
export class Home1BtnWashLeg extends Home1Part {
  onQStart(): void {
    this.onClick(this.dd.btnWashLeg, () => qel.PopupLemb.showView(ViewInfo.ComingView, '按摩治疗'));
    this.eventOn('Home3FinishLegWashing', this.#show);
    this.#show();
  }
  #show(): void {
    this.dd.btnWashLeg.active = this.needsLegWashing;
  }
}
