import type { Node, Point, Touch } from '#engine';
import { isInBox, ProductConfig, plus } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { listen } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_NodeHelp } from '../../mixins/physics/WriteLevel_Utils_NodeHelp.ts';
import { Pens } from './Pens.ts';
import { splitAtWaypoints } from './rules.ts';

interface MazeState {
  /** The stroke and its last stretch, in the level's node. */
  pointPosArr: Point[];
  prePointPos?: Point;
  currentPointPos?: Point;
  currentTouch: Touch | null;
  /** A stroke is being walked, or has won. */
  isEnd: boolean;
  /** The stroke from waypoint to waypoint, and where the walk ended; in the world. */
  parts: Point[][];
  currentWorldPos?: Point;
}

interface MazeOptions {
  role: Node;
  /** Strokes begin in it, and its pen shows them. */
  startCollider: Node;
  /** The walls. */
  colliderArr?: readonly Node[];
  thingEnd: Node;
  /** Where the walk has to end, if not on `thingEnd`. */
  thingEndCheckNode?: Node;
  /** Seconds of rest at a waypoint. */
  centerInterval?: number;
  centerCallback?: (state: MazeState, waypoint: Node) => void;
  judgeCallback?: (state: MazeState) => void;
  winCallback?: (state: MazeState) => void;
  /** Where the goal vanishes to, from the figure. */
  absorbPos?: Point;
}

type Maze = MazeOptions & { waypoints: readonly Node[]; home: Point; state: MazeState };

/** The player draws a way between walls, and a figure walks it. */
export const Mazes = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Pens(Base) {
    isWebPauseState = false;

    drawn_maze_line({ thingCenter, ...options }: MazeOptions & { thingCenter?: Node }): void {
      this.#bind(options, thingCenter ? [thingCenter] : [], ProductConfig.isBranch_Zindo_KOLUser);
    }
    drawn_maze_line_2({ thingCenterArr = [], ...options }: MazeOptions & { thingCenterArr?: readonly Node[] }): void {
      this.#bind(options, thingCenterArr, false);
    }

    #bind(options: MazeOptions, waypoints: readonly Node[], canPause: boolean): void {
      const { role, startCollider: graphicsNode, colliderArr = [] } = options;
      const state: MazeState = { pointPosArr: [], currentTouch: null, isEnd: false, parts: [] };
      const maze = { ...options, waypoints, home: role.position, state };
      const isClosed = () => state.isEnd || this.gameOver || (canPause && this.isWebPauseState);
      const forget = () => {
        state.pointPosArr = [];
        this.clearLine(graphicsNode);
      };
      listen(this.node, {
        start: ({ touch }) => {
          if (isClosed() || state.currentTouch?.isDown) return;
          // what a pause has interrupted goes on from anywhere
          if (canPause && state.pointPosArr.length) state.currentTouch = touch;
          else if (isInBox(touch.current, graphicsNode.worldBox))
            Object.assign(state, { currentTouch: touch, pointPosArr: [this.node.toLocal(touch.current)] });
        },
        move: ({ touch }) => {
          if (isClosed() || touch !== state.currentTouch) return;
          const stretch = { prePointPos: state.pointPosArr.at(-1)!, currentPointPos: this.node.toLocal(touch.current) };
          const from = this.node.toWorld(stretch.prePointPos);
          if (WriteLevel_Utils_NodeHelp.rayCastBanNode(touch.current, from, colliderArr)) return;
          Object.assign(state, stretch).pointPosArr.push(stretch.currentPointPos);
          this.drawLine({ graphicsNode, ...stretch });
        },
        judge: ({ touch }) => {
          if (isClosed() || touch !== state.currentTouch) return;
          this.#walk(maze);
          forget();
        },
        missed: ({ touch }) => touch === state.currentTouch && forget(),
      });
    }

    #walk(maze: Maze): void {
      const { role, state, centerInterval = 1.5 } = maze;
      const stroke = state.pointPosArr.map(point => this.node.toWorld(point));
      const { parts, entered } = splitAtWaypoints(stroke, maze.waypoints);
      Object.assign(state, { isEnd: true, parts });
      const go = (index: number) => {
        const arrive = () => {
          if (!entered[index]) return this.#judge(maze);
          entered[index].active = false;
          maze.centerCallback?.(state, entered[index]);
          this.scheduleOnce(() => go(index + 1), centerInterval);
        };
        const pointArr = parts[index].map(point => role.parent!.toLocal(point));
        // a stroke that ends in a waypoint leaves nothing to walk
        if (pointArr.length) this.moveToTarget({ elementNode: role, pointArr, endCallback: arrive });
        else arrive();
      };
      go(0);
    }

    #judge({ role, state, thingEnd, thingEndCheckNode = thingEnd, absorbPos = { x: 0, y: 80 }, ...maze }: Maze): void {
      state.currentWorldPos = role.worldPosition;
      maze.judgeCallback?.(state);
      if (!isInBox(state.currentWorldPos, thingEndCheckNode.worldBox)) {
        state.isEnd = false;
        for (const waypoint of maze.waypoints) waypoint.active = true;
        role.position = maze.home;
        return this.loseOver(undefined, role);
      }
      if (maze.winCallback) return maze.winCallback(state);
      role.worldPosition = thingEnd.worldPosition;
      this.absorbAction({ elementNode: thingEnd, movePos: plus(thingEnd.position, absorbPos) });
      this.winOverEvent(1.5, role);
    }
  };
