import { BaseComponent, LabelUtils, qel, Time2DUtils } from '#framework';
import { longestClip } from '#host';

/** On a label: how long the running recording is. */
export class RecordScreenTime extends BaseComponent {
  fupdateUI(): void {
    if (!qel.RecordScreenLemb?.isRecordVideoStarting()) return;
    const seconds = Math.min(longestClip, qel.RecordScreenLemb.getRecordScreenTime());
    LabelUtils.setString(this.node, Time2DUtils.getFormatStringXX_XX(seconds));
  }
}
