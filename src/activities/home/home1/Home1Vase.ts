/*
 * Requests the fetch and moves the guide on when btnVase is clicked during a triggered sale. Both
 * events repeat #show, which redraws from the state of the managers.
 */
import { Button } from '#engine';
import { GuideConst, MainTaskConst, qel } from '#framework';
import { Home1Part } from './Home1Part.ts';

/** The watch on the shelf, which is sold when the time has come. */
export class Home1Vase extends Home1Part {
  onQStart(): void {
    this.onClick(this.dd.btnVase, () => {
      if (!qel.Home1Mgr.isSellVaseTrigger()) return;
      qel.Home1Mgr.requireFetchTV();
      this.emit('GuideClickGuideBtnWithID', GuideConst.ID.G303);
    });
    for (const name of ['Home1FetchVase', 'Home1TriggerSellVase'] as const) this.eventOn(name, this.#show);
    this.#show();
  }
  #show(): void {
    const { btnVase, sprVaseLight } = this.dd;
    const { Home1Mgr, MainTaskMgr } = qel;
    btnVase.active = !Home1Mgr.isVaseHadFetch() && !MainTaskMgr.isTaskIdMoreThan(MainTaskConst.TaskId.TaskIdSellVase);
    // Before the sale is triggered the thing can already be seen, but its button is off and its
    // light out.
    btnVase.getComponent(Button)!.enabled = sprVaseLight.active = Home1Mgr.isSellVaseTrigger();
  }
}
