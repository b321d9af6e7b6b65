/*
 * Moves an appraiser up and down and shows his speech bubble, chaining the delays so that figure
 * and bubble follow each other.
 */
import { animate, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BaseComponent, LabelUtils } from '#framework';

const rise = 100;

/** An appraiser, who gets up to speak. Times are in seconds. */
export class OldStuffRole extends BaseComponent {
  declare dd: Nodes<'OldStuffRole'>;

  #homeY = 0;

  onStart(): void {
    this.autoSearchNode();
    // The resting height, to which both moves refer, so repeated turns do not drift.
    this.#homeY = this.node.y;
  }
  act(animation: 'idle' | 'praise' | 'doubt' | 'mock'): void {
    this.dd.ske.getComponent(TrackSkeleton)!.setAnimation(animation, true);
  }

  talk(text: string, done?: () => void): void {
    this.dd.talkBg.active = true;
    this.dd.talkBg.scale = 1;
    LabelUtils.setString(this.dd.labTalk, text);
    done?.();
  }
  outTalk(move: number, text: string, pop: number, hold: number, done: () => void): void {
    this.talk(text);
    // Undoes the full scale that talk has just set, so the bubble can grow.
    this.dd.talkBg.scale = 0;
    animate(this.node, to(move, { y: this.#homeY + rise }, 'quadIn'));
    // The bubble waits until he is up; done comes after move + pop + hold.
    animate(this.dd.talkBg, move, to(pop, { scale: 1 }, 'quadIn'), hold, done);
  }
  talkBack(text: string, hold: number, shrink: number, move: number, done: () => void): void {
    this.talk(text);
    animate(this.dd.talkBg, hold, to(shrink, { scale: 0 }, 'quadIn'));
    // He sinks only once the bubble has shrunk.
    animate(this.node, hold + shrink, to(move, { y: this.#homeY }, 'quadIn'), () => {
      this.dd.talkBg.active = false;
      this.act('idle');
      done();
    });
  }
}
