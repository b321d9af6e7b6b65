import { Component } from '../component.ts';
import { type TouchEvent, touch } from '../touch.ts';

/** Takes every touch on its node, so that nothing under it or around it hears of them. When it comes, it spends those before. */
export class BlockInput extends Component {
  onEnable(): void {
    touch.spend();
    for (const phase of ['start', 'move', 'end', 'cancel']) this.node.on(`touch-${phase}`, keep, this);
  }
  onDisable(): void {
    this.node.offReceiver(this);
  }
}

const keep = (event: TouchEvent): void => event.stopPropagation();
