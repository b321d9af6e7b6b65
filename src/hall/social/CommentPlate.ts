import { BasePopup, qel } from '#framework';

/** Asks how the player likes the game; whatever the answer, only once. */
export class CommentPlate extends BasePopup {
  declare dd: Nodes<'CommentPlate'>;

  onStart(): void {
    this.autoSearchNode();
    for (const button of [this.dd.btnNo, this.dd.btnYes])
      this.onClick(button, () => {
        qel.CommentLemb.setHadShowCommentView(true);
        this.closeSelf();
      });
  }
}
