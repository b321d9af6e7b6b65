/*
 * Sets its node's scale on load to the larger of two ratios, node to screen by width and by
 * height.
 */
import { screen } from '#engine';
import { BaseComponent } from './BaseComponent.ts';

/** On the background that levels share. */
export class ComAdaptScreen extends BaseComponent {
  onLoad(): void {
    super.onLoad();
    this.onAdapterUI();
  }
  onAdapterUI(): void {
    const { node } = this;
    node.scale = Math.max(node.width / screen.width, node.height / screen.height);
  }
}
