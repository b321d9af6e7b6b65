/*
 * Checks rules of the source tree by reading its text, without running it. Patterns pull out
 * subscriptions, imports and node fields, and each test expects an empty list, so a failure names
 * the offenders.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

/** Each room may import those before it; the features in the last row don't know each other. */
const order = ['engine', 'framework', 'data', 'sdk', 'host'];
const features = ['hall', 'story', 'trade', 'activities', 'levels', 'phone', 'debug'];
/**
 * An import must go to a lower rank: host (4) may import data (2), but hall and trade both have
 * 99, so neither may import the other. An unlisted room gets 100 and may import the features, but
 * no other unlisted room.
 */
const rankOf = (room: string) => (order.includes(room) ? order.indexOf(room) : features.includes(room) ? 99 : 100);
/** The same inside `levels/`: whatever isn't listed is a family of levels, and those don't know each other. */
const levelOrder = ['entry', 'mixins', 'base', 'hud', 'office', 'kits'];
const levelRankOf = (folder: string) => (levelOrder.includes(folder) ? levelOrder.indexOf(folder) : 99);
const levelFolderOf = (path: string) => path.match(/^(?:#|\/src\/)levels\/(\w+)\//)?.[1];

/**
 * Imports and exports of types alone are passed over. One of the three groups holds the source:
 * after from, of a bare import, or of a dynamic one.
 */
const imported = /^(?:import|export)(?! type\b)[^'";]*?from '([^']+)'|^import '([^']+)'|\bimport\('([^']+)'\)/gm;

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name =>
  /(?<!\.test|\/player)\.tsx?$/.test(name),
);

test('no listener outlives its owner: each subscribes through its own `eventOn`', () => {
  const isLasting = (name: string) => /\bqel\.EventLemb\.(on|eventOn)\(/.test(readFileSync(`src/${name}`, 'utf8'));
  expect(sources.filter(isLasting)).toEqual([]);
});

test('no room imports what stands below it', () => {
  const wrong: string[] = [];
  for (const name of sources) {
    const [room, ...inside] = name.split('/');
    if (!inside.length) continue;
    const file = `src/${name}`;
    for (const [, ...found] of readFileSync(file, 'utf8').matchAll(imported)) {
      const source = found.find(Boolean)!;
      const path = source.startsWith('.') ? new URL(source, `file:///${file}`).pathname : source;
      // A package name matches neither form and counts as the file's own room, so it passes; an
      // absolute path outside src stands for itself and ranks 100.
      const other = path.match(/^(?:#|\/src\/)([\w.]+)/)?.[1] ?? (path.startsWith('/') ? path : room);
      if (other !== room && rankOf(other) >= rankOf(room)) wrong.push(`${file} imports ${source}`);
      const [own, its] = [`/${file}`, path].map(levelFolderOf);
      if (own && its && own !== its && levelRankOf(its) >= levelRankOf(own)) wrong.push(`${file} imports ${source}`);
    }
  }
  expect(wrong).toEqual([]);
});

test('no two scripts keep something on nodes under the same name', () => {
  const names = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.ts'))
    .flatMap(file => [...readFileSync(`src/${file}`, 'utf8').matchAll(/^ {2}interface NodeData .*\n(?: {4}.*\n)+/gm)])
    .flatMap(([block]) => block.match(/(?<=^ {4})\w+(?=\?:)/gm)!);
  // Keeps a name at each repeat after its first place.
  expect(names.filter((name, i) => names.indexOf(name) < i)).toEqual([]);
});
