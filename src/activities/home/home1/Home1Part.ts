import type { Node } from '#engine';
import { type BaseComponent, MainTaskConst, QComponent, qel, SpineUtils } from '#framework';

/** One concern of the first room: it shows what the managers remember, and lets the player change it. */
export abstract class Home1Part extends QComponent {
  initialize(node: Node, home: BaseComponent): this {
    this.dd = home.dd;
    return super.initialize(node);
  }

  /** Whoever has got further lives in a mended room, whatever was saved. */
  protected get isPastFirstTask(): boolean {
    return qel.MainTaskMgr.isTaskIdMoreThan(MainTaskConst.TaskId.TaskFirsId);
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
