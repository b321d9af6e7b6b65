import { LevelOxlo42_115_1 } from '#levels/screws/older/boards.ts';
import { OlderBoard } from './parts/board.tsx';

/** One plank: the hole that its first screw leaves takes the second. */
export default (
  <OlderBoard
    on={<LevelOxlo42_115_1 />}
    screws={[
      [-140, 100],
      [140, 100],
    ]}
    holes={[
      [0, 100],
      [-140, 300],
      [140, 300, 'lockMak'],
    ]}
    planks={[{ y: 100, width: 380 }]}
  />
);
