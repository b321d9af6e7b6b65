/*
 * Lays out a grid of copied nodes, one of them made from a different model at a random place, and
 * lets the player tap the odd one. `find_the_difference_init` has to run before
 * `find_the_difference_opentouch`, which binds only the items that are in `all_item_arr` at that
 * moment.
 */
import { animate, by, copy, forever, type Node, parallel, to } from '#engine';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';

interface OddOptions {
  parent: Node;
  /** The models of the many, and of the one. */
  normal_node: Node;
  special_node: Node;
  /** Rows and columns, and the gaps between them. */
  count_line?: number;
  count_column?: number;
  interval_line?: number;
  interval_column?: number;
}

/** Rows of like things, of which one differs. */
export const OddItem = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    is_can_start = false;
    all_item_arr: Node[] = [];
    random_special_index = 0;

    find_the_difference_init({ parent, normal_node, special_node, ...grid }: OddOptions): void {
      const { count_line: rows = 0, count_column: columns = 0, interval_line = 0, interval_column = 0 } = grid;
      this.is_can_start = false;
      // Three rows of four give the bounds 0 and 11, matching the indexes of the list built next.
      this.random_special_index = this.random_int(0, rows * columns - 1);
      this.all_item_arr = Array.from({ length: rows * columns }, (_, i) => {
        // The grid is centred on the parent and filled row by row from the top. Four columns of
        // width 100 with gaps of 20 stand at -180, -60, 60 and 180. Both models are spaced by the
        // size of `normal_node`.
        const item = Object.assign(copy(i === this.random_special_index ? special_node : normal_node), {
          x: ((i % columns) - (columns - 1) / 2) * (normal_node.width + interval_column),
          y: ((rows - 1) / 2 - Math.floor(i / columns)) * (normal_node.height + interval_line),
          scale: 0,
          active: true,
        });
        animate(parent.addChild(item), parallel(by(0.6, { angle: 360 }), to(0.6, { scale: 1 })), () => {
          this.is_can_start = true;
        });
        return item;
      });
    }

    find_the_difference_opentouch(): void {
      for (const [i, item] of this.all_item_arr.entries())
        this.clickCallBack({
          elementNode: item,
          endCallback: event => {
            // Taps are ignored until an item has finished growing in.
            if (!this.is_can_start) return;
            if (i !== this.random_special_index) return this.loseOver(undefined, event);
            animate(item, forever(to(0.15, { scale: 0.9 }), to(0.15, { scale: 1 })));
            this.winOverEvent(2, item);
          },
        });
    }
  };
