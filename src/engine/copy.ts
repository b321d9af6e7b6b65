/*
 * Copies a tree in two passes. The first clones the nodes, children before components, and notes
 * the twin of each original; the second fills in the settings once all twins are known. A setting
 * may point to a node that is cloned after its owner, so a single pass would leave it pointing
 * into the original.
 */
import { type ComponentClass, ownValue, settingsOf } from './component.ts';
import { guarded } from './log.ts';
import { Node } from './node.ts';

/** A deep copy of any node: names, places, settings. Settings that point into the tree point into the copy. */
export const copy = (original: Node): Node => {
  const twins = new Map<unknown, unknown>();
  const pending: (() => void)[] = [];
  // What has no twin, like an asset or a node outside the copied tree, is shared by both.
  const twin = (value: unknown): unknown =>
    Array.isArray(value) ? value.map(twin) : twins.has(value) ? twins.get(value) : value;
  const clone = (node: Node): Node => {
    const made = new Node(node.name);
    twins.set(node, made);
    made.position = node.position;
    made.angle = node.angle;
    made.scaleX = node.scaleX;
    made.scaleY = node.scaleY;
    made.opacity = node.opacity;
    made.color = node.color;
    made.blend = node.blend;
    made.setAnchor(node.anchorX, node.anchorY);
    made.setSize(node.width, node.height);
    made.zIndex = node.zIndex;
    made.active = node.active;
    for (const child of node.children) made.addChild(clone(child));
    for (const component of node.components) {
      const type = component.constructor as ComponentClass;
      const added = made.addComponent(type);
      twins.set(component, added);
      added.enabled = component.enabled;
      pending.push(() => {
        const kinds = settingsOf(type);
        for (const name in kinds) {
          const value = (component as any)[name];
          // Plain lists and records get their own copy, so that changing one component's leaves
          // the other's alone.
          (added as any)[name] = kinds[name] === 'value' ? ownValue(value) : twin(value);
        }
      });
    }
    return made;
  };
  const made = clone(original);
  for (const settle of pending) guarded('Copying a component', settle);
  return made;
};
