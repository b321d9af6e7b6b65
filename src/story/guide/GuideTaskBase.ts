import { type Box, Node, type Point } from '#engine';
import { EventLemb, PopupInfo, qel, type UIData, ViewInfo } from '#framework';
import { type Aim, GuideTaskMap } from './GuideTaskMap.ts';
import type { GuideView } from './GuideView.ts';

export interface GuideArgs {
  id: number;
  /** For steps whose target has no name. */
  clickWPos?: Point;
  guideNode?: Node;
}

/** A popup lies over the screen, also one that is still closing. */
const isCovered = (screen: UIData): boolean => {
  const top = qel.PopupLemb.getLayerNameListByRange('Mid00', 'TopSpecial')
    .flatMap(name => qel.PopupLemb.getParentLayer(name)?.children ?? [])
    .map(view => view.isValid && view.getComponent(PopupInfo)?.uiData)
    .findLast(row => row && row !== ViewInfo.GuideView && row !== ViewInfo.TipsBlueView);
  return !!top && top !== screen;
};

/** One shown step: keeps the pointer on its target, and counts the target's tap, even when its popup is gone by then. */
export class GuideTaskBase {
  readonly id: number;
  readonly #args: GuideArgs;
  readonly #events = new EventLemb();
  #view: GuideView | null;
  #target: Node | Point | null = null;
  #shaken: Node | null = null;
  #mark: Node | null = null;

  constructor(view: GuideView, args: GuideArgs) {
    this.#view = view;
    this.id = args.id;
    this.#args = args;
    this.#events.eventOn('GuideClickGuideBtnWithID', (id, button) => id === this.id && this.clickToGuide(button));
  }
  get #aim(): Aim {
    return GuideTaskMap[this.id]!(this.#args);
  }
  destroy(): void {
    this.#events.destroy();
  }

  /** Each frame. A target that can't be touched ends the popup; the next screen that closes brings it back. */
  playGuide(): void {
    const aim = this.#aim;
    if (!qel.PopupLemb.isViewShowing(aim.screen) || isCovered(aim.screen)) return this.#view?.hideGuide();
    const isNew = !this.#target;
    const target = this.#target ?? find(aim);
    if (!target && aim.waits) return;
    if (!target || (target instanceof Node && !target.activeInHierarchy)) return this.#view?.hideGuide();
    this.#target = target;
    const box: Box = target instanceof Node ? target.worldBox : { ...target, width: 0, height: 0 };
    if (isNew) {
      this.#view?.showPointer(aim, box);
      if (target instanceof Node) this.#stir(aim, target);
    }
    this.#view?.follow(box);
  }
  /** Its popup goes, for whatever reason. */
  hideGuide(): void {
    qel.GuideShakeMgr.guideStopShake(this.#shaken);
    if (this.#mark?.isValid) this.#mark.active = false;
    this.#view = this.#shaken = this.#mark = null;
  }
  clickToGuide(button?: Node | null): void {
    const aim = this.#aim;
    if (aim.isPicky && button !== find(aim)) return;
    aim.count?.();
    this.#view?.hideGuide();
  }

  #stir({ shakes, mark }: Aim, target: Node): void {
    const part = (name?: string) => (name === target.name ? target : name ? target.find(name) : null);
    this.#shaken = part(shakes);
    this.#mark = part(mark);
    qel.GuideShakeMgr.guideShake(this.#shaken);
    if (this.#mark) this.#mark.active = true;
  }
}

const find = ({ screen, target }: Aim): Node | Point | null =>
  typeof target === 'string' ? qel.PopupLemb.getViewBtnNode(screen, target) : (target ?? null);
