/*
 * Plays the water level to check drops and picture animation, and drives the light controller by
 * hand without a level.
 */
import { expect, test } from 'vitest';
import { FrameAnimation, Sprite } from '#engine';
import type { LevelWater } from '../../../../assets/samples/levels/parts/LevelWater.ts';
import { playLevel } from '../../../../tests/play.ts';
import { run, tap } from '../../../../tests/player.ts';
import { WriteLevel_WavelightController } from './WriteLevel_WavelightController.ts';

test('drops of both colours fall into the cup; a ball that is gone gets none', async () => {
  const { level } = await playLevel<LevelWater>('LevelWater');
  await run(3);
  const colours = level.water_nodeArr.map(drop => drop.getComponent(Sprite)!.frame!.assetPath.match(/blue|red/)![0]);
  expect(colours).toEqual([...Array(6).fill('blue'), ...Array(6).fill('red')]);
  // A precision of -2 accepts a difference below 50, so each drop must lie between -300 and -200.
  for (const drop of level.water_nodeArr) expect(level.convertToNodeAR(drop).y).toBeCloseTo(-250, -2);

  level.balls_arr[0].ball_node.destroy();
  level.init_onReady_WriteLevel_Oxlo_draw_physics_water();
  const shown = () => level.water_nodeArr.filter(drop => drop.active).length;
  // The timer waits 0.15 seconds first, so nothing shows yet; 0.6 seconds later six drops at 0.02
  // apart have all had their turn.
  await run(0.1);
  expect(shown()).toBe(0);
  await run(0.6);
  expect([shown(), level.water_nodeArr[5].name]).toEqual([6, 'ball1_water_5']);
});

test('an animation of the picture table is not begun twice, and stops', async () => {
  const { level } = await playLevel<LevelWater>('LevelWater');
  const animation = level.cloud.getComponent(FrameAnimation)!;
  // One round lasts 0.6 seconds by default, so an animation still running after 2 shows that this
  // call did not replace the run already going.
  level.rain_obj.play(1);
  await run(2);
  expect([animation.isPlaying, animation.frames.length]).toEqual([true, 3]);
  tap('cloud');
  expect(animation.isPlaying).toBe(false);
});

test('the wave light sweeps to and fro, and its density has bounds', () => {
  const light = new WriteLevel_WavelightController();
  // 700 steps of 0.0075 cover 5.25: up 1.5, down 2 and up again by about 1.75, which is why IsAdd
  // ends as true.
  const times = Array.from({ length: 700 }, () => {
    light.update(0.01);
    return light.uniforms.u_time;
  });
  expect([Math.max(...times), Math.min(...times), light.IsAdd]).toEqual([
    expect.closeTo(1.5, 1),
    expect.closeTo(-0.5, 1),
    true,
  ]);
  for (const [asked, kept] of [
    [5, 10],
    [120, 90],
  ]) {
    light.setLightDensity(asked);
    expect(light.uniforms.u_density).toBe(kept);
  }
});
