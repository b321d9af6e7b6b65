import { Component, ScrollView } from '#engine';
import { viewOf } from './TemplateList.ts';

/** From the end of the list. One that hides no more than that says nothing: its last row can be seen. */
const fadesWithin = 40;

/** In a scroll view: fades its node out towards the end, and shows it again when more comes. */
export class MoreBelow extends Component {
  #view!: ScrollView;

  onEnable(): void {
    this.#view = viewOf(this.node.parent!, ScrollView);
    const { node, content } = this.#view;
    node.on('scrolling', this.#show, this);
    node.on('size-changed', this.#show, this);
    content!.on('size-changed', this.#show, this);
    this.#show();
  }
  onDisable(): void {
    this.#view.node.offReceiver(this);
    this.#view.content!.offReceiver(this);
  }

  #show(): void {
    const { offset, maxOffset } = this.#view;
    const hidden = maxOffset.y > fadesWithin ? maxOffset.y - offset.y : 0;
    this.node.opacity = 255 * Math.max(0, Math.min(1, hidden / fadesWithin));
  }
}
