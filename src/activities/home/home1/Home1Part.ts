import type { Node } from '#engine';
import { type BaseComponent, MainTaskConst, QComponent, qel, SpineUtils, User2DUtils } from '#framework';

export const fireKey = 'skeFireActive';

/** The event of each finished chore, and the node where it was done. */
export const chores = [
  ['Home1ShowGoodBed', 'boxBadBed'],
  ['Home1CloseWindow', 'boxWindow'],
  ['Home1ChangeLight', 'skeFire'],
  ['Home1FetchVase', 'btnVase'],
  ['Home1UseBabyBed', 'skeBabyBed'],
] as const;

/** One concern of the first room: it shows what the managers remember, and lets the player change it. */
export abstract class Home1Part extends QComponent {
  declare dd: Nodes<'Home1'>;

  initialize(node: Node, home: BaseComponent): this {
    this.dd = home.dd as Nodes<'Home1'>;
    return super.initialize(node);
  }

  /** Whoever has got further lives in a mended room, whatever was saved. */
  protected get isPastFirstTask(): boolean {
    return qel.MainTaskMgr.isTaskIdMoreThan(MainTaskConst.TaskId.TaskFirsId);
  }

  protected get isStoveLit(): boolean {
    return User2DUtils.getBool(fireKey);
  }

  protected get needsLegWashing(): boolean {
    return qel.MainTaskMgr.isCurTaskId(MainTaskConst.TaskId.TaskIdBaoZaUseItem) && !qel.Home3Mgr.isFinishLegWashing();
  }

  /** A few rounds of joy, which end with a round. */
  protected cheer(person: Node, done: () => void): void {
    let rounds = 3;
    SpineUtils.playLoop(person, 'cheer', () => --rounds || done());
  }

  protected hammer(effect: Node, done?: () => void): void {
    effect.active = true;
    qel.AudioCtrl.playSound('FixWindow');
    SpineUtils.playOnce(effect, 'play', () => {
      effect.active = false;
      done?.();
    });
  }
}
