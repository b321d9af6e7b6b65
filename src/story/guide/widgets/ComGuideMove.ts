/*
 * Moves its own node from start to end, then hides its finger and shows handNode there. Disabling
 * it at any moment stops the trip and hides finger, hand and mask, so the next playAnim begins
 * from a known state.
 */
import { animate, type Node, type Point, settings, stopAnimations, to } from '#engine';
import { BaseComponent } from '#framework';

const away = { x: -2048, y: -2048 };

const put = (node: Node | null, active: boolean, position?: Point): void => {
  if (!node) return;
  if (position) node.position = position;
  node.active = active;
};

/** A finger that travels to its target, where another hand takes over. That hand and the mask are its siblings. */
export class ComGuideMove extends BaseComponent {
  static settings = settings({ guidHandIcon: 'node', handNode: 'node', maskNode: 'node' });
  guidHandIcon: Node | null = null;
  handNode: Node | null = null;
  maskNode: Node | null = null;
  #rest: Point = away;

  onDisable(): void {
    this.stopAnim();
  }

  playAnim(start: Point, end: Point, seconds: number, showsMask = false): void {
    // Kept so that a reset puts the node back at the start of its latest trip.
    this.#rest = start;
    this.playMoveAnim(start, end, seconds);
    this.playMaskAnim(end, showsMask);
  }
  playMoveAnim(start: Point, end: Point, seconds: number): void {
    this.node.position = start;
    put(this.guidHandIcon, true);
    // The end serves the node, the hand and the mask alike because siblings share one parent's
    // coordinates. GuideView gives distance / 600 as the time: an end at (300, 400) is 500 away
    // and takes about 0.83 seconds.
    animate(this.node, to(seconds, { position: end }), () => {
      put(this.guidHandIcon, false);
      put(this.handNode, true, end);
    });
  }
  playMaskAnim(end: Point, shows: boolean): void {
    if (shows) put(this.maskNode, true, end);
  }
  stopAnim(): void {
    this.resetHandState();
    this.resetMaskState();
  }
  resetHandState(): void {
    stopAnimations(this.node);
    put(this.node, false, this.#rest);
    put(this.guidHandIcon, false);
    put(this.handNode, false);
  }
  resetMaskState(): void {
    put(this.maskNode, false, away);
  }
}
