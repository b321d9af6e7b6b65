// How an office scene is played by touch. Its example names the moves; `officeScenes.test.ts` and `look` play them.
import { type Box, type Node, type Point, screen, touch } from '#engine';
import { NodeUtils, plus } from '#framework';
import { type Example, exampleOf } from './examples.ts';
import { expectErrors } from './log.ts';
import { find, run } from './player.ts';

export type Move = ({ tap: string; times?: number } | { drag: string; onto: string } | { slide: string; by: Point }) & {
  /** The tip that it completes. */
  tip?: number;
  /** Seconds until the next move can be made, if the scene plays something out. */
  wait?: number;
  /** An error that it is known to log. */
  logs?: string;
};

/** Whole plays, by a few words on each. */
type Ways = Record<string, Move[]>;
export type OfficeExample = Example & {
  wins: Ways;
  losses: Ways;
  /** The keys of answers that it has a record for, and no way to. */
  spares?: string[];
  /** Its clock ends in the verdict: no more time is offered. */
  isJudgedAtTimeOut?: boolean;
};

/** The first way to win is the one that `look` follows. */
export const officeExample = (wins: Ways, losses: Ways = {}): OfficeExample => ({
  wins,
  losses,
  after: () => playMoves(Object.values(wins)[0].slice(0, -1)),
});

/** The errors that an office's moves are known to log. */
export const linesOf = async (name: string): Promise<string[]> => {
  const { wins, losses } = (await exampleOf(name)) as Partial<OfficeExample>;
  return Object.values({ ...wins, ...losses })
    .flat()
    .flatMap(move => move.logs ?? []);
};

const shown = (path: string): Node => {
  const node = find(path);
  if (!node?.activeInHierarchy) throw new Error(`"${path}" is not to be seen`);
  return node;
};

/** What a move touches: first where the finger comes down. */
export const nodesOf = (move: Move): Node[] =>
  ('tap' in move ? [move.tap] : 'drag' in move ? [move.drag, move.onto] : [move.slide]).map(shown);

/** The part of a node that is on the screen: under neither the header nor the foot, unless it belongs to that. */
export const seenPartOf = (node: Node): Box => {
  const foot = find('foot');
  const floor = foot && !NodeUtils.isMyNode(foot, node) ? foot.worldBox.y + foot.height : 0;
  const { x, y, width, height } = node.worldBox;
  const [left, bottom] = [Math.max(x, 0), Math.max(y, floor)];
  const [right, top] = [Math.min(x + width, screen.width), Math.min(y + height, screen.height - header)];
  return { x: left, y: bottom, width: right - left, height: top - bottom };
};
const header = 104;
const middleOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

/** Where the finger comes down, and where it leaves. */
export const wayOf = (move: Move): [from: Point, to: Point] => {
  const [from, to = 'by' in move ? plus(from, move.by) : from] = nodesOf(move).map(seenPartOf).map(middleOf);
  return [from, to];
};

export const playMove = async (move: Move): Promise<void> => {
  if (move.logs) expectErrors(move.logs);
  const [from, to] = wayOf(move);
  if ('tap' in move) for (let left = move.times ?? 1; left--; ) touch.tap(from);
  else touch.drag(from, to, 0.2);
  await run(0.4 + (move.wait ?? 0));
};

export const playMoves = async (moves: readonly Move[]): Promise<void> => {
  for (const move of moves) await playMove(move);
};
