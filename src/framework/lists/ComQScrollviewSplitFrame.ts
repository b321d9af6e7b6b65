/*
 * Works through the configs at one row per update, and starts over whenever initialize is called.
 * Rows that stand at an index are filled again, missing ones are made, and one last update removes
 * the surplus and stops the work.
 */
import type { Node } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { type Fill, TemplateList } from './TemplateList.ts';

/** One row a frame; rows that exist are filled again. */
export class ComQScrollviewSplitFrame<T = any> extends TemplateList<T> {
  /** Null before the first fill and after each. */
  #list: Node | null = null;
  #next = 0;

  protected get content(): Node {
    return NodeUtils.seekC(this.#list, 'content')!;
  }

  initialize(node: Node, configs: readonly T[], fill?: Fill<T>): this {
    // Set first, because content is looked up in it.
    this.#list = node;
    this.configs = configs;
    this.fill = fill;
    this.#next = 0;
    this.takeTemplate();
    return this;
  }
  update(): void {
    if (!this.#list) return;
    const index = this.#next;
    if (index >= this.configs.length) {
      // With 3 configs over 5 old rows, the fourth update removes rows 3 and 4.
      NodeUtils.removeChildrenFromIndex(this.content, index);
      this.#list = null;
      return;
    }
    this.#next++;
    const held = this.content.children[index];
    if (held) return this.fill?.(held, this.configs[index], index);
    const row = this.makeRow(index);
    row.name = `clone${index}`;
    this.content.addChild(row);
  }
}
