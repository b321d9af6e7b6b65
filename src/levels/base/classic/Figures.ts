import { type Component, copy, type Node, type Point } from '#engine';
import { Log } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import { find_node } from '../../mixins/nodes/find_node.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';

type Done = (node: Node) => void;

/** Jointed figures that may be asked again and again for what they already do. */
export const Figures = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    /** The cloud of a brawl; a level that has one sets it. */
    oxlo_base_fight_ske: Node | null = null;

    playDragonBones(node: Node | null, animationName: string, loop = false, done?: Done): void {
      if (!node) return Log.pLog('playDragonBones !node return==>');
      if (!bones.getArmatureDisplay(node)?.animations.includes(animationName)) return;
      const before = node.data.playDragonBones_config;
      if (before?.playing && before.animationName === animationName)
        return Log.pLog('playDragonBones 正在播放中则不执行 return==>', node.parent?.name);
      const state = { animationName, playing: true };
      node.data.playDragonBones_config = state;
      if (loop) return bones.playLoopX(node, animationName);
      bones.playOnceX(node, animationName, () => {
        // the listener also hears whatever the figure plays later
        if (!state.playing) return;
        state.playing = false;
        done?.(node);
      });
    }

    /** On a copy of the node "fight". */
    playFightAnimation(world: Point, animationName: string, loop = false, done?: Done): Node | undefined {
      const template = (this.oxlo_base_fight_ske &&= find_node('fight', this.node));
      if (!template) return;
      const fight = template.parent!.addChild(copy(template));
      Object.assign(fight, { name: 'new_oxlo_base_fight_ske', worldPosition: world, active: true });
      this.playDragonBones(fight, animationName, loop, done);
      return fight;
    }

    /** Stands still for a moment, then goes back from there. */
    pauseAndReverseAnimation(node: Node, animationName: string): void {
      const figure = bones.getArmatureDisplay(node)!;
      const { time } = figure;
      figure.isPaused = true;
      figure.scheduleOnce(() => {
        figure.play(animationName);
        figure.time = time;
        figure.reverse();
      }, 0.1);
    }
  };
