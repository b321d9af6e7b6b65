/*
 * Builds the rows of a list out of loose parts under one shared node, with no node for a row
 * itself. The first call takes the parts found there as row 0 and keeps copies as models; later
 * calls add missing rows from the models, fill all rows again and destroy the surplus.
 */
import { copy, Layout, type Node, ScrollView } from '#engine';
import { BaseComponent } from '../ui/BaseComponent.ts';
import { type Fill, viewOf } from './TemplateList.ts';

type Row = Record<string, Node>;

/** All rows inside the content's one child, so that the parts of one name are drawn together. */
export class ComQScrollviewSingleItem<T = any> extends BaseComponent {
  #base: Node | null = null;
  #height = 0;
  /** The first row's parts as they were. */
  #parts: Node[] = [];
  #rows: Row[] = [];

  initialize(scrollviewNode: Node, configs: readonly T[], fill?: Fill<T, Row>): void {
    const content = viewOf(scrollviewNode, ScrollView).content!;
    const gap = content.getComponent(Layout)?.spacingY ?? 0;
    if (!this.#base) {
      this.#base = content.children[0];
      this.#height = this.#base.height;
      const first = [...this.#base.children];
      first.forEach((part, index) => {
        // Every row uses the same numbers, so equal parts of all rows are neighbours in the
        // drawing order.
        part.zIndex = index + 1;
      });
      this.#parts = first.map(copy);
      // Keyed by name, so the names have to differ within a row.
      this.#rows = [Object.fromEntries(first.map(part => [part.name, part]))];
    }
    const pitch = this.#height + gap;
    this.#base.height = pitch * configs.length;
    configs.forEach((config, index) => {
      // With a height of 80 and a gap of 10, row 2 lies 180 below row 0.
      this.#rows[index] ??= this.#make(-pitch * index);
      fill?.(this.#rows[index], config, index);
    });
    // An empty list removes row 0 too; the models can make it again.
    for (const row of this.#rows.splice(configs.length)) for (const part of Object.values(row)) part.destroy();
  }
  getItemByIndex(index: number): Row | null {
    return this.#rows[index] ?? null;
  }
  onDestroy(): void {
    // The models were never added to a parent, so they have to be destroyed by hand.
    for (const part of this.#parts) part.destroy();
  }

  #make(y: number): Row {
    return Object.fromEntries(
      this.#parts.map((model, index) => {
        const part = copy(model);
        part.zIndex = index + 1;
        part.y += y;
        this.#base!.addChild(part);
        return [part.name, part];
      }),
    );
  }
}
