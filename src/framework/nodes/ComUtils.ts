import type { Component, Node } from '#engine';

type Type<T extends Component> = new () => T;

/** Components that may not exist yet. */
export const ComUtils = {
  /** The node's component of that type, added when there is none. */
  touch: <T extends Component>(node: Node, type: Type<T>): T => node.getComponent(type) ?? node.addComponent(type),
  replace<T extends Component>(node: Node, type: Type<T>): T {
    node.getComponent(type)?.destroy();
    return node.addComponent(type);
  },
};
