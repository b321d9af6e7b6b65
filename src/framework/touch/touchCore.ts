import type { Node, TouchEvent } from '#engine';
import { Log } from '../core/Log.ts';

export type TouchCallback = (event: TouchEvent) => void;
export type MaybeNode = Node | null | undefined;
type Phase = 'start' | 'move' | 'end' | 'cancel';

export const removeAllTouch = (node: Node): void => {
  for (const phase of ['start', 'move', 'end', 'cancel']) node.off(`touch-${phase}`);
};

/** What both generations of the touch tools share; a missing node is reported in their name. */
export const touchCore = (name: string) => {
  /** Answers whether there is a node to listen to. */
  const isThere = (node: MaybeNode, what = 'endTouch'): node is Node => {
    if (!node) Log.error(`${name} ${what}  node == null`);
    return !!node;
  };
  const on =
    (what: string, ...phases: Phase[]) =>
    (node: MaybeNode, cb: TouchCallback): void => {
      if (isThere(node, what)) for (const phase of phases) node.on(`touch-${phase}`, cb);
    };
  const beginTouch = on('endTouch', 'start');
  const endTouch = on('endTouch', 'end');
  return {
    isThere,
    operations: {
      beginTouch,
      endTouch,
      endTouchWithCancel: on('endTouch', 'end', 'cancel'),
      touchMove: on('followTouch', 'move'),
      /** Held it lies in another parent, its place in the parent unchanged. */
      beginTouchChangeParent(node: MaybeNode, newParent: Node): void {
        if (!isThere(node)) return;
        const { parent } = node;
        beginTouch(node, () => newParent.addChild(node));
        endTouch(node, () => {
          node.parent = parent;
        });
      },
    },
  };
};
