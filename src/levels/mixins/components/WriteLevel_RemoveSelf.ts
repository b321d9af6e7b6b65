import { Component } from '#engine';

/** For what helps to lay a scene out and is never seen in play. */
export class WriteLevel_RemoveSelf extends Component {
  onLoad(): void {
    this.node.destroy();
  }
}
