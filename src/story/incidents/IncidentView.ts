import { BasePopup, LabelUtils, tbl } from '#framework';

/** Tells what happened; opened with the incident's id. */
export class IncidentView extends BasePopup<number> {
  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labDesc, tbl.IncidentTable.findById(this.args)?.desc ?? '');
    this.onClick(this.dd.btnSure, this.closeSelf);
  }
}

/** Tells anything, and goes on with it. */
export class IncidentNoConditionView extends BasePopup<{ desc: string; callback?: () => void }> {
  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labDesc, this.args.desc);
    this.onClick(this.dd.btnSure, () => {
      this.args.callback?.();
      this.closeSelf();
    });
  }
}
