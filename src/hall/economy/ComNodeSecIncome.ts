/*
 * Puts a copy of a bubble node into the scene and ties it to the event that secIncomeEvent
 * selects. Each amount that arrives sets the bubble's text and visibility, and a change of
 * visibility starts or stops its animation. Without a moneyBubble nothing is set up.
 */
import { animate, copy, forever, type Node, settings, stopAnimations, to } from '#engine';
import { BaseComponent, type GBigNum, LabelUtils } from '#framework';

export const SecIncomeConst = {
  Type: { None: 0, MarketTotalSecInome: 1 },
  Config: [
    { type: 0, keyEvent: '' },
    { type: 1, keyEvent: 'MarketTotalSecInome' },
  ],
} as const;

/** A bubble that follows what a place earns, and breathes while that is something. */
export class ComNodeSecIncome extends BaseComponent {
  static settings = settings('secIncomeEvent', { moneyBubble: 'node', parentNode: 'node' });
  moneyBubble?: Node;
  parentNode?: Node;
  secIncomeEvent: number = SecIncomeConst.Type.None;
  #isBreathing = false;

  onStart(): void {
    if (!this.moneyBubble) return;
    // The copy sits at the origin of parentNode, or of this component's own node when that isn't
    // set.
    const bubble = Object.assign(copy(this.moneyBubble), { parent: this.parentNode ?? this.node, x: 0, y: 0 });
    // A type without an entry in Config gives undefined, and the bubble then gets no updates.
    const event = SecIncomeConst.Config.find(({ type }) => type === this.secIncomeEvent)?.keyEvent;
    if (event) this.eventOn(event, amount => this.#show(bubble, amount));
  }

  #show(bubble: Node, amount: GBigNum): void {
    bubble.active = amount.sign() > 0;
    LabelUtils.setString(bubble.find('labFishSecIncome')!, amount.formatString(1));
    // Without this return each new amount would restart the animation and make the bubble jump
    // back to full size.
    if (bubble.active === this.#isBreathing) return;
    this.#isBreathing = bubble.active;
    // The endless animation has to stop before the scale is reset, or it would go on changing it.
    stopAnimations(bubble);
    bubble.scale = 1;
    if (bubble.active) animate(bubble, forever(to(2.2, { scale: 0.6 }, 'smooth'), to(2.2, { scale: 1 }, 'smooth')));
  }
}
