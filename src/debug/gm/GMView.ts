/*
 * Extends the small panel with a longer button list and rows that take typed text. The inherited
 * onStart must run first, as it looks up the nodes in `dd`. A box's text is read at the click, not
 * when the row is built.
 */
import { EditBox } from '#engine';
import { LabelUtils, nodeMap, ScrollView2DUtils } from '#framework';
import { GMBtnList, GMExitBoxList } from './GMConst.ts';
import { GMKolView } from './GMKolView.ts';

/** The full cheat panel: also tasks, stories and whole saves. */
export class GMView extends GMKolView {
  declare dd: Nodes<'GMView'>;
  protected buttons = GMBtnList;

  onStart(): void {
    super.onStart();
    ScrollView2DUtils.loadContent(this.dd.ScrollViewEdit, GMExitBoxList, (entry, row) => {
      const { boxSv, labSv, btnSv } = nodeMap(entry);
      const box = boxSv.getComponent(EditBox)!;
      box.placeholder = row.boxPlaceHolderLabel;
      LabelUtils.setString(labSv, row.btnName);
      this.onClick(btnSv, () => row.clickFunc(box, box.text));
    });
  }
}
