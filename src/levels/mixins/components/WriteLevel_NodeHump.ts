import { Component, Label, Node, settings, Widget } from '#engine';
import { ComUtils, canvasOf } from '#framework';
import { WriteLevel_CountDown } from './WriteLevel_CountDown.ts';

/**
 * A level's header at the top of the screen: its title, and the clock's label below. A scene that looks after those two
 * itself switches them off. Both should be its children: those that stand elsewhere are replaced.
 */
export class WriteLevel_NodeHump extends Component {
  static settings = settings('autoSetTitle', 'autoSetTimeLabelNode');
  autoSetTitle = true;
  autoSetTimeLabelNode = true;

  start(): void {
    this.node.name = 'NodeHump';
    this.setWH();
    this.setWidget();
    if (this.autoSetTitle) this.setTitle();
    if (this.autoSetTimeLabelNode) this.setTimeLabelNode();
  }

  setWH(): void {
    this.node.setSize(500, 100);
    this.node.setAnchor(0.5);
  }
  setWidget(): void {
    const margins = { top: 50, centerX: 0, bottom: null, left: null, right: null };
    Object.assign(ComUtils.touch(this.node, Widget), margins, { target: canvasOf() }).align();
  }

  setTitle(): void {
    const title = this.node.child('title') ?? this.#add('title', this.getOldTitleStr());
    title.width = 500;
    this.#style(title, -16, { color: 0x334a5c, size: 35, lineHeight: 40, overflow: 'grow' });
  }
  /** Ends the titles that stand elsewhere, and answers what the last one said. */
  getOldTitleStr(): string {
    return this.#destroyAll('title').at(-1) ?? '';
  }

  setTimeLabelNode(): void {
    if (!this.node.child('timeLabelNode')) {
      this.destroyTimeLabelNode();
      this.#add('timeLabelNode', '00:00').addComponent(WriteLevel_CountDown);
    }
    this.#style(this.node.child('timeLabelNode')!, -66, { color: 0xe23c3c, size: 30, lineHeight: 30 });
  }
  destroyTimeLabelNode(): void {
    this.#destroyAll('timeLabelNode');
  }

  #add(name: string, text: string): Node {
    return this.node.addChild(new Node(name)).addComponent(Label, { text }).node;
  }
  #style(node: Node, y: number, look: Partial<Label>): void {
    node.position = { x: 0, y };
    Object.assign(ComUtils.touch(node, Label), look, { align: 'center', verticalAlign: 'center' });
  }
  #destroyAll(name: string): string[] {
    const texts: string[] = [];
    canvasOf()?.walk(node => {
      if (node.name !== name) return;
      texts.push(node.getComponent(Label)?.text ?? '');
      node.destroy();
    });
    return texts;
  }
}
