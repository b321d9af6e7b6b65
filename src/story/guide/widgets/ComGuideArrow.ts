/*
 * Loops a slide on one node: playArrowAnim stops what runs and starts the rounds, and disabling
 * the component ends them and hides the arrow.
 */
import { animate, by, forever, type Node, type Point, set, settings, stopAnimations } from '#engine';
import { BaseComponent } from '#framework';

/** An arrow that slides one way again and again. */
export class ComGuideArrow extends BaseComponent {
  static settings = settings({ guideArrow: 'node' });
  guideArrow: Node | null = null;

  onDisable(): void {
    this.stopAnim();
  }

  playArrowAnim(position: Point, offset: Point, pause = 0.2, seconds = 0.65): void {
    const arrow = this.guideArrow;
    if (!arrow) return;
    stopAnimations(arrow);
    arrow.active = true;
    arrow.opacity = 0;
    // The moves are relative, so each round needs set first: with an offset of y 120 the second
    // round would otherwise start at 120, not 0.
    animate(arrow, forever(set({ position, opacity: 0 }), by(seconds, { position: offset, opacity: 255 }), pause));
  }
  stopAnim(): void {
    this.resetArrowState();
  }
  resetArrowState(): void {
    const arrow = this.guideArrow;
    if (!arrow) return;
    stopAnimations(arrow);
    arrow.position = { x: 0, y: 0 };
    arrow.active = false;
  }
}
