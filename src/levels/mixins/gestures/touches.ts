import { type Component, type Node, type Point, type Touch, type TouchEvent, touch } from '#engine';
import { AudioManager, AudioName, Log } from '#framework';

declare global {
  /** What gestures note on the nodes that they are bound to. */
  interface NodeData {
    /** Where it lay when it was bound. */
    startPos?: Point;
    isNotMove?: boolean;
    isNotJudge?: boolean;
    isNotRotate?: boolean;
    isRotationRight?: boolean;
    /** The finger that turns it. */
    validTouch?: Touch | null;
    isRubOver?: boolean;
    isScaleOver?: boolean;
    isSplitOver?: boolean;
    isPinchOver?: boolean;
    isSlideOver?: boolean;
    isSlideTwoFinger?: boolean;
    tapIsWin?: boolean;
    tapCount_RUSK?: number;
    /** In puzzles of many pieces: a tap has taken this one. */
    isClick?: boolean;
  }
}

/** What gestures need of the level, or the board, that they are mixed into. */
export interface GestureHost extends Component {
  gameOver: boolean;
  win(delay?: number): void;
  lose(delay?: number): void;
  showRightSprite(position: Point): void;
  showErrorSprite(position: Point): void;
}

export type Heard = (event: TouchEvent) => void;

/** What every gesture can be told. */
export interface Binding {
  /** By default the level's own node. */
  elementNode?: Node;
  stopPropagation?: boolean;
}

const spent = new WeakSet<Touch>();

/** The fingers that are down now score nothing more. */
export const spendFingers = (): void => {
  for (const finger of touch.down) spent.add(finger);
};
/** Input was blocked while this finger was down: its release may only tidy up. */
export const isSpent = (event: TouchEvent): boolean => spent.has(event.touch);

export interface Listeners {
  stopPropagation?: boolean;
  useCapture?: boolean;
  /** The first finger has the node to itself until it leaves. */
  isHeld?: boolean;
  start?: Heard;
  move?: Heard;
  /** The finger left inside the node. */
  end?: Heard;
  /** The finger left anywhere, or was taken away. */
  release?: Heard;
}

export const listen = (
  node: Node,
  { stopPropagation, useCapture, isHeld, start, move, end, release }: Listeners,
): void => {
  let holder: Touch | null = null;
  const on = (phase: string, heard: Heard) =>
    node.on(`touch-${phase}${useCapture ? '-capture' : ''}`, (event: TouchEvent) => {
      if (stopPropagation) event.stopPropagation();
      if (phase === 'start' && !holder?.isDown) holder = event.touch;
      if (!isHeld || event.touch === holder) heard(event);
    });
  on('start', event => start?.(event));
  on('move', event => isSpent(event) || move?.(event));
  on('end', event => (release ?? (isSpent(event) ? null : end))?.(event));
  on('cancel', event => release?.(event));
};

/** The finger never moved; the engine already holds back its trembling. */
export const isTap = ({ touch: { start, previous } }: TouchEvent): boolean =>
  start.x === previous.x && start.y === previous.y;

type Finger = Pick<Touch, 'start' | 'previous' | 'current'>;

/** The first two fingers. Only one of them moves in an event; the other has stood still. */
export const twoFingersOf = ({ touch: moved, touches }: TouchEvent): [Finger, Finger] | null => {
  const [a, b] = touches.map(one => (one === moved ? one : { ...one, previous: one.current }));
  return b ? [a, b] : null;
};

export const playClick = (): void => AudioManager.Instance.playEffectWX(AudioName.click);

export const markWrong = (host: GestureHost, world: Point): void => host.showErrorSprite(host.node.toLocal(world));

/** A cross under the finger, and the level is lost. */
export const loseAt = (host: GestureHost, event: TouchEvent): void => {
  if (host.gameOver || isSpent(event)) return;
  markWrong(host, event.touch.current);
  host.lose();
};

/** How gestures fail: with a click before it. */
export const fail = (host: GestureHost, event: TouchEvent): void => {
  if (!host.gameOver) playClick();
  loseAt(host, event);
};

/** Answers whether it was a tap. */
export const failIfTap = (host: GestureHost, event: TouchEvent): boolean => {
  if (!isTap(event)) return false;
  Log.pLog('点击');
  fail(host, event);
  return true;
};
