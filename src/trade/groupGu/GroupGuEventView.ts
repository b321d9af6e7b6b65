import { BasePopup, LabelUtils, qel, tbl } from '#framework';
import { AdConst } from '#host';

/** Asks whether to follow a rumour up, which takes a video. */
export class GroupGuEventView extends BasePopup<[eventId: number, index: number]> {
  declare dd: Nodes<'GroupGuEventView'>;

  onStart(): void {
    this.autoSearchNode();
    const question = tbl.TipsTable.findById('GroupGuMessage')?.word ?? '是否依据消息，与该股东私下接触。';
    LabelUtils.setString(this.dd.labContent, question);
    this.onClick(this.dd.btnSure, () =>
      qel.GroupGuMgr.watchVideo(AdConst.Type.GroupGuTalkMessage, () => {
        qel.GroupGuMgr.requireFinishEvent(...this.args);
        this.closeSelf();
      }),
    );
    this.onClick(this.dd.btnCancel, this.closeSelf);
    // no video is offered for what it can no longer bring
    this.eventOn('GroupGuEventTalkFinish', this.closeSelf);
  }
}
