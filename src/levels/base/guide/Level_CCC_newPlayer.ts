import { Graphics, isInPolygon, type Node, type Point, type TouchEvent } from '#engine';
import { ComUtils, Log } from '#framework';
import type { LevelJeftBase } from '../LevelJeftBase.ts';
import { LevelOxloBase_CommonTemplatesCCC } from '../LevelOxloBase_CommonTemplatesCCC.ts';
import { Level_Comp_drawPolyInMask } from '../tools/Level_Comp_drawPolyInMask.ts';
import { rounded, shine } from './holes.ts';

/** Its points are those of the world while it is added, and then the guide's own. A family adds what its view needs. */
export interface GuideStep {
  /** What is lit, and where a touch counts as inside: polygons. */
  wPosListArr: Point[][];
  touch_wPosListArr: Point[][];
  /** Without one there is no hand. */
  handWPos?: Point;
  /** Where the words are. */
  textPos?: Point;
  /** Seconds of nothing before the next step. */
  delayTime?: number;
  /** The player has done it already. */
  isFinish?(): boolean;
  /** A touch inside goes on to what lies below, and ends the step. */
  isPenetrate?: boolean;
  callback?(index: number | null, isInside: boolean, step: this, event: TouchEvent): void;
  btnNode?: Node;
}

/** What the guide's node tells of a touch. */
export type GuideTouch<Step> = [index: number | null, isInside: boolean, event: TouchEvent, step: Step];

/** The hand and the words of a step. */
export interface Level_CCC_newPlayer_UiViewMgr<Step> {
  updateUi(step: Step): void;
  clearUi(): void;
}

declare global {
  interface GameEvents {
    'Level_CCC_newPlayer.StartStep': [step: number];
    'Level_CCC_newPlayer.FinishStep': [step: number];
  }
}

const EventName = {
  TouchStart: 'Level_CCC_newPlayer.TouchStart',
  TouchMove: 'Level_CCC_newPlayer.TouchMove',
  TouchEnd: 'Level_CCC_newPlayer.TouchEnd',
  StartStep: 'Level_CCC_newPlayer.StartStep',
  FinishStep: 'Level_CCC_newPlayer.FinishStep',
} as const;

/** Leads through a level step by step, from 1: all is dark but the step's holes. Its node is a `Guide` piece. */
export class Level_CCC_newPlayer<Step extends GuideStep = GuideStep> extends LevelOxloBase_CommonTemplatesCCC<
  LevelJeftBase,
  'mask' | 'touchNode' | 'guideRim'
> {
  static readonly EventName = EventName;

  readonly #holes = ComUtils.touch(this.KK.mask, Level_Comp_drawPolyInMask);
  readonly #rim = this.KK.guideRim?.getComponent(Graphics);
  readonly #steps = new Map<number, Step>();
  #at = 0;
  /** None while no touch counts. */
  #touchAreas: Point[][] | null = null;
  #view?: Level_CCC_newPlayer_UiViewMgr<Step>;
  #finished?: () => void;
  #skipsNext = false;

  constructor(level: LevelJeftBase, node: Node) {
    super(level, node);
    const { touchNode } = this.KK;
    touchNode.on('touch-start', event => this.#touched(EventName.TouchStart, event));
    touchNode.on('touch-move', event => this.#touched(EventName.TouchMove, event));
    touchNode.on('touch-end', event => this.#touched(EventName.TouchEnd, event));
  }

  #touched(name: string, event: TouchEvent): void {
    const step = this.getCurStepUiData();
    if (!step || !this.#touchAreas) return;
    const at = this.node.toLocal(event.touch.current);
    const index = this.#touchAreas.findIndex(area => isInPolygon(at, area));
    this.node.emit(name, ...([index < 0 ? null : index, index >= 0, event, step] satisfies GuideTouch<Step>));
  }
  /** Whether touches also reach the level; set while one begins, it holds for that one too. */
  openPenetrate(): void {
    this.KK.touchNode.letsTouchesThrough = true;
  }
  closePenetrate(): void {
    this.KK.touchNode.letsTouchesThrough = false;
  }

  /** With its targets it stays in place when the screen changes its shape. */
  addUiData(at: number, step: Step): void {
    const own = (world: Point) => this.node.toLocal(world);
    const areas = (polygons: Point[][]) => polygons.map(polygon => polygon.map(own));
    this.#steps.set(at, {
      ...step,
      wPosListArr: areas(step.wPosListArr),
      touch_wPosListArr: areas(step.touch_wPosListArr),
      handWPos: step.handWPos && own(step.handWPos),
      textPos: step.textPos && own(step.textPos),
    });
  }
  setUiViewMgr(view: Level_CCC_newPlayer_UiViewMgr<Step>): void {
    this.#view = view;
  }
  setFinishCb(finished: () => void): void {
    this.#finished = finished;
  }
  getFinishCb = (): (() => void) | undefined => this.#finished;
  getCurStep = (): number => this.#at;
  getCurStepUiData = (): Step | undefined => this.#steps.get(this.#at);
  getGuideDataLen = (): number => this.#steps.size;
  isFinish = (): boolean => !this.getCurStepUiData();
  isFinishByGuideIndex = (at: number): boolean => !!this.#steps.get(at)?.isFinish?.();

  goto(at: number): void {
    this.node.active = true;
    this.#at = at;
    const step = this.getCurStepUiData();
    if (!step) return Log.pLog('goto新手步骤失败 step==>', at);
    this.level.emit(EventName.StartStep, at);
    this.#light(step.wPosListArr);
    this.#view?.updateUi(step);
    this.#touchAreas = step.touch_wPosListArr;
  }
  /** When steps were added anew: where one is shown, it follows. */
  refresh(): void {
    if (this.#touchAreas) this.goto(this.#at);
  }
  #light(holes: Point[][]): void {
    this.#holes.clear();
    this.#rim?.clear();
    for (const hole of holes) {
      this.#holes.setPoints(rounded(hole));
      this.#holes.updateDrawPolyInMask();
      if (this.#rim) shine(this.#rim, this.#holes.points);
    }
  }

  /** The player has done the step. */
  next(): void {
    this.finishByGuideIndex(this.#at);
    // whoever heard of it may have moved the guide
    const step = this.getCurStepUiData();
    if (!step) Log.pLog('next新手步骤失败 step==>', this.#at);
    else if (this.#skipsNext) this.closeOnceContinueNext();
    else this.delayTimeCallNextFn(step.delayTime ?? 0);
  }
  finishByGuideIndex(at: number): void {
    this.level.emit(EventName.FinishStep, at);
  }
  /** The coming `next` has nothing left to do. */
  openOnceContinueNext(): void {
    this.#skipsNext = true;
  }
  isOnceContinueNext = (): boolean => this.#skipsNext;
  closeOnceContinueNext(): void {
    this.#skipsNext = false;
  }
  delayTimeCallNextFn(seconds: number): void {
    if (!seconds) return this.nextStep();
    this.emptyScreen();
    this.level.scheduleOnce(() => this.nextStep(), seconds);
  }
  nextStep(): void {
    if (this.#steps.has(++this.#at)) this.goto(this.#at);
    else this.finishFn();
  }

  finishFn(): void {
    Log.pLog('新手引导完毕');
    this.node.active = false;
    this.emptyScreen();
    this.clearAllData();
    this.#finished?.();
  }
  emptyScreen(): void {
    this.#light([]);
    this.#view?.clearUi();
    this.#touchAreas = null;
  }
  clearAllData(): void {
    this.#at = 0;
    this.#steps.clear();
    this.#touchAreas = null;
  }
}
