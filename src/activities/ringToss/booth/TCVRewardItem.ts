/*
 * Animates one box: it pops up and sways, shows the ring's halves when a landing ring hit it, and
 * goes back to calm at the next touch or the play's end.
 */
import { animate, forever, Particles, to } from '#engine';
import { BaseComponent, RandomUtils } from '#framework';

/** A snowman: he sways while he waits, and laughs in the ring that caught him. */
export class TCVRewardItem extends BaseComponent {
  declare dd: Nodes<'TCVRewardItem'>;

  fload(): void {
    this.autoSearchNode();
    // The event reaches the whole booth, so a box looks for its own node among the hits.
    this.eventOn('ThrowCircleCircleStop', (hits, ring) => {
      if (hits.some(hit => hit.node === this.node)) this.#catch(ring.getColor());
    });
    this.eventOn('ThrowCircleTouchStart', () => this.#mark(false));
    this.eventOn('ThrowCirclePlayFinish', () => this.#mark(false));

    const { nodeHead, sprBox } = this.dd;
    // Random beats keep neighbours out of step; a beat of 1.2 s gives a pop-up of 0.3 s.
    const beat = RandomUtils.randFloat(1.1, 1.8);
    animate(nodeHead, forever(to(beat, { angle: 7 }, 'sineInOut'), to(beat, { angle: -7 }, 'sineInOut')));
    sprBox.scale = 0;
    animate(sprBox, to(beat / 4, { scale: 1 }, 'backOut'));
  }

  #catch(color: number): void {
    const { sprCircle1, sprCircle2, sprBox, burst } = this.dd;
    this.#mark(true);
    for (const half of [sprCircle1, sprCircle2]) {
      half.color = color;
      half.y = 90;
      animate(half, to(0.45, { y: 0 }, 'bounceOut'));
    }
    // The squash moves sprBox and the sway nodeHead, so neither disturbs the other.
    animate(sprBox, to(0.1, { scaleX: 1.1, scaleY: 0.86 }), to(0.4, { scaleX: 1, scaleY: 1 }, 'backOut'));
    burst.getComponent(Particles)!.restart();
  }
  #mark(isCaught: boolean): void {
    const { sprCircle1, sprCircle2, sprGlow, sprGlad, sprCalm } = this.dd;
    for (const node of [sprCircle1, sprCircle2, sprGlow, sprGlad]) node.active = isCaught;
    sprCalm.active = !isCaught;
  }
}
