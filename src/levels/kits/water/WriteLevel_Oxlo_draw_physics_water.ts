/*
 * Makes hidden copies of one model drop inside the balls and lets a timer switch them on one after
 * another. The load step finds the nodes by name and hands the camera's picture to a sprite; the
 * ready step starts a new drop list and fills it. The list and the counter are shared by
 * generateWater and scheduleWater, so drops appear in the order in which they were pushed. The
 * host must have filled balls_arr before the ready step.
 */
import { Camera, copy, type Node, Sprite } from '#engine';
import { Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';

declare global {
  interface NodeData {
    /** For the host. */
    collision_arr?: unknown[];
  }
}

/** Fills balls with drops, and shows what a second camera sees of them. */
export const WriteLevel_Oxlo_draw_physics_water = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    declare waterCamera: Node;
    /** The model of a drop, with its body if it has one. */
    declare prefab_water: Node;
    declare water_layer: Node;
    declare water_init_pos: Node;
    declare water_camera_show_layer: Node;
    /** The host fills it; the last digit of a ball's name is its place here. */
    balls_arr: { ball_node: Node; color: string }[] = [];
    water_nodeArr: Node[] = [];
    eachColor_water_count = 6;
    _waterGenrateCount = 0;
    start_water = false;

    init_onLoad_WriteLevel_Oxlo_draw_physics_water(): void {
      for (const name of [
        'waterCamera',
        'prefab_water',
        'water_layer',
        'water_init_pos',
        'water_camera_show_layer',
      ] as const)
        this[name] = this.find_node(name, this.node)!;
      this.waterCamera.setSize(this.node.width, this.node.height);
      const camera = Object.assign(this.waterCamera.getComponent(Camera)!, { runs: true });
      this.water_camera_show_layer.getComponent(Sprite)!.frame = camera.frame;
    }
    init_onReady_WriteLevel_Oxlo_draw_physics_water(): void {
      this.water_nodeArr = [];
      this.eachColor_water_count = 6;
      this.generateWater();
    }

    generateWater(): void {
      // A destroyed ball is skipped, so the drop list can be shorter than balls times drops.
      for (const { ball_node: ball } of this.balls_arr.filter(({ ball_node }) => ball_node.isValid))
        for (let k = 0; k < this.eachColor_water_count; k++) {
          const drop = Object.assign(copy(this.prefab_water), { name: `${ball.name}_water_${k}`, active: false });
          drop.data.collision_arr = [];
          this.setWaterPosition(k, ball.addChild(drop));
          this.water_nodeArr.push(drop);
          Log.pLog('push water ==>', drop.name);
          // The index comes from the name, not from the filtered loop: "ball1" reads balls_arr[1]
          // even when ball 0 is gone. Entries must therefore keep their places, and a name without
          // a fitting last digit would throw here.
          const { color } = this.balls_arr[Number(ball.name.at(-1))];
          this.setNetWorkSpriteImage(this.resUtils[this.className][`common_${color}_water`], drop);
        }
      this._waterGenrateCount = 0;
      // Two balls with 6 drops give 12 - 1 = 11 repeats after the first call. Balls that are gone
      // are counted too; scheduleWater ends the timer early for them.
      this.schedule(this.scheduleWater, 0.02, this.balls_arr.length * this.eachColor_water_count - 1, 0.15);
      this.start_water = true;
    }
    setWaterPosition(k: number, drop: Node): void {
      drop.position = { x: 5 * k, y: 0 };
    }
    /** Shows the next drop. */
    scheduleWater(): void {
      // With 6 drops in the list, the seventh call finds none left and removes the timer.
      if (this._waterGenrateCount < this.water_nodeArr.length)
        this.water_nodeArr[this._waterGenrateCount++].active = true;
      else this.unschedule(this.scheduleWater);
    }
  };
