/*
 * Copies the title label's text to the tips node, waits delayTime seconds, lifts its own node by
 * 220 in 1.2 seconds and switches it off; a new call first stops a run in progress.
 */
import { animate, by, Component, Label, type Node, set, settings, stopAnimations } from '#engine';
import { LabelUtils } from '#framework';

/** The plot's title in large letters, which rise and go. */
export class ComTitleTips extends Component {
  static settings = settings('delayTime', { tipsNode: 'node', labTitle: 'node' });

  tipsNode!: Node;
  labTitle: Node | null = null;
  delayTime = 0;

  showTitleTips(): void {
    const title = this.labTitle?.getComponent(Label);
    if (title) LabelUtils.setString(this.tipsNode, title.text);
    stopAnimations(this.node);
    animate(this.node, this.delayTime, by(1.2, { y: 220 }), set({ active: false }));
  }
}
