/*
 * Runs the project's checks, adds their results to one shared pair of counters and turns the
 * failures into the exit code. Missing programs and fonts are installed first, where the process
 * is root and apt-get is found. The type and style checks then run side by side, and after them
 * the two builds and the test sets follow one at a time.
 */
import { spawn, spawnSync } from 'node:child_process';
import { readFileSync, rmSync } from 'node:fs';
import { builtEdition, settings } from '../tests/hosts/settings.ts';
import { findChromium, findProgram } from './browser.ts';

let [passed, failed] = [0, 0];

const run = (command: string, ...args: string[]): Promise<boolean> =>
  new Promise(done => {
    // A child ended by a signal closes with a null code, which counts as a failure too.
    spawn(command, args, { stdio: 'inherit' }).on('close', code => done(code === 0));
  });

const check = async (name: string, ...command: [string, ...string[]]) => {
  if (await run(...command)) passed++;
  else {
    failed++;
    console.log(`The ${name} check failed`);
  }
};

/** Runs one set of tests and counts them; a file that can't even be read counts as a failure. */
const tests = async (name: string, ...args: string[]) => {
  const file = `.cache/${name}.json`;
  // Without this, a run that dies before writing its report would be counted with the numbers of
  // the run before.
  rmSync(file, { force: true });
  const isGood = await run(
    'npx',
    'vitest',
    'run',
    '--reporter=default',
    '--reporter=json',
    `--outputFile.json=${file}`,
    ...args,
  );
  let counted = { numPassedTests: 0, numFailedTests: 0 };
  try {
    counted = JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    console.log(`The tests of the ${name} did not run`);
  }
  passed += counted.numPassedTests;
  // With 3 failed tests and a bad exit, 3 are added, not 4. With none failed but a bad exit, as
  // when a file can't be loaded, 1 is added, so the failure still shows.
  failed += counted.numFailedTests || (isGood ? 0 : 1);
};

/**
 * Judged by the output, since fc-list also succeeds when it lists nothing. stdout is null if the
 * program can't be started.
 */
const hasChineseFont = () => !!spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim();
/** By Debian's names. */
const needed: Record<string, () => unknown> = {
  chromium: findChromium,
  'fonts-noto-cjk': hasChineseFont,
  'firefox-esr': () => findProgram('firefox-esr'),
  'webkit2gtk-driver': () => findProgram('WebKitWebDriver'),
  xvfb: () => findProgram('Xvfb'),
};
/**
 * A function, not a stored list, because it is asked again after the installation and once more
 * for the closing notes.
 */
const missing = () => Object.keys(needed).filter(name => !needed[name]());
if (missing().length && process.getuid?.() === 0 && findProgram('apt-get')) {
  await run('apt-get', 'update', '-q');
  // one that can't be had doesn't keep the others away
  for (const name of missing()) await run('apt-get', 'install', '-qy', name);
}

await Promise.all([check('type', 'npm', 'run', '-s', 'types'), check('style', 'npx', 'biome', 'check', '.')]);
await check('build', 'npx', 'vite', 'build', '--logLevel', 'warn');
// after the plain page, so that its pictures and sounds come from the packer's cache
const env = Object.entries(settings).map(pair => pair.join('='));
await check(
  'TT build',
  'env',
  ...env,
  'npx',
  'vite',
  'build',
  '--mode=tt',
  `--outDir=${builtEdition}`,
  '--logLevel=warn',
);
await tests('game');
if (findChromium()) await tests('page', '--config', 'tests/pages.config.ts');
else {
  failed++;
  console.log("Chromium is missing, so the page's tests can't run: install it, or name it in CHROMIUM");
}
for (const name of missing())
  console.log(`${name} is missing here: the page was not tried in all browsers, or its texts were empty boxes`);

console.log(`${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
