import { animate, to } from './animate.ts';
import type { Point } from './geometry.ts';
import { loop } from './loop.ts';
import { Node } from './node.ts';
import { screen } from './screen.ts';

/** So many CSS pixels a real finger may tremble before it counts as moving. */
const tremble = 10;

type Phase = 'start' | 'move' | 'end' | 'cancel';
const phases: Phase[] = ['start', 'move', 'end', 'cancel'];
const names = phases.flatMap(phase => [`touch-${phase}`, `touch-${phase}-capture`]);

/** One finger from its press to its release; all points are in the world. */
export class Touch {
  readonly start: Point;
  previous: Point;
  current: Point;
  isDown = true;
  /** The nodes it belongs to: the topmost that took it, and those over it that let it through. */
  owners: Node[] = [];
  /** A view that scrolls keeps it for good. */
  isTaken = false;
  /** Input was blocked while it was down: what it holds can still be tidied up, but counts for nothing. */
  isSpent = false;
  /** Given to one node by code, wherever that lies. */
  readonly isDirect: boolean;

  constructor(point: Point, isDirect = false) {
    this.start = this.previous = this.current = point;
    this.isDirect = isDirect;
  }

  get delta(): Point {
    return { x: this.current.x - this.previous.x, y: this.current.y - this.previous.y };
  }

  moveTo(point: Point): this {
    if (!this.isDown) return this;
    this.previous = this.current;
    this.current = point;
    tell(this, () => 'move');
    return this;
  }
  /** Ends it where it is: a node hears its end inside, its cancel outside. */
  release(): void {
    this.#finish(owner => (this.isDirect || covers(owner, this.current) ? 'end' : 'cancel'));
  }
  cancel(): void {
    this.#finish(() => 'cancel');
  }
  #finish(phase: (owner: Node) => Phase): void {
    if (!this.isDown) return;
    this.isDown = false;
    this.previous = this.current;
    tell(this, phase);
    touch.down = touch.down.filter(other => other !== this);
  }
}

/** What listeners to "touch-start", "touch-move", "touch-end" and "touch-cancel" get, and those to "touch-start-capture" … */
export class TouchEvent {
  readonly touch: Touch;
  /** Every finger on the screen. */
  readonly touches: readonly Touch[];
  /** The node that the touch belongs to. */
  readonly target: Node;
  currentTarget: Node;
  isStopped = false;

  constructor(touch: Touch, touches: readonly Touch[], target: Node) {
    this.touch = touch;
    this.touches = touches;
    this.target = this.currentTarget = target;
  }

  /** No further ancestor hears of it; in the capture phase the target doesn't either. */
  stopPropagation(): void {
    this.isStopped = true;
  }

  /** For views that scroll: what held the touch inside gets its cancel, the rest of the touch is the view's alone. */
  takeOver(): boolean {
    const { touch, currentTarget: view } = this;
    if (touch.isTaken) return touch.owners.includes(view);
    touch.isTaken = true;
    const inside = touch.owners.filter(owner => isInside(owner, view));
    touch.owners = [...touch.owners.filter(owner => owner !== view && !inside.includes(owner)), view];
    tell(touch, () => 'cancel', inside, view);
    this.isStopped = true;
    return true;
  }
}

export interface WheelEvent {
  point: Point;
  /** 120 a notch, up and right. */
  scrollX: number;
  scrollY: number;
}

class TouchInput {
  /** Every finger on the screen. */
  down: readonly Touch[] = [];
  /** Shows the visible area and takes the real fingers. */
  element: HTMLElement | null = null;

  /** What is held now no longer counts. */
  spend(): void {
    for (const finger of this.down) finger.isSpent = true;
  }

  /** Puts a finger down; with a node the touch is that node's, whatever lies above. */
  press(point: Point, node?: Node): Touch {
    const touch = new Touch(point, !!node);
    this.down = [...this.down, touch];
    const heard = new Heard();
    for (const hit of node ? [node] : listeners(point)) {
      if (!isAwake(hit)) continue;
      tell(touch, () => 'start', [hit], null, heard);
      if (touch.isTaken) break;
      touch.owners.push(hit);
      // asked afterwards: the node may decide while it hears of the start
      if (!hit.letsTouchesThrough) break;
    }
    return touch;
  }

  /** A tap on the middle of a node, or on a point: what lies on top there gets it. */
  tap(at: Node | Point): Touch {
    const touch = this.press(at instanceof Node ? middleOf(at) : at);
    touch.release();
    return touch;
  }

  /** From one place to another, at once or over some seconds of frames. */
  drag(from: Node | Point, target: Node | Point, seconds = 0): Touch {
    const end = target instanceof Node ? middleOf(target) : target;
    const touch = this.press(from instanceof Node ? middleOf(from) : from);
    const finger = {
      get point() {
        return touch.current;
      },
      set point(point: Point) {
        touch.moveTo(point);
      },
    };
    if (seconds) animate(finger, to(seconds, { point: end }), () => touch.release());
    else touch.moveTo(end).release();
    return touch;
  }

  /** The node on top that listens to touches there or to the wheel, or the next one around it that hears the wheel. */
  wheel(event: WheelEvent): void {
    let node: Node | null = listeners(event.point, ['wheel', ...names])[0] ?? null;
    while (node && !node.listens('wheel')) node = node.parent;
    node?.emit('wheel', event);
  }

  /** Takes the real fingers, and the mouse, of the element that shows the visible area. */
  listenTo(element: HTMLElement): void {
    this.element = element;
    const fingers = new Map<number, { touch: Touch; x: number; y: number; isHeld: boolean }>();
    const end = (event: PointerEvent, how: 'release' | 'cancel') => {
      fingers.get(event.pointerId)?.touch[how]();
      fingers.delete(event.pointerId);
    };
    element.style.touchAction = 'none';
    element.addEventListener('pointerdown', event => {
      if (event.button) return;
      element.setPointerCapture(event.pointerId);
      fingers.set(event.pointerId, {
        touch: this.press(worldPoint(event)),
        x: event.clientX,
        y: event.clientY,
        isHeld: true,
      });
    });
    element.addEventListener('pointermove', event => {
      const finger = fingers.get(event.pointerId);
      if (!finger) return;
      finger.isHeld &&= Math.hypot(event.clientX - finger.x, event.clientY - finger.y) <= tremble;
      if (!finger.isHeld) finger.touch.moveTo(worldPoint(event));
    });
    element.addEventListener('pointerup', event => end(event, 'release'));
    element.addEventListener('pointercancel', event => end(event, 'cancel'));
    element.addEventListener('lostpointercapture', event => end(event, 'cancel'));
    element.addEventListener(
      'wheel',
      event => {
        event.preventDefault();
        // a notch is 100 pixels or 3 lines
        const notch = event.deltaMode ? 40 : 1.2;
        this.wheel({ point: worldPoint(event), scrollX: event.deltaX * notch, scrollY: -event.deltaY * notch });
      },
      { passive: false },
    );
  }
}

export const touch = new TouchInput();

const worldPoint = ({ offsetX, offsetY }: MouseEvent): Point => ({
  x: offsetX / screen.scale,
  y: screen.height - offsetY / screen.scale,
});

/** The middle of a node's own box, in the world. */
export const middleOf = (node: Node): Point => {
  const { x, y, width, height } = node.ownBox;
  return node.toWorld({ x: x + width / 2, y: y + height / 2 });
};

/** Who has heard of an event already: a node hears it once, however many nodes below share the touch. */
class Heard {
  capture = new Set<Node>();
  own = new Set<Node>();
}

/** Tells each owner: its ancestors on the way down, itself, its ancestors on the way up. */
const tell = (
  finger: Touch,
  phase: (owner: Node) => Phase,
  owners?: Node[],
  below: Node | null = null,
  heard = new Heard(),
): void => {
  for (const owner of owners ?? finger.owners) {
    // a view may have taken the touch over meanwhile
    if (!isAwake(owner) || (!owners && !finger.owners.includes(owner))) continue;
    const name = `touch-${phase(owner)}`;
    const event = new TouchEvent(finger, touch.down, owner);
    const emit = (node: Node, name: string, told: Set<Node>) => {
      if (told.has(node) || !node.listens(name)) return;
      told.add(node);
      event.currentTarget = node;
      node.emit(name, event);
    };
    const above: Node[] = [];
    for (let node = owner.parent; node && node !== below; node = node.parent) above.push(node);
    for (const node of [...above].reverse()) if (!event.isStopped) emit(node, `${name}-capture`, heard.capture);
    if (event.isStopped) continue;
    emit(owner, `${name}-capture`, heard.capture);
    emit(owner, name, heard.own);
    for (const node of above) if (!event.isStopped) emit(node, name, heard.own);
  }
};

const isInside = (node: Node, outer: Node): boolean => {
  for (let parent = node.parent; parent; parent = parent.parent) if (parent === outer) return true;
  return false;
};

const isAwake = (node: Node): boolean => {
  for (let at: Node | null = node; at; at = at.parent) if (!at.isTouchable) return false;
  return node.activeInHierarchy;
};

/** Inside the node's own box, and not hidden by a mask. */
const covers = (node: Node, point: Point): boolean => {
  const local = node.toLocal(point);
  const { x, y, width, height } = node.ownBox;
  if (!(local.x >= x && local.x < x + width && local.y >= y && local.y < y + height)) return false;
  for (let at: Node | null = node; at; at = at.parent)
    for (const component of at.components)
      if (component.enabled && 'shows' in component && !(component.shows as (point: Point) => boolean)(point))
        return false;
  return true;
};

/** The nodes that listen there, the topmost first. */
const listeners = (point: Point, to = names): Node[] => {
  const found: Node[] = [];
  const visit = (node: Node) => {
    if (!node.active || !node.isTouchable) return;
    for (let i = node.children.length; i--; ) visit(node.children[i]);
    if (to.some(name => node.listens(name)) && covers(node, point)) found.push(node);
  };
  visit(loop.root);
  return found;
};
