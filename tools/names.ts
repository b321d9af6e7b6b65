// Writes what the compiler should know: the node names below each script, each screen's script, and who brings members.
// Says what no compiler sees: two scripts of one name, a hook that forgets its base, and a setting that no script declares.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'vite';
import type { Tree } from '#engine';
import '../tests/navigator.ts';

const filesIn = (folder: string, wanted: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => wanted.test(file) && !/\/parts\/|\.test\./.test(file))
    .sort();
const namesIn = (tree: Tree): string[] => tree.children.flatMap(child => [child.name ?? [], namesIn(child)].flat());
/** A script that asks for a name gets one node, so a name that several bear isn't offered. */
const isOnce = (name: string, _: number, names: string[]) => names.indexOf(name) === names.lastIndexOf(name);

const faults: string[] = [];
const homes = new Map<string, string>();
for (const file of filesIn('src', /^(?!engine|sdk).*\.ts$/))
  for (const [, name] of readFileSync(`src/${file}`, 'utf8').matchAll(/^export class (\w+)/gm)) {
    if (homes.has(name)) faults.push(`${name} is a class of both src/${homes.get(name)} and src/${file}`);
    homes.set(name, file);
  }

const below: Record<string, string[]> = {};
const screens: string[] = [];
const seen = new Set<unknown>();
const visit = (tree: Tree, file: string): void => {
  const names = namesIn(tree).filter(isOnce);
  // a script in several prefabs, or the base of several, can count on what they all have
  for (const { component, settings } of tree.components) {
    const declared = settingsOf(component);
    for (const name in settings)
      if (name !== 'enabled' && !declared[name])
        faults.push(`assets/${file}: ${component.name} has no setting "${name}"`);
    for (let type = component; type.prototype; type = Object.getPrototypeOf(type)) {
      if (type.name) below[type.name] = (below[type.name] ?? names).filter(name => names.includes(name));
      if (!seen.has(type)) judge(type);
      seen.add(type);
    }
  }
  for (const child of tree.children) visit(child, file);
};
/** Below `BaseComponent` these hooks run others, which would fall silent. */
const judge = ({ name, prototype }: { name: string; prototype: any }): void => {
  for (const hook of ['onLoad', 'start'])
    if (
      Object.hasOwn(prototype, hook) &&
      'floadBefore' in Object.getPrototypeOf(prototype) &&
      !`${prototype[hook]}`.includes(`super.${hook}(`)
    )
      faults.push(`${name}.${hook} doesn't call super.${hook}()`);
};

const server = await createServer({ logLevel: 'silent', server: { middlewareMode: true, ws: false, watch: null } });
const { settingsOf } = await server.ssrLoadModule('/src/engine/component.ts');
for (const file of filesIn('assets', /\/([A-Z]|Prefab\/)[^/]*\.tsx$/))
  try {
    const tree: Tree = (await server.ssrLoadModule(`/assets/${file}`)).default;
    visit(tree, file);
    (below.any ??= []).push(...namesIn(tree));
    const script = tree.components.find(({ component }) => 'closeSelf' in component.prototype)?.component.name;
    if (script && homes.has(script))
      screens.push(`'${file.replace(/^\w+\/|\.tsx$/g, '')}': import('./${homes.get(script)}').${script};`);
  } catch (error) {
    faults.push(`assets/${file}: ${(error as Error).message}`);
  }
await server.close();

const union = (names: string[]) => [...new Set(names)].map(name => JSON.stringify(name)).join(' | ') || 'never';
const members = filesIn('src', /\/members\.ts$/).map(file => `& typeof import('./${file}')`);
const lines = Object.entries(below).map(([script, names]) => `${script}: ${union(names)};`);
writeFileSync(
  'src/names.d.ts',
  `// Written by "npm run types".\ninterface NodeNames {\n${lines.join('\n')}\n}\ninterface Screens {\n${screens.join('\n')}\n}\ntype Members =\n${members.join('\n')};\n`,
);
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
