import { animate, forever, type Node, repeat, type Step, settings, to } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';

/** Rests, then pulses to catch the eye, again and again. */
export class TimeSpaceScaleComp extends BaseComponent {
  static settings = settings('timeSpace', 'backTime', 'scaleFrom', 'scaleTo', 'scaleTime', 'scaleRepeatTime');

  /** Seconds of rest in each round. */
  timeSpace = 10;
  /** How much of the rest comes after the pulse. */
  backTime = 0;
  scaleFrom = 1;
  scaleTo = 1.1;
  /** Of each half of a pulse. */
  scaleTime = 0.5;
  scaleRepeatTime = 1;

  onStart(): void {
    this.pulse(this.node);
  }

  protected pulse(target: Node, before: Step = 0, after: Step = 0): void {
    const half = (scale: number) => to(this.scaleTime, { scale }, 'sineOut');
    animate(
      target,
      forever(
        this.timeSpace - this.backTime,
        before,
        repeat(this.scaleRepeatTime, half(this.scaleTo), half(this.scaleFrom)),
        after,
        this.backTime,
      ),
    );
  }
}

/** Begins when it is told to, and may speak meanwhile, in the node "bubble". */
export abstract class TimeSpaceScaleCompWithBubble extends TimeSpaceScaleComp {
  static settings = settings('isShowBubble', 'bubbleLabStr');

  isShowBubble = false;
  /** Its first "N" stands for a value. */
  bubbleLabStr = '';

  onStart(): void {}

  protected get target(): Node {
    return NodeUtils.seekC(this.node, 'layer') ?? this.node;
  }
  protected get bubble(): Node | null {
    return NodeUtils.seekC(this.node, 'bubble');
  }

  playAnim(): void {
    const bubble = this.isShowBubble ? this.bubble : null;
    const show = (active: boolean) => () => {
      if (bubble && this.isShowBubble) bubble.active = active;
    };
    this.pulse(this.target, show(true), show(false));
  }
  initBubble(isShown: boolean): void {
    this.isShowBubble = isShown;
    const { bubble } = this;
    if (!isShown && bubble) bubble.active = false;
  }
  setIsShowBubble(isShown: boolean): void {
    this.isShowBubble = isShown;
  }

  protected say(value: string, write: (label: Node, text: string) => void): void {
    const label = NodeUtils.seekC(this.bubble, 'bubbleLab');
    if (label)
      write(
        label,
        this.bubbleLabStr.replace('N', () => value),
      );
  }
}
