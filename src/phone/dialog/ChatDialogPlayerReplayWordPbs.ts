import { BaseComponent, Label2DUtils } from '#framework';

/** The player's next line, typed and waiting to be sent. */
export class ChatDialogPlayerReplayWordPbs extends BaseComponent {
  declare dd: Nodes<'ChatDialogPlayerReplayWordPbs'>;

  initialize(word: string, onTap: () => void): void {
    this.autoSearchNode();
    Label2DUtils.setStringPPP(this.dd.labWord, word);
    // the line brings its own sound
    this.onClick(this.dd.btnSure, onTap, this, 0.1, false);
  }
}
