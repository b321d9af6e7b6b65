/*
 * Passes the command line to a photographer process over a local socket and prints what it
 * answers. If none answers, or the one there declines, it starts another and asks again until the
 * order is taken or a minute has passed. An order that was taken ends this process from inside the
 * answer's close handler, so the code after a call of ask deals with refusals alone.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, openSync } from 'node:fs';
import { request } from 'node:http';

const [first] = process.argv.slice(2);
if (first === '--help') {
  console.log(`npm run look -- [names or folders…] [--changed] [--task 13] [--size 390x844@2] …
Opens screens, prefabs or scenes by name ("StoreView" or "<bundle>/<path>"), each as the X.example.ts beside it says,
and writes look/<name>.png; of several also a sheet, look/all.png. Without a name all; "art" shows what screens can be
made of. "level:<name>" enters a level, and shows its start beside what the "after" of its example leads to.
"boards" shows the screw boards: all, or those whose numbers follow.
  --changed  those whose prefab, example or script differs from the last commit
  --task     the point of the story, instead of the example's
  --save     a JSON file with more texts for the player's storage, by key
  --args     JSON that the screen is opened with
  --size     the phone: width x height @ pixels a point
  --wait     seconds of play before the picture
  --into     another folder than look/`);
  process.exit();
}

if (first === 'art' || first === 'boards') {
  await import(`./${first}.ts`);
  process.exit();
}

/** A photographer in the background keeps server and browser warm; it leaves when nobody asks for a while. */
const socketPath = '.cache/look.sock';
const hire = () => {
  mkdirSync('.cache', { recursive: true });
  const log = openSync('.cache/look.log', 'a');
  const command = [...process.execArgv, 'tools/look/photographer.ts', socketPath];
  // Detached and unreferenced, the photographer can outlive this process, so its output goes to
  // the log and not to this terminal.
  spawn(process.execPath, command, { detached: true, stdio: ['ignore', log, log] }).unref();
};

const ask = (): Promise<boolean> =>
  new Promise(done => {
    let isGood = false;
    request({ socketPath, method: 'POST' }, response => {
      // A photographer whose own files changed answers 410 and leaves; false makes the caller hire
      // another.
      if (response.statusCode !== 200) return done(false);
      response.on('data', text => {
        process.stdout.write(text);
        // The arrow marks a line about a written picture, and one such line is enough for exit
        // code 0.
        isGood ||= `${text}`.includes('→');
      });
      response.on('close', () => process.exit(isGood ? 0 : 1));
    })
      .on('error', () => done(false))
      .end(JSON.stringify(process.argv.slice(2)));
  });

if (!(await ask())) {
  hire();
  const end = Date.now() + 60_000;
  // Refusals are normal at first, since the photographer listens only after its browser is open.
  while (!(await ask())) {
    if (Date.now() > end) throw new Error('The page could not be opened: see .cache/look.log');
    await new Promise(done => setTimeout(done, 200));
  }
}
