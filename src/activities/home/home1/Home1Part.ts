import type { Node } from '#engine';
import { MainTaskConst, qel, SpineUtils, User2DUtils } from '#framework';
import { RoomPart } from '../RoomPart.ts';

export const fireKey = 'skeFireActive';

/** The event of each finished chore, and the node where it was done. */
export const chores = [
  ['Home1ShowGoodBed', 'boxBadBed'],
  ['Home1CloseWindow', 'boxWindow'],
  ['Home1ChangeLight', 'skeFire'],
  ['Home1FetchVase', 'btnVase'],
  ['Home1UseBabyBed', 'skeBabyBed'],
] as const;

/** One concern of the first room. */
export abstract class Home1Part extends RoomPart<Nodes<'Home1'>> {
  /** Whoever has got further lives in a mended room, whatever was saved. */
  protected get isPastFirstTask(): boolean {
    return qel.MainTaskMgr.isTaskIdMoreThan(MainTaskConst.TaskId.TaskFirsId);
  }

  protected get isStoveLit(): boolean {
    return User2DUtils.getBool(fireKey);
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
