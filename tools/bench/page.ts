/** Opens the bench that the address names, like "?hall/ours"; then its frames wait to be asked for. */
import { playFrames, timeFrames } from './frames.ts';

const [name, which] = location.search.slice(1).split('/');
const benches = import.meta.glob<{ run(which: string): Promise<void> }>(
  './{display,physics,hall,stall,rings,screws,play,levels}.ts',
);
const beat = setInterval(() => playFrames(1));
await (await benches[`./${name}.ts`]()).run(which);
clearInterval(beat);
Object.assign(window, { playFrames, timeFrames });
