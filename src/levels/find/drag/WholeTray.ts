import { Component, type Node, TouchEvent } from '#engine';

/** On a tray of loose stacks: wherever it is pressed, even where a spent one lay, the nearest comes to the finger. */
export class WholeTray extends Component {
  onLoad(): void {
    this.node.on('touch-start', (event: TouchEvent) => {
      const stack = event.target === this.node ? this.#handOver(event) : event.target;
      if (stack) stack.worldPosition = event.touch.current;
    });
  }

  #handOver({ touch, touches }: TouchEvent): Node | undefined {
    const stacks: Node[] = [];
    this.node.walk(node => node.activeInHierarchy && node.listens('touch-start') && stacks.push(node));
    const away = (stack: Node) => Math.abs(stack.worldPosition.x - touch.current.x);
    const [nearest] = stacks.sort((a, b) => away(a) - away(b));
    if (!nearest) return;
    touch.owners.push(nearest);
    nearest.emit('touch-start', new TouchEvent(touch, touches, nearest));
    return nearest;
  }
}
