import { readFileSync, writeSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

const options = { fitTo: { mode: 'zoom', value: 0.5 }, font: { loadSystemFonts: false } };

// a line for each picture that could be drawn, since the next one may end the process
for (const file of process.argv.slice(2)) {
  new Resvg(readFileSync(file, 'utf8'), options).render();
  writeSync(1, '\n');
}
