import { BaseComponent, qel } from '#framework';

/** What a line shows beside a head. It is filled in `initialize`: one in the hidden history never starts. */
export class ChatDialogItemBase extends BaseComponent {
  declare dd: Nodes<'ChatDialogItemBase'>;

  protected showHead(roleId: number): void {
    this.autoSearchNode();
    qel.IconMgr.loadChatRoleHead(this.dd.sprHead, roleId);
  }
  /** It is never lower than the head. */
  protected setHeight(height: number): void {
    this.node.height = Math.max(height, this.dd.sprHead.height);
  }
}
