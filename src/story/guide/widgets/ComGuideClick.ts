/*
 * Runs two loops side by side, one turning the hand and one widening and fading the ring. Both
 * start when the component is enabled and end when it is disabled, and all changes go through
 * pose.
 */
import { animate, forever, type Node, type Point, type Step, set, settings, stopAnimations, to } from '#engine';
import { BaseComponent } from '#framework';

/**
 * What still runs on the part is stopped before the look is set, or it would write over it.
 * Without a move the part stays at rest.
 */
const pose = (part: Node | null, look: Partial<Node>, move?: Step): void => {
  if (!part) return;
  stopAnimations(part);
  Object.assign(part, look);
  if (move) animate(part, move);
};

/** A finger that taps over a pulsing ring, for as long as it shows. */
export class ComGuideClick extends BaseComponent {
  static settings = settings('handUpAngle', 'handDownAngle', { guidHandIcon: 'node', guideCircle: 'node' });
  guidHandIcon: Node | null = null;
  guideCircle: Node | null = null;
  handUpAngle = 0;
  handDownAngle = 0;

  onEnable(): void {
    this.playAnim();
  }
  onDisable(): void {
    this.stopAnim();
  }

  playAnim(): void {
    this.playHandClickAnim();
    this.playCircleAnim();
  }
  playHandClickAnim(): void {
    // Down 0.65 and up 0.35 make 1 second, the length of the ring's pulse, so the two keep time.
    const tap = forever(to(0.65, { angle: this.handDownAngle }), to(0.35, { angle: this.handUpAngle }));
    pose(this.guidHandIcon, { active: true, angle: this.handUpAngle }, tap);
  }
  playCircleAnim(): void {
    const pulse = forever(set({ opacity: 255, scale: 1 }), to(1, { opacity: 0, scale: 1.5 }, 'sineOut'));
    pose(this.guideCircle, { active: true, scale: 1 }, pulse);
  }

  stopAnim(): void {
    this.resetHandState();
    this.resetCircleState();
  }
  resetHandState(): void {
    pose(this.guidHandIcon, { active: false, angle: this.handUpAngle });
  }
  resetCircleState(): void {
    pose(this.guideCircle, { active: false, scale: 1 });
  }
}

/** The same hand for a screen that places it itself. */
export class ComGuideClickExtendPos extends ComGuideClick {
  handDownAngle = 15;

  playGuideAnimWithWorldPos(world: Point): void {
    this.playGuideAnim(this.node.parent!.toLocal(world));
  }
  playGuideAnim(position: Point = { x: 0, y: 0 }): void {
    // Enabling may already have started the loops; the playAnim below replaces them and does not
    // add a second pair.
    this.node.active = true;
    this.node.position = position;
    this.playAnim();
  }
  hideGuideAnim(): void {
    this.node.active = false;
  }
  stopGuideAnim(): void {
    this.stopAnim();
    // stopAnim has hidden the hand too; shown again, it stands still at handUpAngle, without the
    // ring.
    if (this.guidHandIcon) this.guidHandIcon.active = true;
  }
}
