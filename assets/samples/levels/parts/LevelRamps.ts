/*
 * Lets the player draw lines on the physics layer, drops the ball at a button press and judges it
 * by what it touches.
 */
import { Graphics } from '#engine';
import { Body, type Collider } from '#engine/physics';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { PlainLevel } from './PlainLevel.ts';

/** Drawn lines stay where they are, and the sun rolls down them. */
export class LevelRamps extends WithNodes('LevelRamps', PlainLevel) {
  hasMoreOpportunitiesPlay = false;

  init_onReady(): void {
    this.initPhysicalWorld();
    this.path_graphics = this.ink.getComponent(Graphics)!;
    this.drawn_physics_line_2({ main_layer: this.level_mainLayer });
    // Gravity takes hold of the ball only when its body turns dynamic.
    this.btnDrop.on('click', () => (this.ball.getComponent(Body)!.type = 'dynamic'));
    this.ball.on('contact-begin', (_, __, { node }: Collider) => {
      // Touching the drawn line is part of the way down, and contacts after the verdict are
      // ignored.
      if (this.gameOver || node === this.ink) return;
      if (node === this.basket) this.winOverEvent(1, node);
      else this.loseOver(1, this.ball);
    });
  }
}
