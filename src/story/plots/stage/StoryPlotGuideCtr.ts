/*
 * Shows a guide step by animating its nodes, counts the taps on it and remembers which steps are
 * finished. `showGuideStep` makes a step current if its conditions hold, and
 * `requireClickFinishedGuide` takes taps for that current step alone. Finished steps open the way
 * for those naming them in `preGuideArr`.
 */
import { animate, type Component, forever, stopAnimations } from '#engine';
import { Log } from '#framework';
import type { Done, GuideCfg, GuideStep } from './configs.ts';

/** Points at what to tap next, in named steps. Every run of a plot begins with none finished. */
export class StoryPlotGuideCtr {
  readonly #steps: GuideCfg;
  readonly #owner: Component;
  readonly #finished = new Set<string>();
  #current: { step: string; taps: number } | null = null;

  constructor(steps: GuideCfg, owner: Component) {
    this.#steps = steps;
    this.#owner = owner;
  }

  isHasGuideDataWithStep(step: string): boolean {
    return step in this.#steps;
  }
  getGuideDataByStep(step: string): GuideStep | null {
    if (!this.isHasGuideDataWithStep(step)) Log.error(`StoryPlotGuideCtr 没有找到引导步骤 ${step} 数据`);
    return this.#steps[step] ?? null;
  }
  isFinishedGuide(step: string): boolean {
    return this.#finished.has(step);
  }
  isFininishedPreGuideArr(steps: string[] = []): boolean {
    return steps.every(step => this.isFinishedGuide(step));
  }
  isCanShowGuide(step: string): boolean {
    const data = this.getGuideDataByStep(step);
    // A finished step doesn't show again, and an unknown name is logged and refused.
    if (!data || this.isFinishedGuide(step)) return false;
    return this.isFininishedPreGuideArr(data.preGuideArr) && (data.canShowFun?.() ?? true);
  }

  showGuideStep(step: string): void {
    if (!this.isCanShowGuide(step)) return;
    const { beforeCb, animArr = [] } = this.#steps[step];
    this.#current = { step, taps: 0 };
    // Runs before the loop reads `item.position`, so an item without a `pos` is shown wherever
    // this callback has put it.
    beforeCb?.();
    for (const { item, action, pos = item.position, opacity = 255, angle = 0, scale = 1 } of animArr) {
      stopAnimations(item);
      Object.assign(item, { active: true, position: pos, opacity, angle, scale });
      animate(item, forever(action));
    }
  }

  requireClickFinishedGuide(step: string, done?: Done): void {
    if (this.#current?.step !== step) return;
    const { times = 1, clickCb } = this.#steps[step];
    // With `times` 2 the first tap makes 1 < 2 and returns; the second makes 2 and finishes the
    // step.
    if (++this.#current.taps < times) return;
    this.#finished.add(step);
    this.hideGuide();
    // The step is already finished and hidden when these run, and the code following this call has
    // had its turn first.
    this.#owner.scheduleOnce(() => {
      clickCb?.();
      done?.();
    });
  }

  hideGuide(): void {
    // Hiding doesn't finish the step, so it can be shown again.
    if (this.#current) this.hideGuideStep(this.#current.step);
    this.#current = null;
  }
  hideGuideStep(step: string, done?: Done): void {
    for (const { item } of this.getGuideDataByStep(step)?.animArr ?? []) {
      stopAnimations(item);
      Object.assign(item, { active: false, position: { x: -5000, y: -5000 }, opacity: 0, angle: 0, scale: 1 });
    }
    done?.();
  }
}
