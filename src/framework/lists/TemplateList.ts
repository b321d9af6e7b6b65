import { copy, type Node, type ScrollView } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';

export type Fill<T, Row = Node> = (row: Row, config: T, index: number) => void;

/** The node's scroll or page view, ready although the engine may not have woken it yet. */
export const viewOf = <View extends ScrollView>(node: Node, type: new () => View): View => {
  const view = node.getComponent(type)!;
  view.content ??= NodeUtils.seekC(node, 'content');
  return view;
};

/** Fills the node "content" with rows, copies of its first child. */
export abstract class TemplateList<T = any> extends BaseComponent {
  protected configs: readonly T[] = [];
  protected fill?: Fill<T>;
  #content: Node | null = null;
  #template: Node | null = null;

  protected get content(): Node {
    this.#content ??= NodeUtils.seekC(this.node, 'content')!;
    return this.#content;
  }
  /** The first child as it was before any row was filled. */
  protected get template(): Node {
    return this.#template!;
  }

  protected takeTemplate(): void {
    this.#template ??= copy(this.content.children[0]);
  }
  protected clear(): void {
    this.takeTemplate();
    NodeUtils.removeChildrenFromIndex(this.content, 0);
  }
  /** A filled row, not yet in the list. */
  protected makeRow(index: number): Node {
    const row = copy(this.template);
    this.fill?.(row, this.configs[index], index);
    return row;
  }

  onDestroy(): void {
    this.#template?.destroy();
  }
}
