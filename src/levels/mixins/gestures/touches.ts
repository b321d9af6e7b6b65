import type { Component, Node, Point, Touch, TouchEvent } from '#engine';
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

const answered = new WeakSet<Touch>();
/** Somebody has carried something with this finger, or has taken it for a tap, a slide … */
export const isAnswered = ({ touch }: TouchEvent): boolean => answered.has(touch);

export interface Listeners {
  stopPropagation?: boolean;
  useCapture?: boolean;
  /** The first finger has the node to itself until it leaves. */
  isHeld?: boolean;
  start?: Heard;
  move?: Heard;
  /** The finger left, or was taken away: this only tidies up. */
  release?: Heard;
  /** After that, if the finger still counts. False is a miss. */
  judge?: (event: TouchEvent) => unknown;
  /** The same, for one that left inside the node. */
  end?: Heard;
  /** It was a miss, or the finger no longer counts. */
  missed?: Heard;
}

export const listen = (
  node: Node,
  { stopPropagation, useCapture, isHeld, start, move, release, judge, end, missed }: Listeners,
): void => {
  let holder: Touch | null = null;
  const on = (phase: string, heard: Heard) =>
    node.on(`touch-${phase}${useCapture ? '-capture' : ''}`, (event: TouchEvent) => {
      if (stopPropagation) event.stopPropagation();
      if (phase === 'start' && !holder?.isDown) holder = event.touch;
      if (!isHeld || event.touch === holder) heard(event);
    });
  const leave = (event: TouchEvent, end?: Heard) => {
    release?.(event);
    const counts = !event.touch.isSpent && judge?.(event) !== false;
    if (isHeld || (counts && (judge ?? end))) answered.add(event.touch);
    if (counts) end?.(event);
    else missed?.(event);
  };
  on('start', event => start?.(event));
  on('move', event => event.touch.isSpent || move?.(event));
  on('end', event => leave(event, end));
  on('cancel', event => leave(event));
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
  if (host.gameOver) return;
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
