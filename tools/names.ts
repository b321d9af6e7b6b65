// Writes what the compiler should know of the prefabs: the node names below each script, and each screen's script.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'vite';
import type { Tree } from '#engine';
import '../tests/navigator.ts';

const filesIn = (folder: string, wanted: RegExp) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => wanted.test(file) && !/\/parts\/|\.test\./.test(file))
    .sort();
const namesIn = (tree: Tree): string[] => tree.children.flatMap(child => [child.name ?? [], namesIn(child)].flat());

const homes = new Map<string, string>();
for (const file of filesIn('src', /^(?!engine).*\.ts$/))
  for (const [, name] of readFileSync(`src/${file}`, 'utf8').matchAll(/^export class (\w+)/gm)) homes.set(name, file);

const below: Record<string, string[]> = {};
const screens: string[] = [];
const visit = (tree: Tree): void => {
  const names = namesIn(tree);
  // a script in several prefabs, or the base of several, can count on what they all have
  for (const { component } of tree.components)
    for (let type = component; type.prototype; type = Object.getPrototypeOf(type))
      if (type.name) below[type.name] = (below[type.name] ?? names).filter(name => names.includes(name));
  tree.children.forEach(visit);
};

const server = await createServer({ logLevel: 'silent', server: { middlewareMode: true, ws: false, watch: null } });
for (const file of filesIn('assets', /\/([A-Z]|Prefab\/)[^/]*\.tsx$/))
  try {
    const tree: Tree = (await server.ssrLoadModule(`/assets/${file}`)).default;
    visit(tree);
    (below.any ??= []).push(...namesIn(tree));
    const script = tree.components.find(({ component }) => 'closeSelf' in component.prototype)?.component.name;
    if (script && homes.has(script))
      screens.push(`'${file.replace(/^\w+\/|\.tsx$/g, '')}': import('./${homes.get(script)}').${script};`);
  } catch (error) {
    console.error(`assets/${file}: ${(error as Error).message}`);
  }
await server.close();

const union = (names: string[]) => [...new Set(names)].map(name => JSON.stringify(name)).join(' | ') || 'never';
const lines = Object.entries(below).map(([script, names]) => `${script}: ${union(names)};`);
writeFileSync(
  'src/names.d.ts',
  `// Written by "npm run types".\ninterface NodeNames {\n${lines.join('\n')}\n}\ninterface Screens {\n${screens.join('\n')}\n}\n`,
);
