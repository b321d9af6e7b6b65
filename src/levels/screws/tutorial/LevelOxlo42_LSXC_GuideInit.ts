/*
 * Turns the screws chosen by a board into the steps of its guide. Each step lights a circle around
 * one screw and waits for a touch inside it; the touch is then repeated on the screw's clickNode,
 * so the screw moves by the normal way of a tap. The board must have filled clickPosNodeArr before
 * this is made, as the steps are built in the constructor.
 */
import { type Node, type Point, touch } from '#engine';
import { CircleCollider } from '#engine/physics';
import type { Level_CCC_newPlayer } from '../../base/guide/Level_CCC_newPlayer.ts';
import type { ShownStep } from '../../hud/LevelOxlo81_Vrel_newPlayer_UiViewMgr.ts';
import { LevelOxlo81_Vrel_TriangleUiComp } from '../../hud/LevelOxlo81_Vrel_TriangleUiComp.ts';
import type { LevelOxlo423_1_B } from './boards.ts';

/** A step for each of the board's chosen screws: a touch on the lit circle taps the screw for the player. */
export class LevelOxlo42_LSXC_GuideInit {
  readonly #board: LevelOxlo423_1_B;

  constructor(guide: Level_CCC_newPlayer<ShownStep>, board: LevelOxlo423_1_B) {
    this.#board = board;
    for (const [i, screw] of board.clickPosNodeArr.entries()) {
      const circle = [this.#circleAround(screw)];
      // Steps count from 1, which is where the board starts the guide.
      guide.addUiData(i + 1, {
        btnNode: screw,
        text: '点击选择。',
        showTipsDir: LevelOxlo81_Vrel_TriangleUiComp.DirType.top,
        textPos: { x: 0, y: 0 },
        handWPos: screw.worldPosition,
        wPosListArr: circle,
        touch_wPosListArr: circle,
        // Done once the screw hangs under a node named hole.
        isFinish: () => screw.parent?.name === 'hole',
        callback: (_, isInside) => {
          if (!isInside) return;
          this.touchStartNode(screw.find('clickNode')!);
          guide.next();
        },
      });
    }
  }

  #circleAround(screw: Node): Point[] {
    const collider = screw.getComponent(CircleCollider)!;
    const { radius } = collider;
    // The outline is computed from the collider itself, so its radius is changed for the moment
    // and put back at once; otherwise the screw would keep the larger or smaller circle for its
    // overlaps.
    collider.radius = 34;
    const points = this.#board.getColliderWorldPoints(collider);
    collider.radius = radius;
    return points;
  }
  touchStartNode(node: Node, delay = 0): void {
    const finger = touch.press(node.worldPosition, node);
    // The release goes through the board's schedule, also when delay is 0.
    this.#board.scheduleOnce(() => finger.release(), delay);
  }
}
