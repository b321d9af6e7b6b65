import { Component, loop, screen } from '#engine';

/** Its node is as large as the screen, however it is moved or zoomed. */
export class ScreenSized extends Component {
  onEnable(): void {
    this.#fit();
    loop.events.on('resize', this.#fit, this);
  }
  onDisable(): void {
    loop.events.offReceiver(this);
  }
  #fit(): void {
    this.node.setSize(screen.width, screen.height);
  }
}
