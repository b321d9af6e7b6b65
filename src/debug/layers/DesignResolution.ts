import { Component } from '#engine';

/** On a guide for those who lay out a scene: no player sees it. */
export class DesignResolution extends Component {
  onLoad(): void {
    this.node.destroy();
  }
}
