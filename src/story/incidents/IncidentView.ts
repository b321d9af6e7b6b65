import { BasePopup, LabelUtils, tbl } from '#framework';

/** Tells what happened; opened with the incident's id. */
export class IncidentView extends BasePopup<number> {
  declare dd: Nodes<'IncidentView'>;

  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labDesc, tbl.IncidentTable.findById(this.args)?.desc ?? '');
    this.onClick(this.dd.btnSure, this.closeSelf);
  }
}

/** Tells anything, and goes on with it. */
export class IncidentNoConditionView extends BasePopup<{ desc: string; callback?: () => void }> {
  declare dd: Nodes<'IncidentNoConditionView'>;

  onStart(): void {
    this.autoSearchNode();
    LabelUtils.setString(this.dd.labDesc, this.args.desc);
    this.onClick(this.dd.btnSure, () => {
      this.args.callback?.();
      this.closeSelf();
    });
  }
}
