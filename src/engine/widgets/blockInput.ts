import { Component } from '../component.ts';
import type { TouchEvent } from '../touch.ts';

/** Takes every touch on its node, so that nothing under it or around it hears of them. */
export class BlockInput extends Component {
  onEnable(): void {
    for (const phase of ['start', 'move', 'end', 'cancel']) this.node.on(`touch-${phase}`, keep, this);
  }
  onDisable(): void {
    this.node.offReceiver(this);
  }
}

const keep = (event: TouchEvent): void => event.stopPropagation();
