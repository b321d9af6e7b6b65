/*
 * Shows the lists of DebugConst as tabs over rows of two buttons. onStart fills the tab bar and
 * selects the first tab; a click on a tab calls setSelect, which fills the rows from that tab's
 * list. onShow writes the two state labels, so they follow a switch only when the panel is shown
 * again.
 */
import { BasePopup, LabelUtils, NodeUtils, nodeMap, qel, ScrollView2DUtils } from '#framework';
import { DebugConst, type DebugEntry } from './DebugConst.ts';

const tabs: [caption: string, entries: DebugEntry[]][] = [
  ['关卡', DebugConst.LevelConfigs],
  ['sdk', DebugConst.SdkConfigs],
  ['数据', DebugConst.LocalDataConfigs],
  ['广告', DebugConst.AdConfigs],
  ['其他', DebugConst.OtherConfigs],
];

/** Tabs of switches for developers. */
export class DebugView extends BasePopup {
  declare dd: Nodes<'DebugView'>;

  // a panel that comes at once is shown before it starts
  fload(): void {
    this.autoSearchNode();
  }
  onStart(): void {
    ScrollView2DUtils.loadContent(this.dd.contentTitle, tabs, (tab, [caption], index) => {
      LabelUtils.setString(nodeMap(tab).lab, caption);
      this.onClick(tab, () => this.setSelect(index));
    });
    this.setSelect(0);
  }
  onShow(): void {
    LabelUtils.setString(this.dd.ElderInLog, qel.ServerLemb.isElderIn() ? '在审' : '非审');
    LabelUtils.setString(this.dd.TorvaShieldLog, qel.ServerLemb.isTorvaShield() ? '保守' : '激进');
  }

  setSelect(index: number): void {
    for (const [i, tab] of this.dd.contentTitle.children.entries()) nodeMap(tab).sprSelect.active = i === index;
    const [, entries] = tabs[index];
    // Joins each entry at an even place with the one after it: five entries give 0 and 1, 2 and 3,
    // then 4 and undefined.
    const pairs = entries.flatMap((entry, i) => (i % 2 ? [] : [[entry, entries.at(i + 1)]]));
    // an empty list would leave all rows but the first
    NodeUtils.removeChildrenFromIndex(this.dd.content, 1);
    ScrollView2DUtils.loadContent(this.dd.content, pairs, (row, pair) => {
      for (const [i, button] of row.children.entries()) {
        // Set both ways, because the first row stays from tab to tab and may hold a button that
        // the last list had hidden.
        button.active = !!pair[i];
        LabelUtils.setString(nodeMap(button).lab, pair[i]?.str ?? '未定义');
        this.onClick(button, () => pair[i]?.func?.());
      }
    });
  }
}
