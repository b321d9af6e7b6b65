/*
 * Keeps three things in step: the settings that the source reads, the names listed in
 * `.env.example`, and what `judgeSettings` says of them. The first test compares the texts of the
 * files; the others feed `judgeSettings` wrong, empty or absent values.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { settings } from '../../../tests/hosts/settings.ts';
import { judgeSettings } from '../../../tools/edition.ts';

test('the file of settings names those that the game reads, and gives none a value', () => {
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter(name => /(?<!\.test)\.ts$/.test(name));
  const read = files.flatMap(name => readFileSync(`src/${name}`, 'utf8').match(/VITE_\w+/g) ?? []);
  // Takes the lines that are neither empty nor comments. As each must equal a bare `NAME=`, a
  // value left in the file fails the test, and so does a name that nothing reads.
  const lines = readFileSync('.env.example', 'utf8').match(/^[^#\n].*/gm);
  expect(new Set(lines)).toEqual(new Set(read.map(name => `${name}=`)));
});

// After the name come three values, each wrong by itself.
test.each([
  ['VITE_API_URL', 'api.test', 'https://api.test/', ' https://api.test'],
  ['VITE_LOGIN_URL', 'login.test', 'https://login.test/', 'https://'],
  ['VITE_LOG_OPEN_HOST', 'https://open.test', 'open.test/', '//open.test'],
  ['VITE_CHANNEL', '镇-tt', 'game tt', 'a\nb: c'],
])('%s stops the build when it is wrong, and only tells when it is empty', (name, ...values) => {
  for (const value of values)
    expect(judgeSettings('tt', { ...settings, [name]: value }).wrong).toMatchObject([expect.stringMatching(name)]);
  const { wrong, empty } = judgeSettings('tt', { ...settings, [name]: '' });
  expect([wrong, empty.filter(line => line.includes(name)).length]).toEqual([[], 1]);
});

test('an edition hears of its own settings alone, under the names of the file', () => {
  const lines = (edition: string) => judgeSettings(edition, {}).empty;
  expect(lines('dodazivav')).toHaveLength(4);
  expect([lines('ios'), judgeSettings('tt', settings).wrong]).toEqual([[], []]);
  expect(lines('wx').join()).not.toContain('AD_UNIT');
  const example = readFileSync('.env.example', 'utf8');
  // A line of `empty` starts with the setting's name, up to the first space.
  for (const line of ['ks_lunor', 'dodazivav'].flatMap(lines)) expect(example).toContain(`\n${line.split(' ')[0]}=\n`);
});
