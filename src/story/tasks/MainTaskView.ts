/*
 * Fills the labels from the current task, slides the banner in from the right edge within half a
 * second, holds it for three seconds, then slides it out and closes the view.
 */
import { animate, screen, set, stopAnimations, to } from '#engine';
import { BasePopup, LabelUtils, qel } from '#framework';

/** The current task on a banner that comes and goes by itself. */
export class MainTaskView extends BasePopup {
  declare dd: Nodes<'MainTaskView'>;

  onStart(): void {
    this.autoSearchNode();
    const { MainTaskMgr } = qel;
    const texts = {
      labTaskId: `任务${MainTaskMgr.getCurrMainTaskId()}`,
      labTaskName: MainTaskMgr.getCurTaskName() ?? '',
      labTaskDesc: `    ${MainTaskMgr.getCurTaskDesc() ?? ''}`,
    };
    for (const [name, text] of Object.entries(texts)) LabelUtils.setString(this.getC(name)!, text);
    animate(this.dd.bg0, set({ x: screen.width }), to(0.5, { x: 0 }), 3, () => this.#leave());
    this.onClick(this.dd.btnClose, this.#leave);
  }
  /**
   * Runs after the pause or on a tap. Stopping first drops the pause that is still pending, which
   * would otherwise start a second leave; the slide starts from wherever the banner is.
   */
  #leave(): void {
    stopAnimations(this.dd.bg0);
    animate(this.dd.bg0, to(0.5, { x: screen.width }), () => this.closeSelf());
  }
}
