/*
 * Turns a prefab's tree into live nodes in two passes: first all nodes with their components, then
 * the components' settings, so that a setting can name a node from anywhere in the tree. The same
 * kinds of settings tell which assets a tree needs before it is made.
 */
import { assets } from './assets.ts';
import type { AssetKind } from './assetTypes.ts';
import { type ComponentClass, ownValue, settingsOf } from './component.ts';
import type { Tree } from './jsx.ts';
import { guarded, report } from './log.ts';
import { Node } from './node.ts';

/** Makes the nodes of a prefab. Its assets must be loaded; what is missing is logged and left out. */
export const make = (tree: Tree): Node => {
  const settle: (() => void)[] = [];
  const build = (part: Tree): Node => {
    const node = new Node(part.name);
    node.position = { x: part.x ?? 0, y: part.y ?? 0 };
    if (part.anchor) node.setAnchor(...part.anchor);
    node.setSize(part.width ?? 0, part.height ?? 0);
    if (part.angle) node.angle = part.angle;
    // A single number counts for both axes: `2` becomes `[2]`, and the missing second value is
    // read from the `scaleX` just set.
    if (part.scale !== undefined) [node.scaleX, node.scaleY = node.scaleX] = [part.scale].flat();
    if (part.opacity !== undefined) node.opacity = part.opacity;
    if (part.color !== undefined) node.color = part.color;
    if (part.blend) node.blend = part.blend;
    if (part.z) node.zIndex = part.z;
    if (part.active === false) node.active = false;
    for (const { component, settings } of part.components)
      guarded(`Making ${component.name} of "${tree.name}"`, () => {
        const added = node.addComponent(component);
        settle.push(() => {
          for (const [name, value] of Object.entries(settings))
            guarded(`Setting ${component.name}.${name}`, () => give(added, name, value, root));
        });
      });
    for (const child of part.children) node.addChild(build(child));
    return node;
  };
  // The collected settings use `root`, so they can't run before the whole tree is built.
  const root = build(tree);
  for (const set of settle) set();
  return root;
};

const give = (component: any, name: string, value: unknown, root: Node): void => {
  const type = component.constructor as ComponentClass;
  // `enabled` can be set on a component without being declared among its settings.
  const kind = name === 'enabled' ? 'value' : settingsOf(type)[name];
  if (!kind) return report.error(`${type.name} has no setting "${name}"`);
  // An empty value, such as null, names nothing to look up and is set directly.
  if (kind === 'value' || !value) {
    component[name] = ownValue(value);
    return;
  }
  // Node names are sought from the prefab's root, not from the component's own node.
  const find = (path: string) => {
    if (kind !== 'node') return assets.get(path, kind);
    const node = root.name === path ? root : root.find(path);
    if (!node) report.error(`${type.name}.${name}: there is no node "${path}"`);
    return node;
  };
  component[name] = Array.isArray(value) ? value.map(find) : find(value as string);
};

/** The assets that a prefab names, with their kinds. */
export const assetsOf = (tree: Tree): [path: string, kind: AssetKind][] => [
  ...tree.components.flatMap(({ component, settings }) => {
    const kinds = settingsOf(component);
    return Object.entries(settings).flatMap(([name, value]) => {
      const kind = kinds[name];
      if (!kind || kind === 'value' || kind === 'node' || !value) return [];
      // One path or a list of them; a path named twice is listed twice.
      return ([value].flat() as string[]).map((path): [string, AssetKind] => [path, kind]);
    });
  }),
  ...tree.children.flatMap(assetsOf),
];
