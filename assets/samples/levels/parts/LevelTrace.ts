/*
 * Lets the player trace a line over the scene's dots; the kit checks it and calls back with the
 * event for a win or a loss.
 */
import { Graphics } from '#engine';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { Tracings } from '#levels/kits/lines/Tracings.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelTrace extends Tracings(WithNodes('LevelTrace', PlainLevel)) {
  init_onReady(): void {
    // The kit draws on this component, so it is set before drawing is opened.
    this.graphicsCom = this.ink.getComponent(Graphics)!;
    this.drawnSuitableGraphics({
      checkNodeArr: this.dots.children,
      winCallback: event => this.winOverEvent(1, event),
      failCallback: event => this.loseOver(1, event),
    });
  }
}
