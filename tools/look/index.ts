import { spawn } from 'node:child_process';
import { mkdirSync, openSync } from 'node:fs';
import { request } from 'node:http';

const [first] = process.argv.slice(2);
if (first === '--help') {
  console.log(`npm run look -- [names…] [--save file.json] [--size 390x844@2] [--wait 0.5] [--args null]
Opens screens, prefabs or scenes by name ("StoreView" or "<bundle>/<path>") and writes look/<name>.png.
Without a name it makes a sheet of all, look/all.png; "art" shows what screens can be made of.
  --save  a JSON file with the texts that lie in the player's storage, by key
  --size  the phone: width x height @ pixels a point
  --wait  seconds of play before the picture
  --args  JSON that the screen is opened with`);
  process.exit();
}

if (first === 'art') {
  await import('./art.ts');
  process.exit();
}

/** A photographer in the background keeps server and browser warm; it leaves when nobody asks for a while. */
const socketPath = '.cache/look.sock';
const hire = () => {
  mkdirSync('.cache', { recursive: true });
  const log = openSync('.cache/look.log', 'a');
  const command = [...process.execArgv, 'tools/look/photographer.ts', socketPath];
  spawn(process.execPath, command, { detached: true, stdio: ['ignore', log, log] }).unref();
};

const ask = (): Promise<boolean> =>
  new Promise(done => {
    let isGood = false;
    request({ socketPath, method: 'POST' }, response => {
      if (response.statusCode !== 200) return done(false);
      response.on('data', text => {
        process.stdout.write(text);
        isGood ||= `${text}`.includes('look/');
      });
      response.on('close', () => process.exit(isGood ? 0 : 1));
    })
      .on('error', () => done(false))
      .end(JSON.stringify(process.argv.slice(2)));
  });

if (!(await ask())) {
  hire();
  const end = Date.now() + 60_000;
  while (!(await ask())) {
    if (Date.now() > end) throw new Error('The page could not be opened: see .cache/look.log');
    await new Promise(done => setTimeout(done, 200));
  }
}
