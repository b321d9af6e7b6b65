/*
 * Starts the physics world, joins two kits for falling water and for the cloud's frame animation,
 * and sets the rain going. The ball nodes and their colours are listed before the water kit is
 * started.
 */
import type { Node } from '#engine';
import { WriteLevel_Oxlo_draw_physics_water } from '#levels/kits/water/WriteLevel_Oxlo_draw_physics_water.ts';
import {
  type FrameState,
  WriteLevel_Oxlo_stateMachine_animation,
} from '#levels/kits/water/WriteLevel_Oxlo_stateMachine_animation.ts';
import { critterPictures } from './critterPictures.ts';
import { PlainLevel } from './PlainLevel.ts';

/** Only to be looked at; a tap on the cloud stops it and starts it again. */
export class LevelWater extends WriteLevel_Oxlo_stateMachine_animation(WriteLevel_Oxlo_draw_physics_water(PlainLevel)) {
  static resUtils = critterPictures(
    'common_blue_water',
    'common_red_water',
    ...[1, 2, 3].map(n => `animation_cloud_rain_${n}`),
  );
  declare cloud: Node;
  declare rain_obj: FrameState;

  init_onReady(): void {
    this.initPhysicalWorld();
    // Colour and node go together by index: blue with ball0, red with ball1.
    this.balls_arr = ['blue', 'red'].map((color, i) => ({ color, ball_node: this.memberNode(`ball${i}`)! }));
    this.init_onLoad_WriteLevel_Oxlo_draw_physics_water();
    this.init_onReady_WriteLevel_Oxlo_draw_physics_water();
    this.init_animation();
    // Starts as true to match the play call that follows.
    let isRaining = true;
    this.rain_obj.play();
    // The flag is flipped before it is read, so the first tap makes it false and stops the rain,
    // and the second plays it again.
    this.cloud.on('touch-end', () => this.rain_obj[(isRaining = !isRaining) ? 'play' : 'stop']());
  }
}
