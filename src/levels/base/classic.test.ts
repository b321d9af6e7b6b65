/*
 * Tries out small helpers of the base level inside a running level, which is entered before each
 * test. The tests put nodes of their own into its layer or borrow `things` and `gift`, let time
 * pass with `run`, and then look at what has become of the nodes.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { assets, Label, Node, Particles, Sprite } from '#engine';
import { BoxCollider } from '#engine/physics';
import { SlotSkeleton } from '#engine/skeleton';
import { currentLevel, enterLevel } from '../../../tests/levels.ts';
import { playHall } from '../../../tests/play.ts';
import { find, run } from '../../../tests/player.ts';
import { picturesOf } from '../entry/levelFiles.ts';
import type { LevelOxloBase } from './LevelOxloBase.ts';
import { LevelOxloBase_CommonTemplatesCCC } from './LevelOxloBase_CommonTemplatesCCC.ts';
import { LevelPirnMgr } from './scripted/LevelPirnMgr.ts';
import { LevelOxlo_CCC_HighlightLayerMgr } from './tools/LevelOxlo_CCC_HighlightLayerMgr.ts';
import { ParticleSystemPool } from './tools/ParticleSystemPool.ts';

let level: LevelOxloBase;
/**
 * Reads `level` at the moment of the call, so it works only after the hook below has filled it.
 */
const add = (name: string, props: Partial<Node> = {}) => level.layer.addChild(Object.assign(new Node(name), props));

beforeEach(async () => {
  await playHall();
  await enterLevel('LevelGuided');
  level = currentLevel<LevelOxloBase>()!;
});

test('a picture goes to the end of a path, whose missing node is made', async () => {
  level.addLoadImg('door', picturesOf('_LevelCommon/WriteLevel_ImageTipPeripheral', ['boundBox']).boundBox);
  await run(0.2);
  // Pairs the key under which the picture was loaded with the path of the node that is to show it.
  level.addEditorImageConfig(['door', 'things/gift/door']);
  level.renderSprite();
  level.displayImage(level.className, level.imageList);
  expect(find('gift/door')?.getComponent(Sprite)?.frame?.width).toBe(32);
});

test('the short countdown fails the level a second after 0', async () => {
  // Has to be inactive: `start_on_countdown_times` takes an active label for a count that is
  // already running and returns.
  const label = add('countdown_times', { active: false }).addComponent(Label);
  level.start_on_countdown_times();
  // 5 is shown at once and 0 after five seconds. Half a second later the level must still be going
  // on.
  await run(5.5);
  expect([label.text, level.gameOver]).toEqual(['0', false]);
  // Now 6.1 seconds have passed, so the sixth tick has come, which ends the count and hides the
  // label.
  await run(0.6);
  expect([label.node.active, level.gameOver]).toEqual([false, true]);
});

test('one animation goes back from where it stood, and the next runs forward', async () => {
  const figure = add('figure').addComponent(SlotSkeleton);
  const path = 'levels_ext_res/Prefab/LevelOxlo42/LevelOxlo42_DifficultySoars/flip';
  assets.load(path, 'skeleton', (_, skeleton) => Object.assign(figure, { skeleton }));
  await run(0.1);
  // Gives the direction in which the animation moves, 1 for forward and -1 for back. The first
  // wait lets a change take hold before the time is read.
  const step = async () => {
    await run(0.1);
    const { time } = figure;
    await run(0.2);
    return Math.sign(figure.time - time);
  };
  figure.play('idle');
  await run(0.5);
  level.pauseAndReverseAnimation(figure.node, 'idle');
  // The figure stands still for 0.1 seconds before it turns. This wait and the first one in `step`
  // carry the measurement past that pause.
  await run(0.1);
  expect(await step()).toBe(-1);
  // Nothing undoes the reversal by hand here, so this shows that it doesn't stick to the figure.
  figure.play('idle');
  expect(await step()).toBe(1);
});

test('of two nodes with one name the other takes it over', () => {
  const [first, second] = [1, 2].map(() => find('things')!.addChild(new Node('icon')));
  const part = new LevelOxloBase_CommonTemplatesCCC(level, find('things')!);
  // While both are there, the one added later is found.
  expect(part.KK.icon).toBe(second);
  second.destroy();
  part.refreshNodeTreeToKK();
  expect(part.KK.icon).toBe(first);
});

test('a plain collider is reported each time it comes to overlap', async () => {
  const [own, other] = [0, 200].map(x => add('box', { x, width: 50, height: 50 }));
  // Overlaps are looked for only among colliders marked as plain.
  for (const node of [own, other]) node.addComponent(BoxCollider, { plain: true });
  const onCollisionEnter = vi.fn();
  level.openCollisionManager();
  level.addCollisionScript({ elementNode: own, onCollisionEnter });
  // The boxes are 50 wide and one stays at 0. At 20 they meet, which is the first report; at 10
  // they still overlap, which is none; 200 parts them, and 0 gives the second.
  for (const x of [200, 20, 10, 200, 0]) {
    other.x = x;
    await run(0.1);
  }
  expect(onCollisionEnter).toHaveBeenCalledTimes(2);
});

test('what is lifted above the dark stays where it is seen, and goes back', async () => {
  const [things, gift] = [find('things')!, find('gift')!];
  // With the parent shifted, a gift that merely kept its local position under the new parent could
  // end up elsewhere.
  things.x = 40;
  const place = gift.worldPosition;
  const highlight = new LevelOxlo_CCC_HighlightLayerMgr(level);
  highlight.initBlackNode();
  highlight.showBlackNode();
  highlight.addNodeToBlackChildren(gift);
  await run(0.2);
  expect([gift.parent!.name, gift.worldPosition, highlight.bgNode.width]).toEqual(['blackNode', place, 9999]);
  highlight.resetBlackNode();
  expect([gift.parent!.name, gift.worldPosition]).toEqual(['things', place]);
});

test('showers that overlap use two nodes, and later ones use those again', async () => {
  const pool = new ParticleSystemPool(add('sparks', { active: false }).addComponent(Particles).node);
  const sky = add('sky');
  // No time passes between the two calls, so the first node is still busy when the second shower
  // begins.
  for (const _ of [1, 2]) pool.show(sky, { x: 0, y: 0 });
  // A copy, because the children are gone from `sky` by the time they are compared.
  const used = [...sky.children];
  await run(2);
  expect([used.length, sky.children.length]).toEqual([2, 0]);
  pool.showOnce(sky, { x: 0, y: 0 });
  expect(used.includes(sky.children[0])).toBe(true);
});

test('copies pile up in rows from the bottom', async () => {
  const parentNode = add('chest', { width: 300, height: 300 });
  new LevelPirnMgr(level).fullAnim({ parentNode, nodeArr: [find('gift')!], nums: 3 });
  await run(1);
  // Neighbours stand 130 apart. A third one in the row would be at 175, beyond half the chest's
  // width of 150, so it begins the next row at y 45.
  expect(parentNode.child('fullAnim')!.children.map(({ x, y }) => `${x} ${y}`)).toEqual([
    '-85 -85',
    '45 -85',
    '-85 45',
  ]);
});
