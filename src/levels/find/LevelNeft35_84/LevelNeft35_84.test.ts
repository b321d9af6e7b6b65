/*
 * Plays the level with chosen steps answered wrongly and compares what is left on stage. The
 * figures are read as short strings of name, animation and slot contents, so one comparison covers
 * which figure stands there and how it is dressed.
 */
import { expect, test } from 'vitest';
import type { Node } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { giving } from '../../../../assets/LevelPirn1/LevelNeft35_84.example.ts';
import { playMove, playMoves } from '../../../../tests/office.ts';
import { playLevel, until } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import type { LevelNeft35_84 } from './LevelNeft35_84.ts';

const enter = () => playLevel<LevelNeft35_84>('LevelNeft35_84', { task: 40 });

/** Its name, what it plays, and what these slots of it show. */
const state = (node: Node, slots: string[]) => {
  // An empty slot adds nothing to the string, so the expected texts name only what is filled.
  const figure = node.getComponent(TrackSkeleton)!;
  return [node.name, figure.animation, ...slots.flatMap(slot => figure.slot(slot)?.attachment ?? [])].join(' ');
};

test('both say who they are before the first prop comes', async () => {
  const game = await enter();
  await until(() => isShown('bubbleMan'), 8);
  expect(game.text('bubbleMan/bubbleLabel')).toContain('我是保姆');
  await until(() => isShown('bubbleHuangDi'));
  expect(isShown('box_3945_aunt')).toBe(false);
  await until(() => isShown('box_3945_aunt'));
});

// With 4 and 5 wrong neither side changes figure: the left lacks the apron, the right the suit.
// The later steps still dress them, hence man_03 and sb1_slot_03.
test.for([
  [[], '3942_man idle_3 apron man_03', '3941_man idle_1 t_slot_01 sb1_slot_03'],
  [[4, 5], '3938_man idle_1 man_03', '3943_man idle_1 t_slot_01 sb1_slot_03'],
  [[6, 7], '3938_man idle_3 apron t_slot_01', '3941_man idle_1 kerchief duster sb1_slot_03'],
  [[4, 6, 9], '3938_man idle_1 t_slot_02', '3941_man idle_1 t_slot_01'],
] as const)('with the steps %j wrong they end as %s and %s', async ([wrong, ...ends]) => {
  const { level } = await enter();
  await playMoves(giving(...wrong));
  // The left pair comes first, then the right. Filtering by `active` also proves that just one of
  // each pair is showing.
  const people = [level['3938_man'], level['3942_man'], level['3943_man'], level['3941_man']];
  const slots = ['apron', 't_slot', 'htf_01', 'man_slot', 'man_slot_02', 'sb1_slot'];
  expect(people.filter(({ active }) => active).map(node => state(node, slots))).toEqual(ends);
});

test('the suit is thrown away from the scullery, and the apron stays on', async () => {
  const game = await enter();
  const moves = giving(5);
  await playMoves(moves.slice(0, 6));
  await playMove({ ...moves[6], wait: 0 });
  const seen = () => [isShown('levelyusk445_prop1'), state(game.level['3938_man'], ['apron'])];
  expect(seen()).toEqual([true, '3938_man idle_4 apron']);
  // Half a second of waiting and half a second of sliding, after which rushOff hides the suit.
  await run(1);
  expect(seen()).toEqual([false, '3938_man idle_3 apron']);
  expect(game.text('satisfaction')).toBe('50/100');
});
