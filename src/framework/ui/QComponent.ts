import type { Node } from '#engine';
import { nodeMap } from '../nodes/NodeUtils.ts';
import { BaseComponent } from './BaseComponent.ts';

/** A component that code adds and sets up in one go; the node that it drives may be another than its own. */
export class QComponent extends BaseComponent {
  _node!: Node;

  initialize(node: Node, ..._more: any[]): this {
    this._node = node;
    this.onQStart();
    return this;
  }
  onQStart(): void {}

  autoSearchNode(): void {
    Object.assign(this.dd, nodeMap(this._node));
  }
}
