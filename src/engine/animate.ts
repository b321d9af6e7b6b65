import { Component } from './component.ts';
import { type Easing, type EasingName, easings } from './easing.ts';
import type { Point } from './geometry.ts';
import { guarded } from './log.ts';
import { Node } from './node.ts';

/** Takes the frame's time and answers what it left of it, or -1 while it goes on. */
type Run = (dt: number) => number;
type Action = { begin: (animation: Animation) => Run };
/** A number waits so many seconds, a function is called. */
export type Step = number | (() => void) | Action;
/** Numbers and points; what is called a colour is mixed by its channels. */
export type Props = Record<string, number | Point>;

export class Animation {
  readonly target: object;
  /** By which `stopAnimations` finds it. */
  tag: unknown;
  /** How fast its own time goes. */
  speed = 1;
  done = false;
  /** Puts right what an animation that is stopped halfway would leave behind. */
  restore: (() => void) | null = null;
  readonly #run: Run;

  constructor(target: object, step: Action) {
    this.target = target;
    this.#run = step.begin(this);
  }

  /** On a destroyed target it is over; on one that sleeps it waits. */
  get isRunning(): boolean {
    const { target } = this;
    if (target instanceof Node || target instanceof Component) {
      if (!target.isValid) this.done = true;
      return !this.done && (target instanceof Node ? target.activeInHierarchy : target.isRunning);
    }
    return !this.done;
  }

  step(dt: number): void {
    if (!this.isRunning) return;
    // one that throws is over, too
    let rest = 0;
    guarded('An animation', () => {
      rest = this.#run(dt * this.speed);
    });
    if (rest >= 0) this.done = true;
  }

  stop(): void {
    this.done = true;
    this.restore?.();
    this.restore = null;
  }
}

class Animations {
  #list: Animation[] = [];
  #ready = 0;

  /** Called when a frame begins: what is started during the frame moves from the next one on. */
  begin(): void {
    this.#ready = this.#list.length;
  }

  step(dt: number): void {
    for (let i = 0; i < this.#ready; i++) this.#list[i].step(dt);
    if (this.#list.some(animation => animation.done)) this.#list = this.#list.filter(animation => !animation.done);
  }

  add(animation: Animation): Animation {
    this.#list.push(animation);
    return animation;
  }

  stop(test: (animation: Animation) => boolean): void {
    for (const animation of this.#list) if (!animation.done && test(animation)) animation.stop();
  }
}

export const animations = new Animations();

/** Plays the steps one after the other, from the next frame on. */
export const animate = (target: object, ...steps: Step[]): Animation =>
  animations.add(new Animation(target, sequence(...steps)));

/** Ends what runs on the target, or only what bears the tag; its last steps are not called. */
export const stopAnimations = (target: object, tag?: unknown): void =>
  animations.stop(animation => animation.target === target && (tag === undefined || animation.tag === tag));

/** Goes on over so many seconds; `show` gets 0 to 1, and exactly 1 once, at the end. */
const over = (seconds: number, start: (target: any, animation: Animation) => (t: number) => void): Action => ({
  begin: animation => {
    let passed = 0;
    let show: ((t: number) => void) | null = null;
    return dt => {
      show ??= start(animation.target, animation);
      passed += dt;
      // sums of frame times miss a round second by a hair
      const rest = passed - seconds;
      show(rest >= -1e-9 ? 1 : passed / seconds);
      return rest >= -1e-9 ? Math.max(0, rest) : -1;
    };
  },
});

const mixed = (from: number, to: number, t: number): number => (t === 1 ? to : from + (to - from) * t);
const channel = (from: number, to: number, t: number, shift: number): number =>
  Math.min(255, Math.max(0, Math.round(mixed((from >> shift) & 255, (to >> shift) & 255, t)))) << shift;

type Setter = (value: unknown) => void;
/** What a class does when its objects are given this property. */
const setterOf = (object: object, name: string): Setter | undefined => {
  const own = Object.getOwnPropertyDescriptor(object, name);
  const parent = Object.getPrototypeOf(object);
  return own ? own.set : parent && setterOf(parent, name);
};

const tween = (seconds: number, props: Props, ease: EasingName | Easing, isRelative: boolean): Action =>
  over(seconds, target => {
    const curve = typeof ease === 'string' ? easings[ease] : ease;
    const shows = Object.entries(props).map(([name, value]) => {
      const from = target[name];
      // called by itself it takes a fraction of the time of a write by a name that varies
      const setter = setterOf(target, name);
      const write: Setter = setter ? value => setter.call(target, value) : value => (target[name] = value);
      if (typeof value === 'object') {
        const end = isRelative ? { x: from.x + value.x, y: from.y + value.y } : { x: value.x, y: value.y };
        return (t: number) => write({ x: mixed(from.x, end.x, t), y: mixed(from.y, end.y, t) });
      }
      const end = isRelative ? from + value : value;
      const isColor = /color$/i.test(name);
      return (t: number) =>
        write(
          isColor
            ? channel(from, end, t, 16) | channel(from, end, t, 8) | channel(from, end, t, 0)
            : mixed(from, end, t),
        );
    });
    return t => {
      const eased = t === 1 ? 1 : curve(t);
      for (const show of shows) show(eased);
    };
  });

export const to = (seconds: number, props: Props, ease: EasingName | Easing = 'linear'): Step =>
  tween(seconds, props, ease, false);
export const by = (seconds: number, props: Props, ease: EasingName | Easing = 'linear'): Step =>
  tween(seconds, props, ease, true);
export const set = (props: Record<string, unknown>): Step => ({
  begin: animation => dt => {
    Object.assign(animation.target, props);
    return dt;
  },
});

/** Hides and shows a node so many times, then gives it its opacity back. */
export const blink = (seconds: number, times: number): Step =>
  over(seconds, (node: Node, animation) => {
    const { opacity } = node;
    animation.restore = () => {
      node.opacity = opacity;
    };
    return t => {
      node.opacity = t === 1 || (t * times) % 1 > 0.5 ? opacity : 0;
      if (t === 1) animation.restore = null;
    };
  });

const actionOf = (step: Step): Action => {
  if (typeof step === 'number') return over(step, () => () => {});
  if (typeof step !== 'function') return step;
  return {
    begin: () => dt => {
      guarded('A step of an animation', step);
      return dt;
    },
  };
};

export const sequence = (...steps: Step[]): Action => {
  const actions = steps.map(actionOf);
  return {
    begin: animation => {
      let at = 0;
      let run: Run | null = null;
      return dt => {
        let left = dt;
        while (at < actions.length) {
          run ??= actions[at].begin(animation);
          left = run(left);
          if (left < 0) return -1;
          run = null;
          at++;
          // a step may have stopped the animation or put its node to sleep
          if (at < actions.length && !animation.isRunning) return -1;
        }
        return left;
      };
    },
  };
};

/** All at once; over when the longest is. */
export const parallel = (...steps: Step[]): Action => {
  const actions = steps.map(actionOf);
  return {
    begin: animation => {
      let runs = actions.map(action => action.begin(animation));
      let rest = Number.POSITIVE_INFINITY;
      return dt => {
        rest = dt;
        runs = runs.filter(run => {
          const left = animation.isRunning ? run(dt) : -1;
          if (left >= 0) rest = Math.min(rest, left);
          return left < 0;
        });
        return runs.length ? -1 : rest;
      };
    },
  };
};

export const repeat = (times: number, ...steps: Step[]): Action => {
  const list = sequence(...steps);
  return {
    begin: animation => {
      let done = 0;
      let run = list.begin(animation);
      return dt => {
        let left = dt;
        while (done < times) {
          const before = left;
          left = run(left);
          if (left < 0) return -1;
          run = list.begin(animation);
          // an endless list that takes no time goes round once a frame
          if (++done < times && (!animation.isRunning || (times === Number.POSITIVE_INFINITY && left === before)))
            return -1;
        }
        return left;
      };
    },
  };
};
export const forever = (...steps: Step[]): Action => repeat(Number.POSITIVE_INFINITY, ...steps);
