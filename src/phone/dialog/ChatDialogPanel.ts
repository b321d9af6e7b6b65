import { GuideConst, qel, WEvent } from '#framework';
import { ChatDialogPanelBase } from './ChatDialogPanelBase.ts';

/** The dialog that a tap on a friend opens. */
export class ChatDialogPanel extends ChatDialogPanelBase {
  onPnlStart(): void {
    super.onPnlStart();
    this.eventOn(WEvent.ChatFinish, this.clearReplayItem);
    qel.GuideCtrl.requireReportGuide(GuideConst.ID.G302);
  }
}
