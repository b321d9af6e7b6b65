/*
 * Turns the level's picture table into animations that can be started and stopped by name. Keys
 * are split at the underscores and grouped by their third part; each group whose node is found
 * becomes a state object set on the level. init_animation has to run before such a member is used.
 * Players on the same node share the map of clips, which tells them whose clip was started last.
 */
import type { Node } from '#engine';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';

interface Player {
  play(repeatCount?: number, duration?: number): void;
  stop(): void;
}

export interface FrameState extends Player {
  nodeName: string;
  animation_name: string;
  animation_img_arr: string[];
}

/** The pictures "animation_<node>_<name>_<n>" of a level become its member "<name>_obj", which plays and stops them. */
export const WriteLevel_Oxlo_stateMachine_animation = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    animation_obj_arr: FrameState[] = [];
    /** The one clip that each node's component plays. */
    readonly #clips = new Map<Node, string>();

    init_animation(): void {
      // "animation_cloud_rain_1" gives the node "cloud" and the name "rain", so neither may
      // contain an underscore.
      const rows = Object.entries(this.resUtils[this.className])
        .filter(([key]) => key.includes('animation'))
        .map(([key, url]) => ({ parts: key.split('_'), url }));
      this.animation_obj_arr = [...new Set(rows.map(({ parts }) => parts[2]))].flatMap(animation_name => {
        // The node comes from the first row of the group, so a name should belong to one node. The
        // pictures keep the order of the table; their numbers are not sorted.
        const own = rows.filter(({ parts }) => parts[2] === animation_name);
        const [nodeName, animation_img_arr] = [own[0].parts[1], own.map(({ url }) => url)];
        const node = this.memberNode(nodeName) ?? this.find_node(nodeName, this.layer ?? this.level_mainLayer);
        // An empty array vanishes in flatMap, so a missing node costs only its own animation.
        if (!node) return [];
        const player = this.init_animName(node, `${nodeName}_${animation_name}_animationComp`, animation_img_arr);
        const state = { nodeName, animation_name, animation_img_arr, ...player };
        Reflect.set(this, `${animation_name}_obj`, state);
        return state;
      });
    }

    init_animName(node: Node, clip: string, frames: readonly string[]): Player {
      this.setNetWorkAnimationFrames(clip, frames);
      const animation = this.addNetWorkAnimation(node, clip, { sample: 10 });
      this.addNetWorkAnimationStateArg(animation, clip, { seconds: 0.6, plays: 0 });
      Reflect.set(this, clip, animation);
      // Both tests are needed: the component may be running another clip of the same node, which
      // this player must neither stop nor take for its own.
      const isPlaying = () => animation?.isPlaying && this.#clips.get(node) === clip;
      return {
        // A call during the same clip returns at once, so its repeatCount and duration have no
        // effect on the running one.
        play: (repeatCount = Number.POSITIVE_INFINITY, duration = 0.6) => {
          if (isPlaying()) return;
          this.#clips.set(node, clip);
          this.playNetWorkAnimation(node, clip, { sample: 10 }, { repeatCount, duration });
        },
        stop: () => {
          if (isPlaying()) animation!.stop();
        },
      };
    }
  };
