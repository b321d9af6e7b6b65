import { LabelUtils } from '../nodes/LabelUtils.ts';
import { BasePopup, PopupInfo } from './BasePopup.ts';
import { type UIData, ViewInfo, type ViewKey } from './ViewInfo.ts';

/** A screen that arrives takes its line away. */
const names: Partial<Record<ViewKey, string>> = {
  JobView: '工作',
  UpGradeView: '升级',
  PlantTreeView: '种树',
  CarMBuyView: '购买武器',
  BrickView: '搬砖',
  BrickRewardView: '搬砖奖励',
};

const keyOf = (row?: UIData) => (Object.keys(ViewInfo) as ViewKey[]).find(key => ViewInfo[key] === row);
/** Only a screen that is known to be coming has one. */
export const comingTitleOf = (row?: UIData): string | undefined => names[keyOf(row)!];

/** Stands for any screen that isn't there yet, under that screen's name. */
export class ComingView extends BasePopup {
  declare dd: Nodes<'ComingView'>;

  fload(): void {
    this.autoSearchNode();
    const { dd } = this;
    const { uiData, args } = this.getComponent(PopupInfo) ?? {};
    const key = keyOf(uiData);
    // what has no screen of its own gives its title along
    const title = key === 'ComingView' ? args : comingTitleOf(uiData);
    if (title) LabelUtils.setString(dd.labTitle, title);
    for (const button of [dd.btnClose, dd.btnSure]) this.onClick(button, this.closeSelf);
  }
}
