import { animate, type EasingName, type Node, stopAnimations, to, Widget } from '#engine';
import { Log } from '../core/Log.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';

const { seekC } = NodeUtils;
const panelOf = (view: Node): Node | null => seekC(view, 'pnlMain') ?? seekC(view, 'pMain');
const backdropOf = (view: Node): Node | null => {
  const backdrop = seekC(view, 'sprBlack');
  if (!backdrop) Log.pWarn('ViewDisplaySttgBackOut 没有找到sprBlack背景,动作无效!');
  return backdrop;
};

type Look = { opacity?: number; scale?: number; x?: number; y?: number };

/** How a view comes and goes. This one does neither visibly: it is there, and gone, at once. */
export class ViewDisplaySttgRightNow {
  protected readonly time: number;
  constructor(time = 0.3) {
    this.time = time;
  }
  initShowPos(_view: Node): void {}
  showViewSttg(_view: Node, done: () => void): void {
    done();
  }
  closeViewSttg(_view: Node, done: () => void): void {
    done();
  }
  getShowTime(): number {
    return this.time;
  }
  getCloseTime(): number {
    return this.time;
  }
  setPnlMainWidgetEnabled(panel: Node, enabled: boolean): void {
    const widget = panel.getComponent(Widget);
    if (widget) widget.enabled = enabled;
  }

  /** Moves a part of the view to the given state; one that isn't there, or is hidden, needs no time. */
  protected play(part: Node | null, from: Look, goal: Look, ease: EasingName, done = () => {}): void {
    if (!part) return done();
    if (!part.activeInHierarchy) {
      Object.assign(part, goal);
      return done();
    }
    stopAnimations(part);
    // it would align a part that is still small
    if (goal.scale !== undefined) this.setPnlMainWidgetEnabled(part, false);
    // at once: the animation begins a frame later
    Object.assign(part, from, { fadesWhole: true });
    animate(part, to(this.time, goal, ease), () => {
      part.fadesWhole = false;
      if (goal.scale) this.setPnlMainWidgetEnabled(part, true);
      done();
    });
  }
}

/** The usual way: the panel pops up over a backdrop that darkens. */
export class ViewDisplaySttgBackOut extends ViewDisplaySttgRightNow {
  showViewSttg(view: Node, done: () => void): void {
    this.play(backdropOf(view), { opacity: 0 }, { opacity: 255 }, 'backOut');
    this.play(panelOf(view), { opacity: 0, scale: 0.1 }, { opacity: 255, scale: 1 }, 'backOut', done);
  }
  closeViewSttg(view: Node, done: () => void): void {
    this.play(backdropOf(view), {}, { opacity: 0 }, 'backOut');
    this.play(panelOf(view), {}, { opacity: 0, scale: 0 }, 'backOut', done);
  }
}

export class ViewDisplaySttgFadeIn extends ViewDisplaySttgRightNow {
  showViewSttg(view: Node, done: () => void): void {
    this.play(panelOf(view), { opacity: 0 }, { opacity: 255 }, 'linear', done);
  }
  closeViewSttg(view: Node, done: () => void): void {
    this.play(panelOf(view), {}, { opacity: 0 }, 'linear');
    // a delay of its own, so that a stopped fade cannot keep the view
    animate(view, this.time, done);
  }
}

export class ViewDisplaySttgScale extends ViewDisplaySttgRightNow {
  showViewSttg(view: Node, done: () => void): void {
    this.play(panelOf(view), { scale: 0 }, { scale: 1 }, 'linear', done);
  }
  closeViewSttg(view: Node, done: () => void): void {
    this.play(panelOf(view), {}, { scale: 0 }, 'linear', done);
  }
}

const drop = 500;

/** The panel drops into the middle, and leaves upward. */
export class ViewDisplaySttgPnlMainTop2Mid extends ViewDisplaySttgRightNow {
  initShowPos(view: Node): void {
    const panel = panelOf(view);
    if (panel) panel.y += drop;
    else Log.error('ViewDisplaySttgPnlMainTop2Mid pnlMain = null');
  }
  showViewSttg(view: Node, done: () => void): void {
    this.play(panelOf(view), {}, { x: 0, y: 0 }, 'expoOut', done);
  }
  closeViewSttg(view: Node, done: () => void): void {
    const panel = panelOf(view);
    this.play(panel, {}, { y: (panel?.y ?? 0) + drop }, 'expoOut', done);
  }
}
