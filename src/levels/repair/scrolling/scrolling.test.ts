/*
 * Plays the LevelHeat level with simulated touches and checks what follows. The helpers press a
 * node at its world position and move the finger; `run` then lets game time pass, so that
 * releases, returns and panels can finish before the next check. The first tests go through whole
 * rounds, won and lost. The later ones look at single rules: how the bar chooses between scrolling
 * and lifting, where missed props return to, and how the temperature counts its causes.
 */
import { expect, test, vi } from 'vitest';
import { type Node, type Point, Sprite, touch } from '#engine';
import { plus, qel } from '#framework';
import type { LevelHeat } from '../../../../assets/samples/levels/parts/LevelHeat.ts';
import { playLevel } from '../../../../tests/play.ts';
import { isShown, run } from '../../../../tests/player.ts';
import { WriteLevel_Utils_Audio } from '../../mixins/sounds/WriteLevel_Utils_Audio.ts';
import { LevelQEL30PoWu_AudioMgr } from './cues.ts';
import { LevelQEL30PoWu_BGViewPropMgr } from './sceneProps.ts';

const enter = async () => (await playLevel<LevelHeat>('LevelHeat')).level;
/**
 * The finger is still down afterwards, so the caller must release it or move it on.
 */
const pull = (from: Node, by: Point) => touch.press(from.worldPosition).moveTo(plus(from.worldPosition, by));
const scroll = (level: LevelHeat, x: number) => pull(level.maskView, { x, y: 0 }).release();
/**
 * The first step, 10 sideways and 8 up, is steep enough for the bar to lift a copy; with 7 up it
 * would scroll instead, as the third test shows.
 */
const give = (level: LevelHeat, prop: Node) =>
  pull(prop, { x: 10, y: 8 })
    .moveTo(level.she.toWorld({ x: 0, y: 200 }))
    .release();

// The gauge starts at 40. The two props take 5 each, which gives 30, and the window takes it to
// 25.
test('the room is cooled by its props, its window and the bar, each cause once', async () => {
  const level = await enter();
  const degrees = () => level.getWenDuMgr().getDuShu();
  for (const prop of [level.yiFu, level.heiSi]) {
    const edge = { x: level.node.width - 20, y: prop.worldPosition.y };
    const finger = touch.press(prop.worldPosition).moveTo(edge);
    // Holding the finger near the edge scrolls the room by itself; after a second it has come to
    // its end at -325.
    await run(1);
    // upright, and still under the finger at the room's end
    expect([level.BGLayer.x, prop.angle, Math.round(prop.worldPosition.x)]).toEqual([-325, 0, edge.x]);
    finger.moveTo(level.basket.worldPosition).release();
    expect(level.canAllTouch()).toBe(false);
    await run(0.3);
    // Brings the room back from -325 to 0, so that the next prop starts from the same view.
    scroll(level, 325);
  }
  expect(degrees()).toBe(30);

  // Far more than the room can go, so it stops at its other end.
  scroll(level, 999);
  expect(level.BGLayer.x).toBe(325);
  // Only the first tap cools, from 30 to 25; the second finds its cause used up.
  for (const _ of [1, 2]) {
    touch.tap(level.pane);
    await run(0.2);
    expect(degrees()).toBe(25);
  }
  // what can't be moved scrolls the room
  pull(level.pane, { x: -325, y: 0 }).release();
  expect(level.BGLayer.x).toBe(0);

  pull(level.books, { x: -220, y: 0 }).release();
  give(level, level.ice);
  await run(0.2);
  expect(level.wenDuProgress.getComponent(Sprite)!.fillRange).toBeCloseTo(40 / 70);
  await run(3);
  expect([isShown('MiniGameWinPnl'), isShown('bubble')]).toEqual([true, false]);
});

test('fire loses: the gauge comes forward and runs full, and nothing moves any more', async () => {
  const level = await enter();
  const { wenDuBG } = level;
  const rest = wenDuBG.position;
  expect(rest.x).toBe(375 - 46 - 10);
  give(level, level.fire);
  await run(1.4);
  expect([wenDuBG.x, wenDuBG.scale, level.wenDuProgress.getComponent(Sprite)!.fillRange]).toEqual([0, 2, 1]);
  // A win that is reported after the loss must not replace it.
  level.ruleDone();
  level.showWinView(0);
  await run(3);
  expect([wenDuBG.position, level.canAllTouch(), isShown('MiniGameFailPnl')]).toEqual([rest, false, true]);
  expect(isShown('MiniGameWinPnl')).toBe(false);
});

test('the first move on the bar decides between scrolling and a copy, which goes back if no rule takes it', async () => {
  const level = await enter();
  const state = () => [level.propLayer.x, level.propTempLayer.children.filter(({ name }) => name === 'books').length];
  const finger = pull(level.books, { x: -10, y: 7 });
  expect(state()).toEqual([-10, 0]);
  // past its end
  finger.moveTo(plus(finger.current, { x: -300, y: 200 })).release();
  expect(state()).toEqual([-10, 0]);
  give(level, level.books);
  // The copy is still there right after release and needs a moment to go home.
  expect(state()).toEqual([-10, 1]);
  await run(0.3);
  pull(level.books, { x: -10, y: 0 }).release();
  expect(state()).toEqual([-20, 0]);
});

test('a prop that misses goes back: the lifted kind to where it was taken, the plain kind to its first place', async () => {
  const level = await enter();
  const { yiFu } = level;
  const held: boolean[] = [];
  qel.EventLemb.on('TouchPropChangeSkeSkin', (_, isHeld) => held.push(isHeld));
  const miss = async () => {
    // Not the prop's first place, so the result tells the two kinds apart: -150 is where it was
    // taken, -230 below is where its manager first saw it.
    yiFu.x = -150;
    pull(yiFu, { x: 50, y: 200 }).release();
    await run(0.2);
    return [yiFu.parent!.name, Math.round(yiFu.x), Math.round(yiFu.angle), level.BGLayer.x];
  };
  expect([await miss(), held]).toEqual([
    ['viewBG', -150, 20, 0],
    [true, false],
  ]);

  level.offTouch(yiFu);
  // Has to be set before the manager is made, since this becomes the first place.
  yiFu.x = -230;
  level._bgViewPropList = [yiFu];
  new LevelQEL30PoWu_BGViewPropMgr(level);
  expect(await miss()).toEqual(['viewBG', -230, 20, 0]);
});

test('a room that the level holds still is not freed by a tap on a fixed prop', async () => {
  const level = await enter();
  scroll(level, 200);
  level.getBgViewMgr().stopMoveBGView();
  touch.tap(level.pane);
  await run(0.2);
  scroll(level, -100);
  // 35 shows that the tap itself did count, though the room stayed at 200.
  expect([level.getWenDuMgr().getDuShu(), level.BGLayer.x]).toEqual([35, 200]);
});

test('props that are sent home together can all be taken again', async () => {
  const level = await enter();
  const props = [level.yiFu, level.heiSi];
  for (const prop of props) level.propMoveTargetToPrePos(prop);
  await run(0.2);
  expect(props.map(prop => prop.data.dataMgr!.canTouch())).toEqual([true, true]);
});

test('a cause warms once and cools once, in turns; an inverse one begins by cooling', async () => {
  const gauge = (await enter()).getWenDuMgr();
  gauge.setInverseSignArr(['Rain']);
  // Each row gives the call, the cause, the amount and the temperature afterwards. An amount that
  // is left out or zero counts as 5: taking 0 for Fire leads from 52 to 47.
  const steps = [
    ['sub', 'Fire', undefined, 40],
    ['add', 'Fire', 12, 52],
    ['add', 'Fire', undefined, 52],
    ['sub', 'Fire', 0, 47],
    ['add', 'Fire', 0, 47],
    ['add', 'Rain', undefined, 47],
    ['sub', 'Rain', 7, 40],
    ['sub', 'Rain', 7, 40],
    ['add', 'Rain', undefined, 45],
  ] as const;
  for (const [how, cause, amount, degrees] of steps) {
    gauge[`${how}OneDuShu`](cause, amount);
    expect(gauge.getDuShu()).toBe(degrees);
  }
});

test('a cue plays its clips by their delays', async () => {
  const level = await enter();
  // Spied on before the manager is made, because its clips are played through this component.
  const played = vi.spyOn(level.node.addComponent(WriteLevel_Utils_Audio), 'playAudio');
  new LevelQEL30PoWu_AudioMgr(level).playGaiGirl();
  await run(0.2);
  expect(played).toHaveBeenCalledOnce();
  await run(0.2);
  expect(played.mock.calls.map(([clip]) => clip)).toEqual(['4_cloth', '2_fly', '7_girl_laugh']);
});
