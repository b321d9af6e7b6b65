/*
 * Runs the upper bar: it opens settings and story line, leads between the maps, counts down by the
 * second and plays the flying money on request.
 */
import { type Node, screen } from '#engine';
import { BaseComponent, ComFlyMoney, LabelUtils, qel, Time2DUtils, ViewInfo, WEvent } from '#framework';

/** The purse, the clock, the task, and the ways between the maps. */
export class HallTopUITop extends BaseComponent {
  declare dd: Nodes<'HallTopUITop'>;

  onStart(): void {
    this.autoSearchNode();
    const { btnHead, btnOutside, btnRich, btnSetting, btnStoryLine } = this.dd;
    for (const button of [btnHead, btnSetting])
      this.onClick(button, () => qel.PopupLemb.showView(ViewInfo.SettingView));
    this.onClick(btnOutside, () => qel.HallViewMgr.requireGoOutside());
    // Bound through the gates, so HallRichView's row decides whether the button shows and whether
    // a tap gets through.
    qel.FunctionStatusMgr.onClick(this, btnRich, 'HallRichView', () => qel.HallViewMgr.requireGoRich());
    this.onClick(btnStoryLine, () => qel.PopupLemb.showView(ViewInfo.StoryLineView));
    this.schedule(this.#countDown, 1);
    // Writes the time at once instead of leaving the label to the first tick.
    this.#countDown();
    this.eventOn(WEvent.HallTopUIFlyMoney, this.#flyMoney);
  }

  #countDown(): void {
    const seconds = qel.StoryLineMgr.getStoryLineCountDown();
    // At 0 the button goes, and later ticks hide it again should HallTopUIView have switched it
    // back on.
    if (seconds > 0) LabelUtils.setString(this.dd.labStoryLineTime, Time2DUtils.getFormatString0(seconds));
    else this.dd.btnStoryLine.active = false;
  }
  /** From what paid, else from the middle of the screen. */
  #flyMoney(from?: Node | null): void {
    // On a screen of 600 by 400 without a source, the money starts at 300, 200.
    const start = from?.worldPosition ?? { x: screen.width / 2, y: screen.height / 2 };
    this.getComponent(ComFlyMoney)!.playFlyMoneyAnim(start, { totalMoneyNum: 36, radius: 110 });
  }
}
