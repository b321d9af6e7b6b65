import type { Node } from '#engine';
import { Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { addCopy } from './host.ts';
import { NeftUtils } from './NeftUtils.ts';
import { Typing } from './Typing.ts';

/** Loose parts of characters are pushed together; the player types what they make. */
export const WriteLevel_Neft_PingZi = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Typing(Base) {
    declare bg: Node;
    declare pianShou_layer: Node;
    declare pianShou_p: Node;
    declare pianShouArr: readonly string[];
    taskWords = '至少拼出';

    /** For laying a level out. */
    createWord(): void {
      const { pianShou_layer: layer } = this;
      Log.pLog(layer);
      if (layer.children.length) return Log.pLog('pianShou_layer 已经生成子节点');
      for (const [i, text] of this.pianShouArr.entries()) addCopy(this.pianShou_p, layer, `pianShou_${i}`, text);
    }

    /** Of parts that overlap the finger gets the one made first, whatever lies on top. */
    clickPianShou(): void {
      const parts = [...this.pianShou_layer.children];
      let held: Node | undefined;
      this.traceFinger({
        elementNode: this.bg,
        startCallback: event => {
          held = parts.find(part => this.checkInstersTargetNode(event, part));
          if (held) NeftUtils.setSiblingIndex_max(held);
        },
        moveCallback: event => held && this.addDeltaToNode(held, event),
      });
    }
  };
