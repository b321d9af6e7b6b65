import { type Node, type Point, screen } from '#engine';
import type { GuideStep, Level_CCC_newPlayer_UiViewMgr } from '../base/guide/Level_CCC_newPlayer.ts';
import type { ShownTip } from '../base/tools/LevelOxlo_CCC_showTipsMgr.ts';
import { type ArrowSide, LevelOxlo81_Vrel_TriangleUiComp } from './LevelOxlo81_Vrel_TriangleUiComp.ts';

/** Its points are those of the world. */
export interface ShownStep extends GuideStep {
  /** Without one there is no hand. */
  handWPos?: Point;
  text?: string;
  textPos?: Point;
  showTipsDir?: ArrowSide;
}

export interface GuidedLevel {
  sdl_game_hand: Node;
  /** Without it the steps have no words. */
  tipsInitMgr?: { showGuideTips(text: string, world: Point): ShownTip; hideFn(tip?: ShownTip): void };
}

const away = { x: 9999, y: 9999 };
const margin = 16;

/** The hand of a guide's step, and its words in a bubble. */
export class LevelOxlo81_Vrel_newPlayer_UiViewMgr implements Level_CCC_newPlayer_UiViewMgr<ShownStep> {
  readonly #level: GuidedLevel;
  #bubble?: ShownTip;

  constructor(level: GuidedLevel) {
    this.#level = level;
  }

  updateUi({ handWPos, text, textPos, showTipsDir = LevelOxlo81_Vrel_TriangleUiComp.DirType.bottom }: ShownStep): void {
    this.clearUi();
    if (handWPos) this.#level.sdl_game_hand.worldPosition = handWPos;
    if (!text || !textPos) return;
    this.#bubble = this.#level.tipsInitMgr?.showGuideTips(text, textPos);
    if (!this.#bubble) return;
    // the bubble stays on the screen; its arrow stays over the target
    const { node, bgNode } = this.#bubble;
    const half = bgNode.width / 2 + margin;
    const shift = Math.max(half, Math.min(screen.width - half, textPos.x)) - textPos.x;
    node.x += shift;
    const arrow = node.getComponent(LevelOxlo81_Vrel_TriangleUiComp)!;
    arrow.dirType = showTipsDir;
    arrow.updateUi(-shift);
  }
  clearUi(): void {
    this.#level.tipsInitMgr?.hideFn(this.#bubble);
    this.#level.sdl_game_hand.position = away;
  }
}
