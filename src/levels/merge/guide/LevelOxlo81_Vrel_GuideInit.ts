/*
 * Steers the tutorial and the later unlock hints as numbered steps of a click guide. A plan is a
 * function that measures nodes and returns the steps, so the same plan can be laid out again when
 * the window changes. Taps inside a lit area run the real game action and then move the guide on.
 * The tutorial and the hints share one guide, and a hint is shown only when that guide is
 * finished.
 */
import type { Node, Point } from '#engine';
import { Level_CCC_guideMgr_Click } from '../../base/guide/Level_CCC_guideMgr_Click.ts';
import {
  LevelOxlo81_Vrel_newPlayer_UiViewMgr,
  type ShownStep,
} from '../../hud/LevelOxlo81_Vrel_newPlayer_UiViewMgr.ts';
import { LevelOxlo81_Vrel_TriangleUiComp } from '../../hud/LevelOxlo81_Vrel_TriangleUiComp.ts';
import { GameEvent } from '../board/events.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';
import { cardsOf, type Slot } from '../rules/slots.ts';
import type { LevelOxlo81_Vrel_GridItem as Grid } from '../slots/LevelOxlo81_Vrel_GridItem.ts';

const { top } = LevelOxlo81_Vrel_TriangleUiComp.DirType;

/**
 * Gives four corners in order around the node's origin. The default adds 14 in all, 7 on each
 * side: a node of 100 × 100 gets corners at ±57.
 */
const around = (node: Node, width = node.width + 14, height = node.height + 14): Point[] =>
  [-1, 1, 1, -1].map((x, i) => node.toWorld({ x: (x * width) / 2, y: ((i < 2 ? -1 : 1) * height) / 2 }));

/** Lights a node and lays the hand on it; words stand over it. */
const pointAt = (node: Node, more: Partial<ShownStep>): ShownStep => ({
  wPosListArr: [around(node)],
  touch_wPosListArr: [around(node)],
  handWPos: node.toWorld({ x: node.width / 2 - 78, y: 14 }),
  textPos: node.toWorld({ x: 0, y: node.height / 2 + 84 }),
  ...more,
});

/** Leads a new player to his first two merges, and later to each slot that he can open. */
export class LevelOxlo81_Vrel_GuideInit {
  readonly #board: Board;
  readonly #guide: Level_CCC_guideMgr_Click<ShownStep>;
  /**
   * Kept as a function and not as a list, because world positions go stale when the layout moves.
   */
  #plan: () => ShownStep[] = () => [];

  constructor(board: Board) {
    const { newPlayer, sdl_game_hand } = board.controls;
    this.#board = board;
    this.#guide = new Level_CCC_guideMgr_Click(board, newPlayer);
    this.#guide.setUiViewMgr(
      new LevelOxlo81_Vrel_newPlayer_UiViewMgr({ sdl_game_hand, tipsInitMgr: board.tipsInitMgr }),
    );
    // Both this listener and the one for size changes outlive the tutorial, which is why each asks
    // the guide whether it is finished.
    board.eventOn(GameEvent.UpgradleUnlockNewGrid, slot => this.#hintAt(slot));
    // the buttons keep to the foot of the window; a frame later they have found it
    const follow = () => {
      if (this.#guide.isFinish()) return;
      this.#layOut();
      this.#guide.refresh();
    };
    // The board may be gone by the time its container is resized, so it is checked before anything
    // is scheduled on it.
    board.container.node.on('size-changed', () => board.isValid && board.scheduleOnce(follow));
  }

  /**
   * The deal is fixed so that the second merge works out: the first leaves two cards in the third
   * slot, and the five and three dealt here bring them to ten. It goes through putGrid and
   * faPaiStartAnimation directly, not through the deal button, and costs nothing.
   */
  start(): void {
    const { game, controls, goalNode } = this.#board;
    const { mergeBtn, faPaiBtn } = controls;
    const [first, second, third] = game.grids;
    const deal = () =>
      game.faPaiStartAnimation([
        game.gameM.putGrid(first.slot, cardsOf(2, 5)),
        game.gameM.putGrid(second.slot, cardsOf(2, 3)),
      ]);
    this.#show(() => [
      this.#tap(first, { text: '点击选择。' }),
      this.#tap(third, { text: '同类型放一起噢！', delayTime: 1 }),
      pointAt(mergeBtn, {
        text: '10个相同的牌，可合并为下<br/>一等级！',
        textPos: pointAt(third.node, {}).textPos,
        wPosListArr: [around(third.node), around(mergeBtn)],
        isPenetrate: true,
      }),
      pointAt(faPaiBtn, { text: '获取更多的牌。', callback: this.#doing(deal) }),
      this.#tap(first, { text: '继续合成' }),
      this.#tap(second, { delayTime: 1 }),
      this.#tap(second),
      this.#tap(third, { delayTime: 1 }),
      pointAt(mergeBtn, { isPenetrate: true }),
      {
        text: '这是本关的合成目标！',
        textPos: goalNode.toWorld({ x: 0, y: -110 }),
        showTipsDir: top,
        wPosListArr: [around(goalNode, 84, 70)],
        touch_wPosListArr: [],
        // There is nothing to touch in this step, so it goes on without looking at isInside, which
        // #doing would insist on.
        callback: () => this.#guide.next(),
      },
      pointAt(faPaiBtn, { isPenetrate: true }),
    ]);
  }
  /**
   * An event that comes while the guide is running is dropped, not queued, so it can't replace the
   * tutorial's plan.
   */
  #hintAt(slot: Slot): void {
    const { game } = this.#board;
    if (!this.#guide.isFinish() || slot.LV !== game.gameM.getCurMaxLvGrid() + 1) return;
    const { node, lock } = game.gridOf(slot);
    this.#show(() => [pointAt(node, { text: '点击解锁。', callback: this.#doing(() => lock.clickFn()) })]);
  }
  #show(plan: () => ShownStep[]): void {
    this.#plan = plan;
    this.#layOut();
    this.#guide.goto(1);
  }
  /**
   * Step numbers start at 1, matching goto(1) in #show.
   */
  #layOut(): void {
    for (const [i, step] of this.#plan().entries()) this.#guide.addUiData(i + 1, step);
  }

  #tap(grid: Grid, more?: Partial<ShownStep>): ShownStep {
    const tap = this.#doing(() => this.#board.game.touchMgr.clickGrid(grid));
    return pointAt(grid.node, {
      handWPos: grid.node.toWorld({ x: 0, y: -30 }),
      textPos: grid.node.toWorld({ x: 0, y: -grid.node.height / 2 - 90 }),
      showTipsDir: top,
      // a slot that would ignore the tap keeps the step waiting
      callback: (index, isInside) => tap(index, isInside && !grid.getNotTouch()),
      ...more,
    });
  }
  /**
   * A tap outside leaves the step as it is; inside, the action runs first and the guide then moves
   * on.
   */
  #doing(act: () => void) {
    return (_: unknown, isInside: boolean): void => {
      if (!isInside) return;
      act();
      this.#guide.next();
    };
  }
}
