/*
 * Shows the game clock's hour, its day number and the day or night picture, once from the present
 * reading when it loads and then from what each 'SyncGameDayTime' event brings.
 */
import { BaseComponent, type GameDaysInfo, GameDayType, LabelUtils, qel, Time2DUtils } from '#framework';

/** The town's clock. */
export class TimeAmountComp extends BaseComponent {
  declare dd: Nodes<'TimeAmountComp'>;

  fload(): void {
    this.autoSearchNode();
    this.#show(qel.GameClockMgr.getGameDaysInfo());
    this.eventOn('SyncGameDayTime', this.#show);
  }
  #show({ days, time, type }: GameDaysInfo): void {
    LabelUtils.setString(this.dd.labGameTime, Time2DUtils.getFormatStringHxx_Mxx(time));
    LabelUtils.setString(this.dd.labGameDay, `第${days}天`);
    this.dd.sprDay.active = type === GameDayType.Light;
    this.dd.sprNight.active = type === GameDayType.Night;
  }
}
