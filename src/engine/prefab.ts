import { assets } from './assets.ts';
import { type ComponentClass, type SettingKind, settingsOf } from './component.ts';
import type { Tree } from './jsx.ts';
import { report } from './log.ts';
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
    if (part.scale !== undefined) [node.scaleX, node.scaleY] = [part.scale].flat().concat(part.scale as number);
    if (part.opacity !== undefined) node.opacity = part.opacity;
    if (part.color !== undefined) node.color = part.color;
    if (part.active === false) node.active = false;
    if (part.data) node.data = structuredClone(part.data);
    for (const child of part.children) {
      const made = build(child);
      if (child.z) made.zIndex = child.z;
      node.addChild(made);
    }
    for (const { component, settings } of part.components) {
      const added = node.addComponent(component);
      settle.push(() => {
        const kinds = settingsOf(component as ComponentClass);
        for (const [name, value] of Object.entries(settings)) {
          if (name === 'enabled') added.enabled = value as boolean;
          else if (kinds[name]) (added as any)[name] = read(kinds[name], value, root, `${component.name}.${name}`);
          else report.error(`${component.name} has no setting "${name}"`);
        }
      });
    }
    return node;
  };
  const root = build(tree);
  for (const set of settle) set();
  return root;
};

const read = (kind: SettingKind, value: unknown, root: Node, what: string): unknown => {
  if (kind === 'value' || value === null || value === undefined) return value;
  if (Array.isArray(value)) return value.map(item => read(kind, item, root, what));
  const name = value as string;
  const found = kind === 'node' ? (root.name === name ? root : root.find(name)) : assets.get(name, kind);
  if (!found) report.error(`${what}: there is no ${kind} "${name}"`);
  return found;
};

/** The assets that a prefab names, with their kinds. */
export const assetsOf = (tree: Tree): [path: string, kind: Exclude<SettingKind, 'value' | 'node'>][] => [
  ...tree.components.flatMap(({ component, settings }) => {
    const kinds = settingsOf(component as ComponentClass);
    return Object.entries(settings).flatMap(([name, value]) => {
      const kind = kinds[name];
      if (!kind || kind === 'value' || kind === 'node' || !value) return [];
      return [value].flat().map(path => [path as string, kind] as [string, typeof kind]);
    });
  }),
  ...tree.children.flatMap(assetsOf),
];
