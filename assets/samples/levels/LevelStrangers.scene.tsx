/*
 * Fills a page with thirty locks, three of them open, under an empty task label.
 */
import { Board, Page, Text } from '#skin';
import { LevelStrangers } from './parts/LevelStrangers.ts';
import { Stage, Thing } from './parts/stage.tsx';

/**
 * Indexes count along rows of five. Index 11 is column 1, row 2, so it lands at x -122, y 66.
 */
const locks = Array.from({ length: 30 }, (_, i) => ([3, 11, 27].includes(i) ? 'unlocked' : 'locked'));

export default (
  <Stage title="" on={<LevelStrangers />}>
    <Board kind="dark" y={410} width={560} height={64}>
      <Text name="labTask" look="light" size={32} />
    </Board>
    <Page name="bg" y={-50} width={690} height={820}>
      {locks.map((icon, i) => (
        <Thing
          name={icon}
          icon={icon}
          x={((i % 5) - 2) * 122}
          y={310 - Math.floor(i / 5) * 122}
          width={96}
          height={96}
        />
      ))}
    </Page>
  </Stage>
);
