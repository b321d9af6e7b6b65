import { BasePopup, qel, ViewInfo } from '#framework';
import { GroupGuBottomCom } from './GroupGuBottomCom.ts';
import { GroupGuTopCom } from './GroupGuTopCom.ts';

/** The boardroom: the chairman at his desk, and the other partners in a list. */
export class GroupGuView extends BasePopup {
  declare dd: Nodes<'GroupGuView'>;

  onStart(): void {
    this.autoSearchNode();
    this.node.addComponent(GroupGuTopCom).initialize(this);
    this.node.addComponent(GroupGuBottomCom).initialize(this);
    this.eventOn('GroupGuEventRequireTalkTo', this.openTalk);
  }

  openTalk(partnerId: number): void {
    this.closeSelf();
    qel.PopupLemb.showView(ViewInfo.GroupGuTalkView, partnerId);
  }
}
