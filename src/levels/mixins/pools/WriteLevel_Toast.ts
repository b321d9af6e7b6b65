/*
 * Shows texts on pooled copies of a template node, which return to the pool once faded out. The
 * template and parent must be registered before the first text is shown. Each text has its own
 * node, so several can overlap.
 */
import { animate, by, type Node, type Step, to } from '#engine';
import { LabelUtils } from '#framework';
import type { Class } from '../mixin.ts';
import { WriteLevel_pool } from './WriteLevel_pool.ts';

const key = 'level_toast';

/** Short texts over the level, copied from a node with a label. */
export const WriteLevel_Toast = <B extends Class<{ level_mainLayer: Node }>>(Base: B) =>
  class extends WriteLevel_pool(Base) {
    default_text = '';
    default_pos = { x: 0, y: 0 };
    toast_parent: Node | null = null;

    add_pool_onReady(template: Node, parent = this.level_mainLayer): void {
      this.add_node_map(key, template);
      this.toast_parent = parent;
    }
    /** It rises before it fades. */
    show_tips_label(text = ''): void {
      this.#show(text, 1, by(0.3, { y: 200 }));
    }
    /**
     * Stays in place for 1.3 seconds, then fades.
     */
    show_tips_label_1(text = ''): void {
      this.#show(text, 1.3);
    }

    #show(text: string, ...steps: Step[]): void {
      const node = this.get_node_by_pool(key);
      if (!node) return;
      if (text || this.default_text) LabelUtils.setString(node, text || this.default_text);
      // A reused node comes back faded to 0 and perhaps raised by 200, so both are reset.
      Object.assign(node, { parent: this.toast_parent, active: true, position: this.default_pos, opacity: 255 });
      animate(node, ...steps, to(0.1, { opacity: 0 }), () => this.put_node_by_pool(key, node));
    }
  };
