import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

test('the file of settings names those that the game reads, and gives none a value', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name => /(?<!\.test)\.ts$/.test(name));
  const read = files.flatMap(name => readFileSync(`src/${name}`, 'utf8').match(/VITE_\w+/g) ?? []);
  const lines = readFileSync('.env.example', 'utf8').match(/^[^#\n].*/gm);
  expect(new Set(lines)).toEqual(new Set(read.map(name => `${name}=`)));
});
