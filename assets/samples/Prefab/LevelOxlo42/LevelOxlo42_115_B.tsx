import { LevelOxlo42_115_2 } from '#levels/screws/older/boards.ts';
import { OlderBoard } from './parts/board.tsx';

/** Two planks that share a screw. The hole under the middle of the level one is behind solid wood. */
export default (
  <OlderBoard
    on={<LevelOxlo42_115_2 />}
    screws={[
      [-150, -110],
      [190, 150],
      [-150, 150],
    ]}
    holes={[
      [20, 150, 'notBlockHole'],
      [20, 320],
      [190, 320, 'lockMak'],
    ]}
    planks={[
      { x: 20, y: 150, width: 430 },
      { x: -150, y: 20, width: 350, angle: 90 },
    ]}
  />
);
