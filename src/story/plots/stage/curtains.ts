/*
 * Covers the stage while scenes change, by a fading page or a closing iris, and can show a
 * sentence meanwhile. Both kinds are shown, call back when covered, and are then hidden. The iris
 * also has to cope with being told to open before it has closed, which it does by keeping the
 * request until the closing ends.
 */
import { animate, Component, type Node, screen, settings, stopAnimations, to } from '#engine';
import { typeOut, typingPace, write } from './ComBubbleText.ts';
import type { Done } from './configs.ts';
import { StoryPlotActionUtils } from './StoryPlotActionUtils.ts';

/** Hides the stage between two scenes, and may bear a sentence. */
export abstract class Curtain extends Component {
  static settings = settings({ bockInputNode: 'node', labTextNode: 'node' });

  bockInputNode!: Node;
  labTextNode: Node | null = null;

  initCorssSceneData(): void {
    this.node.active = false;
  }
  abstract showCrossSceneAnim(seconds?: number, done?: Done): void;
  abstract hideCrossSceneAnim(seconds?: number, delay?: number, done?: Done): void;

  /** `wait` counts from now, however long the typing takes. */
  showLabBlackText(text: string, isTyped = false, wait = 0, done?: Done): void {
    // A curtain without a label ignores the text, and `done` isn't called.
    if (!this.labTextNode) return;
    if (isTyped) typeOut(this.labTextNode, text, typingPace);
    else write(this.labTextNode, text);
    this.scheduleOnce(() => done?.(), wait);
  }
}

/** A dark page that fades. */
export class ComAnimBlackFadeInOut extends Curtain {
  showCrossSceneAnim(seconds = 0.15, done?: Done): void {
    StoryPlotActionUtils.showRoleAnimWithOpacity(this.node, seconds, 0, 255, done);
  }
  hideCrossSceneAnim(seconds = 0.15, delay = 0.12, done?: Done): void {
    StoryPlotActionUtils.playFadeOutAnim(this.node, seconds, delay, done);
  }
}

/** An iris that closes and opens. */
export class ComAnimBlackHole extends Curtain {
  #isClosing = false;
  /** An opening that was asked for while it closed. */
  #waiting: Done | null = null;

  get #hole(): Node {
    return this.node.find('blackHole')!;
  }
  /**
   * A screen's diagonal is at most about 1.42 times its longer side, so 1.5 times reaches past the
   * corners. 1920 by 1080 gives a side of 2880.
   */
  get #open() {
    const side = 1.5 * Math.max(screen.width, screen.height);
    return { width: side, height: side };
  }

  initCorssSceneData(): void {
    this.stopBlackHodeAnim();
  }
  showCrossSceneAnim(seconds = 0.15, done?: Done): void {
    this.stopBlackHodeAnim();
    this.node.active = this.#hole.active = this.bockInputNode.active = this.#isClosing = true;
    animate(this.#hole, to(seconds, { width: 0, height: 0 }, 'sineOut'), () => {
      // Cleared before the waiting request runs, or that request would find the iris still closing
      // and queue itself again.
      this.#isClosing = false;
      done?.();
      this.#waiting?.();
    });
  }
  hideCrossSceneAnim(seconds = 0.15, delay = 0.12, done?: Done): void {
    // The kept request drops its delay, as the wait for the closing has taken its place. A later
    // request replaces an earlier one.
    this.#waiting = this.#isClosing ? () => this.hideCrossSceneAnim(seconds, 0, done) : null;
    if (this.#waiting) return;
    this.node.active = this.#hole.active = true;
    stopAnimations(this.#hole);
    // Touches come back halfway through the opening: with 0.5 s and a delay of 0.2 s, after 0.45
    // s.
    animate(this.#hole, delay + seconds / 2, () => (this.bockInputNode.active = false));
    animate(this.#hole, delay, to(seconds, this.#open, 'sineOut'), () => {
      this.stopBlackHodeAnim();
      done?.();
    });
  }
  stopBlackHodeAnim(): void {
    // Running animations must stop first, or they would go on resizing the hole after it has been
    // set to its open size.
    stopAnimations(this.#hole);
    Object.assign(this.#hole, this.#open);
    this.#waiting = null;
    this.node.active = this.#hole.active = this.bockInputNode.active = this.#isClosing = false;
  }
}
