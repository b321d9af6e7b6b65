import type { Node } from '#engine';
import { Log } from '#framework';

/** Looks among a node's own children before it looks inside them. */
export const find_node = (name: string, root?: Node | null, warn = true): Node | null => {
  if (!root) return null;
  // a node that was destroyed stands in its parent's list until the next frame
  const children = root.children.filter(child => child.isValid);
  let found = children.find(child => child.name === name) ?? null;
  for (const child of children) found ??= find_node(name, child, false);
  if (!found && warn) Log.error(`寻找节点 ${name} 为空`);
  return found;
};
