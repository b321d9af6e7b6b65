import { BaseComponent } from '#framework';

/** The house in the camp, where nothing is left to do. */
export class Home5 extends BaseComponent {
  onStart(): void {
    this.autoSearchNode();
  }
}
