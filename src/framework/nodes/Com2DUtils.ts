/*
 * Adds to the tools of `ComUtils` a removal that passes silently over a node without the
 * component.
 */
import type { Component, Node } from '#engine';
import { ComUtils } from './ComUtils.ts';

export const Com2DUtils = {
  ...ComUtils,
  removeComponent<T extends Component>(node: Node, type: new () => T): void {
    node.getComponent(type)?.destroy();
  },
};
