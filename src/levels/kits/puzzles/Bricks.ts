import type { Label, Node } from '#engine';
import { Body, PolygonCollider, physics } from '#engine/physics';
import { Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_Contact } from '../../mixins/physics/WriteLevel_Utils_Contact.ts';

/** Bricks are pushed off a platform, and the figure on them has to stay up. */
export const Bricks = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** The figure. */
    declare icon: Node;
    declare brik_arr: readonly Node[];
    /** What reaches it has fallen. */
    declare bottom: Node;
    /** How many are still to fall. */
    declare brik_count: number;
    declare count_label: Label;
    /** The seconds that the figure then has to last; `time_Node` shows them with the level's pictures "count_<n>". */
    declare max_time: number;
    declare time_num: number;
    declare time_Node: Node;
    declare blockInput: Node;
    start_time = false;
    is_fail = false;
    current_brik: Node | null = null;

    click_brik(): void {
      this.traceFinger({
        startCallback: ({ touch }) => {
          this.icon.getComponent(Body)!.fixedRotation = false;
          const isTouched = (brick: Node) => brick.active && brick.getComponent(PolygonCollider)!.holds(touch.current);
          this.current_brik = this.brik_arr.find(isTouched) ?? null;
        },
        moveCallback: ({ touch }) => {
          if (this.current_brik && !this.start_time) this.current_brik.x += touch.delta.x;
        },
        endCallback: () => {
          this.current_brik = null;
        },
      });
    }

    addScript_brik_bottom(): void {
      const fallen = new Set<Node>();
      this.bottom.addComponent(WriteLevel_Utils_Contact).onBeginContact = (_contact, _own, { node }) => {
        // a body of several shapes lands more than once
        if (fallen.has(node)) return;
        fallen.add(node);
        node.active = false;
        if (node === this.icon) this.#fail();
        else if (!this.start_time) this.#count();
      };
    }

    #count(): void {
      this.count_label.text = `${--this.brik_count}`;
      Log.pLog('brik_count: ', this.brik_count);
      if (this.brik_count || this.is_fail) return;
      Log.pLog('开始胜利倒计时');
      this.start_time = this.time_Node.active = this.blockInput.active = true;
      this.schedule(this.brik_time_callback, 1, this.max_time - 1);
    }

    #fail(): void {
      this.is_fail = true;
      Log.pLog('is_fail: ', this.is_fail);
      this.unschedule(this.brik_time_callback);
      this.loseOver();
    }

    brik_time_callback(): void {
      Log.pLog('time_num: ', --this.time_num);
      if (this.time_num) return this.setSpriteFrameByResUtilsName(this.time_Node, `count_${this.time_num}`);
      if (this.is_fail) return;
      physics.isOn = this.time_Node.active = false;
      this.winOverEvent(1);
    }
  };
