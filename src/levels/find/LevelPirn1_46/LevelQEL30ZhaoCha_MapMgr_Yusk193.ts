/*
 * Moves the cloud aside when it is tapped, and lets the crew react to the finds. A find is matched
 * with the figure it gives away, who is remembered in `#caught`.
 */
import { animate, type Node, to } from '#engine';
import { LevelQEL30ZhaoCha_MapOtherImgMgr_Parent } from '../../base/verbs/LevelQEL30ZhaoCha_MapOtherImgMgr_Parent.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { LevelQEL30ZhaoCha_Const } from '../single/LevelQEL30ZhaoCha_Const.ts';
import type { LevelPirn1_46 } from './LevelPirn1_46.ts';
import { crew } from './places.ts';

export class LevelQEL30ZhaoCha_MapMgr_Yusk193 extends LevelQEL30ZhaoCha_MapOtherImgMgr_Parent<LevelPirn1_46> {
  /** Those whose own thing has been found. */
  readonly #caught = new Set<Node>();

  init(): void {
    const { level } = this;
    this.touchClick(level.level193_cloud, (_, cloud) => animate(cloud, to(0.3, { x: cloud.x + 150 }, 'quadOut')));
    level.eventOn(LevelQEL30ZhaoCha_Const.EventName.FrameRight, ({ node }) => this.#react(node.name));
  }

  /** Who is caught stays sheepish, and the overseer starts at whatever isn't his. */
  #react(found: string): void {
    const { skeOverseer, otherImgLayer } = this.level;
    // Eight of the twelve spots give nobody away. Then `name` is undefined and `owner` null, and
    // the overseer still starts.
    const [name] = Object.entries(crew).find(([, { caughtWith }]) => caughtWith === found) ?? [];
    const owner = name ? otherImgLayer.child(name) : null;
    if (owner) {
      this.#caught.add(owner);
      bones.playLoopX(owner, 'caught');
    }
    if (owner === skeOverseer) return;
    // `#caught` is asked after the two starts and not before, so he turns sheepish even if his tea
    // was found meanwhile.
    bones.playOnceXByCountCb(skeOverseer, 'start', 2, () =>
      bones.playLoopX(skeOverseer, this.#caught.has(skeOverseer) ? 'caught' : 'idle'),
    );
  }
}
