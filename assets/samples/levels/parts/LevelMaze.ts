/*
 * Passes the walker, walls, things to find and the house from the scene to the maze kit, which
 * does the drawing and the judging.
 */
import { WithNodes } from '#levels/base/WithNodes.ts';
import { Mazes } from '#levels/kits/lines/Mazes.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelMaze extends Mazes(WithNodes('LevelMaze', PlainLevel)) {
  init_onReady(): void {
    this.drawn_maze_line_2({
      role: this.walker,
      startCollider: this.gate,
      colliderArr: this.walls.children,
      thingCenterArr: this.finds.children,
      thingEnd: this.house,
      centerInterval: 0.5,
    });
  }
}
