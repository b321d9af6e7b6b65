/*
 * Dresses the room once, when it starts: one of the two baby beds is shown, depending on whether
 * the baby is lost. The sad loops play only past the task LoseBaby; before that the figures are
 * left as they are.
 */
import { BaseComponent, MainTaskConst, qel, SpineUtils } from '#framework';
import { offerLegWashing } from './offerLegWashing.ts';

/** The extended shelter, with the child and then without him. */
export class Home4 extends BaseComponent {
  declare dd: Nodes<'Home4'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnLegWash, skeBabyBed, skeCat, skeHero, skeRoleNew, sprBabyBed } = this.dd;
    const { LegWashing, LoseBaby } = MainTaskConst.TaskId;
    sprBabyBed.active = qel.Home3Mgr.isLoseBaby();
    skeBabyBed.active = !sprBabyBed.active;
    offerLegWashing(this, btnLegWash, LegWashing);
    if (!qel.MainTaskMgr.isTaskIdMoreThan(LoseBaby)) return;
    SpineUtils.playLoop(skeRoleNew, 'angry');
    SpineUtils.playLoop(skeHero, 'vow');
    SpineUtils.playLoop(skeCat, 'lie');
  }
}
