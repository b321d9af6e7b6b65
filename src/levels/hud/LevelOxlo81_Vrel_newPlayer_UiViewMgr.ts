import { design, type Node, type Point } from '#engine';
import { MathUtils } from '#framework';
import type { GuideStep, Level_CCC_newPlayer_UiViewMgr } from '../base/guide/Level_CCC_newPlayer.ts';
import type { ShownTip } from '../base/tools/LevelOxlo_CCC_showTipsMgr.ts';
import { type ArrowSide, LevelOxlo81_Vrel_TriangleUiComp } from './LevelOxlo81_Vrel_TriangleUiComp.ts';

export interface ShownStep extends GuideStep {
  text?: string;
  showTipsDir?: ArrowSide;
}

export interface GuidedLevel {
  /** A child of the guide's node. */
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
    const { sdl_game_hand: hand, tipsInitMgr: tips } = this.#level;
    if (handWPos) hand.position = handWPos;
    if (!text || !textPos) return;
    this.#bubble = tips?.showGuideTips(text, hand.parent!.toWorld(textPos));
    if (!this.#bubble) return;
    // the bubble stays on every screen; its arrow stays over the target
    const { node, bgNode } = this.#bubble;
    const reach = (design.width - bgNode.width) / 2 - margin;
    const shift = MathUtils.fixNumberInRange(textPos.x, [-reach, reach]) - textPos.x;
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
