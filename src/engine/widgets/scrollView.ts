import { type Animation, animate, to } from '../animate.ts';
import { clock } from '../clock.ts';
import { Component, settings } from '../component.ts';
import type { EasingName } from '../easing.ts';
import type { Point } from '../geometry.ts';
import type { Node } from '../node.ts';
import type { Touch, TouchEvent, WheelEvent } from '../touch.ts';
import { Layout } from './layout.ts';

/** How far a finger goes before the view takes the touch from what it holds. */
const slop = 10;
const glideSeconds = 1.5;
const bounceSeconds = 0.4;
/** How far a glide may shoot over the end. */
const overshoot = 80;

/**
 * Moves its content under the finger, with inertia and a bounce at the ends. The content's parent is the window through
 * which it is seen. Its node emits "scrolling" with every move, "bounce-top", "bounce-bottom", "bounce-left" and
 * "bounce-right" when it lets go beyond an end, and "scroll-ended" when it comes to rest.
 */
export class ScrollView extends Component {
  static settings = settings('horizontal', 'vertical', 'inertia', 'elastic', { content: 'node' });

  horizontal = false;
  vertical = true;
  inertia = true;
  elastic = true;
  content: Node | null = null;

  #finger: Touch | null = null;
  #isDragged = false;
  /** Where the content would be without the pull of the ends when the finger came down. */
  #from: Point = { x: 0, y: 0 };
  #trail: { time: number; offset: Point }[] = [];
  #motion: { animation: Animation; target: Point } | null = null;

  onLoad(): void {
    this.content ??= this.node.find('content');
  }
  onEnable(): void {
    const { node, content } = this;
    if (!content) return;
    node.on('touch-start-capture', this.#start, this);
    node.on('touch-move-capture', this.#move, this);
    node.on('touch-end-capture', this.#end, this);
    node.on('touch-cancel-capture', this.#end, this);
    node.on('wheel', this.#wheel, this);
    content.on('size-changed', this.fit, this);
    content.parent!.on('size-changed', this.fit, this);
    this.fit();
  }
  onDisable(): void {
    this.node.offReceiver(this);
    this.content?.offReceiver(this);
    this.content?.parent?.offReceiver(this);
    this.stop();
    this.#finger = null;
    this.#isDragged = false;
  }

  get isMoving(): boolean {
    return this.#isDragged || !!this.#motion;
  }

  /** How far the content has been moved left and up from where its left top lies in the window's. */
  get offset(): Point {
    const content = this.content!;
    const own = content.ownBox;
    const view = content.parent!.ownBox;
    return {
      x: view.x - content.x - own.x * content.scaleX,
      y: content.y + (own.y + own.height) * content.scaleY - view.y - view.height,
    };
  }
  set offset({ x, y }: Point) {
    const { offset } = this;
    if (Math.abs(x - offset.x) + Math.abs(y - offset.y) < 1e-6) return;
    this.content!.x += offset.x - x;
    this.content!.y += y - offset.y;
    this.node.emit('scrolling', this);
  }
  get maxOffset(): Point {
    const { x, y } = this.#room();
    return { x: Math.max(0, x), y: Math.max(0, y) };
  }

  /** How much larger the content is than the window. */
  #room(): Point {
    const content = this.content!;
    content.getComponent(Layout)?.refresh();
    const view = content.parent!;
    return { x: content.width * content.scaleX - view.width, y: content.height * content.scaleY - view.height };
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ x: this.offset.x, y: 0 }, seconds);
  }
  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ x: this.offset.x, y: this.maxOffset.y }, seconds);
  }
  /** Within the content's ends. */
  scrollToOffset(offset: Point, seconds = 0): void {
    this.stop();
    const target = this.#within(offset);
    if (seconds > 0) this.#glide(target, seconds);
    else this.offset = target;
  }

  stop(): void {
    this.#motion?.animation.stop();
    this.#motion = null;
  }

  #glide(target: Point, seconds: number, ease: EasingName = 'quintOut'): void {
    this.stop();
    const animation = animate(this, to(seconds, { offset: target }, ease), () => {
      this.#motion = null;
      this.#settle();
    });
    this.#motion = { animation, target };
  }

  /** Called when the finger leaves, with the speed in units a second. */
  protected release(speed: Point): void {
    const { offset } = this;
    const end = this.#within(offset);
    const fast = Math.max(Math.abs(speed.x), Math.abs(speed.y));
    if (!this.inertia || fast < 60 || Math.abs(end.x - offset.x) + Math.abs(end.y - offset.y) > 0.01) {
      this.#settle();
      return;
    }
    // the curve of the glide begins with the finger's own speed
    const far = { x: offset.x + (speed.x * glideSeconds) / 5, y: offset.y + (speed.y * glideSeconds) / 5 };
    const reach = this.#within(far);
    const over = (excess: number) => (this.elastic ? Math.min(overshoot, Math.max(-overshoot, excess * 0.15)) : 0);
    const target = { x: reach.x + over(far.x - reach.x), y: reach.y + over(far.y - reach.y) };
    const way = Math.max(Math.abs(target.x - offset.x), Math.abs(target.y - offset.y));
    if (way < 1) this.#settle();
    else this.#glide(target, Math.min(glideSeconds, Math.max(0.15, (5 * way) / fast)));
  }

  /** Puts the content back between its ends when sizes have changed. */
  protected fit(): void {
    if (!this.isMoving) this.offset = this.#within(this.offset);
  }

  #within({ x, y }: Point): Point {
    const max = this.maxOffset;
    return {
      x: this.horizontal ? Math.min(max.x, Math.max(0, x)) : this.offset.x,
      y: this.vertical ? Math.min(max.y, Math.max(0, y)) : this.offset.y,
    };
  }

  /** Back to the end that it has been pulled over, or to rest. */
  #settle(): void {
    const { offset } = this;
    const end = this.#within(offset);
    const [x, y] = [offset.x - end.x, offset.y - end.y];
    if (Math.abs(x) + Math.abs(y) < 0.01) {
      this.node.emit('scroll-ended', this);
      return;
    }
    this.#glide(end, bounceSeconds, 'cubicOut');
    if (y) this.node.emit(y < 0 ? 'bounce-top' : 'bounce-bottom', this);
    if (x) this.node.emit(x < 0 ? 'bounce-left' : 'bounce-right', this);
  }

  #start(event: TouchEvent): void {
    if (this.#finger?.isDown) return;
    this.#finger = event.touch;
    const { offset } = this;
    if (this.#motion) {
      const { target } = this.#motion;
      // a finger on a list that visibly moves stops it and taps nothing
      if (Math.abs(target.x - offset.x) + Math.abs(target.y - offset.y) > slop) this.#isDragged = event.takeOver();
      this.stop();
    }
    const end = this.#within(offset);
    this.#from = { x: 2 * offset.x - end.x, y: 2 * offset.y - end.y };
    this.#trail = [];
  }

  #move(event: TouchEvent): void {
    if (event.touch !== this.#finger) return;
    const view = this.content!.parent!;
    const start = view.toLocal(event.touch.start);
    const now = view.toLocal(event.touch.current);
    const [x, y] = [start.x - now.x, now.y - start.y];
    if (!this.#isDragged) {
      const alongX = this.horizontal && Math.abs(x) > slop && (this.vertical || Math.abs(x) > Math.abs(y));
      const alongY = this.vertical && Math.abs(y) > slop && (this.horizontal || Math.abs(y) >= Math.abs(x));
      if (!(alongX || alongY) || !event.takeOver()) return;
      this.#isDragged = true;
    }
    const wanted = { x: this.#from.x + x, y: this.#from.y + y };
    const end = this.#within(wanted);
    const room = this.#room();
    const pulled = (axis: 'x' | 'y', isFree: boolean) =>
      // a content that is smaller than its window has nothing to pull
      end[axis] + (isFree && this.elastic && room[axis] >= 0 ? (wanted[axis] - end[axis]) / 2 : 0);
    this.offset = { x: pulled('x', this.horizontal), y: pulled('y', this.vertical) };
    const time = clock.elapsed();
    // a slow device may have less than two moves in that time
    this.#trail = [
      ...this.#trail.filter((step, i, all) => time - (all[i + 1] ?? step).time < 100),
      { time, offset: this.offset },
    ];
  }

  #end(event: TouchEvent): void {
    if (event.touch !== this.#finger) return;
    this.#finger = null;
    if (!this.#isDragged) {
      this.fit();
      return;
    }
    this.#isDragged = false;
    const first = this.#trail[0];
    const last = this.#trail.at(-1);
    const time = clock.elapsed();
    const seconds = first ? (time - first.time) / 1000 : 0;
    // a finger that rested before it left throws nothing
    const isThrown = last && seconds > 0 && time - last.time < 100;
    this.release(
      isThrown
        ? { x: (last.offset.x - first.offset.x) / seconds, y: (last.offset.y - first.offset.y) / seconds }
        : { x: 0, y: 0 },
    );
  }

  #wheel({ scrollX, scrollY }: WheelEvent): void {
    const { x, y } = this.offset;
    const across = this.vertical ? scrollX : scrollX - scrollY;
    this.scrollToOffset({ x: x + across, y: y - scrollY });
  }
}
