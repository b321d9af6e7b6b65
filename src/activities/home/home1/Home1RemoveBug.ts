import { animate, forever, stopAnimations, to } from '#engine';
import { MainTaskConst, qel, SpineUtils, User2DUtils } from '#framework';
import { Home1Part } from './Home1Part.ts';

const fireKey = 'skeFireActive';

/** The stove is cold and mice have come; firewood from the store helps against both. */
export class Home1RemoveBug extends Home1Part {
  onQStart(): void {
    const { blockForRemoveBug, btnChangeLight, nodeSkeKillBug, skeFire } = this.dd;
    nodeSkeKillBug.active = blockForRemoveBug.active = false;
    skeFire.active = User2DUtils.getBool(fireKey);
    this.onClick(btnChangeLight, () => {
      if (qel.Home1Mgr.hasLightToChange()) this.#kindle();
      else qel.Home1Mgr.requireChangeLight();
    });
    for (const name of ['Home1TriggerChangeLight', 'Home1ChangeLight'] as const) this.eventOn(name, this.#show);
    this.#show();
  }
  #show(): void {
    const { btnChangeLight, nodeBug1, nodeBug2, nodeBug3 } = this.dd;
    const { Home1Mgr, MainTaskMgr } = qel;
    const isCold = MainTaskMgr.isCurTaskId(MainTaskConst.TaskId.TaskIdChangeLight) && Home1Mgr.isLightTrigger();
    for (const node of [nodeBug1, nodeBug2, nodeBug3, btnChangeLight]) node.active = isCold;
    stopAnimations(btnChangeLight);
    btnChangeLight.scale = 1;
    if (Home1Mgr.hasLightToChange()) animate(btnChangeLight, forever(to(0.5, { scale: 1.1 }), to(0.5, { scale: 1 })));
  }
  #kindle(): void {
    const { blockForRemoveBug, btnChangeLight, nodeSkeKillBug, skeFire, skeFirewoodInstove, skeKillBug } = this.dd;
    blockForRemoveBug.active = nodeSkeKillBug.active = true;
    btnChangeLight.active = false;
    animate(nodeSkeKillBug, to(1, { position: { x: 211, y: -95 } }), () =>
      SpineUtils.playOnce(skeKillBug, 'firewood_all', () => {
        skeFirewoodInstove.active = nodeSkeKillBug.active = blockForRemoveBug.active = false;
        skeFire.active = true;
        User2DUtils.setBool(fireKey, true);
        qel.Home1Mgr.requireChangeLight();
      }),
    );
  }
}
