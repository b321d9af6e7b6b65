/*
 * Offers two videos for a locked case and shows how far the player is towards opening them all.
 * fload finds the nodes and sets the handlers that do not depend on the case; initPnl adds the one
 * that does and fills in the texts. The single unlock hides the panel itself, whereas the other
 * video only raises the count, and the panel closes when the limited unlock is announced.
 */
import { animate, to } from '#engine';
import { BaseComponent, LabelUtils, qel } from '#framework';
import { AdConst, watchVideo } from '#host';
import { OfficeConst } from '../entry/OfficeMgr.ts';

/** Videos for a locked case: one opens this one for good, a few open all for a day. */
export class OfficeUnLockLevelPnl extends BaseComponent {
  declare dd: Nodes<'OfficeUnLockLevelPnl'>;

  fload(): void {
    this.autoSearchNode();
    this.onClick(this.dd.btnBack, this.#hide);
    this.onClick(this.dd.btnUnLock24h, () =>
      watchVideo(AdConst.Type.OfficeUnLockLevelWithTime, () => qel.OfficeMgr.requireUnLockAllLevelCount(1)),
    );
    this.eventOn(OfficeConst.Event.ChangAdUnLockLevelCount, this.#count);
    this.eventOn(OfficeConst.Event.UnLockLevelWithLimitedTime, this.#hide);
  }

  initPnl({ levelId }: { levelId: number }): void {
    const { btnUnLockLevel, labCase, ladTimeNum, pnlCase } = this.dd;
    this.onClick(btnUnLockLevel, () =>
      watchVideo(AdConst.Type.OfficeUnLockOneLevel, () => {
        qel.OfficeMgr.requireUnLockLevel(levelId);
        this.#hide();
      }),
    );
    LabelUtils.setString(labCase, qel.OfficeMgr.getVOChineseNameById(levelId));
    // The time is in seconds and shown in hours, so 86400 reads as 24.
    LabelUtils.setString(ladTimeNum, qel.OfficeMgr.getAdLimitedTime() / 3600);
    this.#count();
    pnlCase.scale = 0.6;
    animate(pnlCase, to(0.25, { scale: 1 }, 'backOut'));
  }
  #count(): void {
    const [watched, needed] = [qel.OfficeMgr.getUnLockAllLevelAdCount(), qel.OfficeMgr.getAdUnLockAllLevelCount()];
    LabelUtils.setString(this.dd.ladAdNum, `(${watched}/${needed})`);
  }
  #hide(): void {
    this.node.active = false;
  }
}
