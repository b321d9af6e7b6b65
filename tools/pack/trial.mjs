import { readFileSync, writeFileSync, writeSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

const options = { fitTo: { mode: 'zoom', value: 0.5 }, font: { loadSystemFonts: false } };

// a line for each picture, with what is wrong with it, since the next one may end the process
for (const file of process.argv.slice(2)) {
  try {
    new Resvg(readFileSync(file, 'utf8'), options).render();
    writeFileSync(`${file}.good`, '');
    writeSync(1, '\n');
  } catch (error) {
    writeSync(1, `${error.message.replaceAll('\n', ' ')}\n`);
  }
}
