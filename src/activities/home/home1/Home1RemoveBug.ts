/*
 * Plays the lighting of the stove. A click on btnChangeLight starts the firewood scene in #kindle
 * if there is a light to change, and otherwise only sends the request to Home1Mgr. #show keeps
 * mice and button in step with the task, and the saved fire flag decides whether a new start is
 * warm or cold.
 */
import { animate, forever, stopAnimations, to } from '#engine';
import { MainTaskConst, qel, SpineUtils, User2DUtils } from '#framework';
import { fireKey, Home1Part } from './Home1Part.ts';

/** He gets smaller on his way to the back of the room. */
const atStove = { position: { x: 211, y: -95 }, scale: 0.75 };

/** The stove is cold and mice have come; firewood from the store helps against both. */
export class Home1RemoveBug extends Home1Part {
  onQStart(): void {
    const { blockForRemoveBug, btnChangeLight, nodeCold, nodeSkeKillBug, nodeWarm, skeFire } = this.dd;
    nodeSkeKillBug.active = blockForRemoveBug.active = false;
    skeFire.active = nodeWarm.active = this.isStoveLit;
    nodeCold.active = !this.isStoveLit;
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
    // #show can run again while the button pulses, so the old pulse is stopped and the scale put
    // back to 1 before another begins.
    stopAnimations(btnChangeLight);
    btnChangeLight.scale = 1;
    if (Home1Mgr.hasLightToChange()) animate(btnChangeLight, forever(to(0.5, { scale: 1.1 }), to(0.5, { scale: 1 })));
  }
  #kindle(): void {
    const { blockForRemoveBug, btnChangeLight, nodeSkeKillBug, nodeTalk, skeFirewoodInstove, skeHero, skeKillBug } =
      this.dd;
    blockForRemoveBug.active = nodeSkeKillBug.active = true;
    btnChangeLight.active = skeHero.active = nodeTalk.active = false;
    // The walk starts where the hero stood: with him at 300 and skeKillBug at 40 within its node,
    // the node goes to 260.
    nodeSkeKillBug.x = skeHero.x - skeKillBug.x;
    animate(nodeSkeKillBug, to(1, atStove), () =>
      SpineUtils.playOnce(skeKillBug, 'firewood_all', () => {
        skeFirewoodInstove.active = nodeSkeKillBug.active = blockForRemoveBug.active = false;
        this.#warmUp();
        // The flag is set before the request, so that listeners to Home1ChangeLight find
        // isStoveLit true; the girl picks her skin by it.
        User2DUtils.setBool(fireKey, true);
        qel.Home1Mgr.requireChangeLight();
      }),
    );
  }
  /** The fire's light takes over from the cold, and the hero is back in his place. */
  #warmUp(): void {
    const { nodeCold, nodeWarm, skeFire, skeHero } = this.dd;
    for (const node of [skeFire, nodeWarm, skeHero]) node.active = true;
    nodeWarm.opacity = skeHero.opacity = 0;
    animate(skeHero, to(0.25, { opacity: 255 }));
    animate(nodeWarm, to(1, { opacity: 255 }));
    // The cold has to stay active until it has faded out.
    animate(nodeCold, to(1, { opacity: 0 }), () => {
      nodeCold.active = false;
    });
  }
}
