/** How loud the game's sounds are: each by itself, and all that a bot's whole game lays over each other. */
import { createHash } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { pathToFileURL } from 'node:url';
import { createServer } from 'vite';
import { rate, type Sound } from '#art/sound.ts';
import type { Heard } from '../../tests/speakers.ts';
import { made } from '../pack/recipes.ts';
import { placeOf } from '../pack/store.ts';
import { energy, loudness, onlyAbove, peak } from './loudness.ts';
import '../../tests/navigator.ts';

/**
 * Recipes are rendered to samples, and addresses with the same content share one clip, so each
 * distinct sound is measured once. A bot's game then tells which addresses were heard and when,
 * and those clips are summed to find the highest peak. Rendering comes first because the summing
 * looks up each heard address among the clips and counts on finding it. The results go to `note`,
 * each with its upper limit.
 */
interface Clip {
  kind: 'effect' | 'voice' | 'music';
  names: string[];
  samples: Float32Array;
}

/** By address; several may be the same sound. */
const render = async (): Promise<Map<string, Clip>> => {
  const clips = new Map<string, Clip>();
  // By the hash of the samples, while `clips` goes by address: a second address with equal samples
  // adds its name to the clip that is already there.
  const known = new Map<string, Clip>();
  const files = readdirSync('assets', { recursive: true, encoding: 'utf8' }).sort();
  for (const recipe of files.filter(file => file.endsWith('.sounds.ts') && !file.startsWith('samples/')))
    for (const [name, { code, file }] of Object.entries((await made(`assets/${recipe}`)).sounds)) {
      const url = `sounds/${file}.mp3`;
      if (clips.has(url)) continue;
      const sounds: Record<string, Sound> = (await import(pathToFileURL(placeOf(code)).href)).default;
      const { render, file: shared } = sounds[name];
      const samples = render();
      const content = createHash('sha1').update(samples).digest('hex');
      // A sound with a shared file counts as a voice, whatever its length. Of the others, those
      // longer than ten seconds are music; one of exactly ten is still an effect.
      const kind = shared ? 'voice' : samples.length > 10 * rate ? 'music' : 'effect';
      if (!known.has(content)) known.set(content, { kind, names: [], samples });
      const clip = known.get(content)!;
      clip.names.push(shared ?? name);
      clips.set(url, clip);
    }
  return clips;
};

/** The bot plays without a screen, on a server of its own. */
const hearGame = async (): Promise<Heard[]> => {
  const server = await createServer({ logLevel: 'error', server: { middlewareMode: true, ws: false, watch: null } });
  const { hearWholeGame } = await server.ssrLoadModule('/tools/bench/heard.ts');
  const heard = await hearWholeGame();
  await server.close();
  return heard;
};

/** The highest peak of sounds that are laid over each other, and what is heard around it. */
const layOver = (heard: Heard[], clips: Map<string, Clip>): { most: number; names: string[] } => {
  const inSamples = (ms: number) => Math.round((ms * rate) / 1000);
  // The game is summed in pieces of ten seconds, so that no buffer has to span its whole length.
  const tape = 10 * rate;
  const tapes: Record<number, (Clip & { begin: number; end: number; first: number; round: number; volume: number })[]> =
    {};
  const last = inSamples(heard.at(-1)!.events[0][0]);
  for (const { url, from, length, loops, volume, events } of heard) {
    const clip = clips.get(url)!;
    if (clip.kind === 'music') continue;
    const [begin, first, round] = [events[0][0], from, length].map(inSamples);
    const stop = events.find(([, event]) => event === 'stop')?.[0];
    // A loop runs until its stop, a single sound at most for its own length. Without a stop,
    // neither goes beyond the moment when the last entry of `heard` began.
    const end = Math.min(stop ? inSamples(stop) : last, loops ? last : begin + round);
    // A sound is entered on each tape that it touches, with times relative to that tape. A loop
    // from second 8 to 23 lies on tapes 0, 1 and 2, and begins there at 8, -2 and -12. The
    // negative begin keeps its phase, so the loop goes on across the seam where it was.
    for (let at = Math.floor(begin / tape); at * tape < end; at++)
      (tapes[at] ??= []).push({ ...clip, begin: begin - at * tape, end: end - at * tape, first, round, volume });
  }
  let worst = { most: 0, names: [] as string[] };
  for (const parts of Object.values(tapes)) {
    const sum = new Float32Array(tape);
    for (const { samples, begin, end, first, round, volume } of parts)
      for (let i = Math.max(0, begin); i < Math.min(tape, end); i++)
        sum[i] += (samples[first + ((i - begin) % round)] ?? 0) * volume;
    const most = peak(sum);
    // These are the sounds that touch the worst tape, not just those that sound at the peak
    // itself. On equal peaks the earlier tape stays.
    if (most > worst.most) worst = { most, names: parts.map(({ names }) => names[0]) };
  }
  return worst;
};

export const measureSounds = async (note: (title: string, measured: number, atMost: number) => void): Promise<void> => {
  const clips = await render();
  const table: Record<string, Record<string, number>> = {};
  const rows = [...new Set(clips.values())].map(({ kind, names, samples }) => {
    const { loudest, whole } = loudness(samples);
    const small = loudness(onlyAbove(samples, 400)).loudest;
    const high = (100 * energy(onlyAbove(samples, 6000))) / energy(samples);
    const figures = { 'loudest: LUFS': loudest, 'above 400 Hz': small, whole, 'above 6 kHz: %': high };
    table[`${kind} ${[...new Set(names)].join(' ')}`] = Object.fromEntries(
      Object.entries({ ...figures, peak: peak(samples) }).map(([title, value]) => [title, Number(value.toFixed(2))]),
    );
    return { kind, small, whole };
  });
  console.table(table);
  const all = (kind: Clip['kind'], of: 'small' | 'whole') => rows.flatMap(row => (row.kind === kind ? row[of] : []));
  note('loudest effect on a small speaker: LUFS', Math.max(...all('effect', 'small')), -16);
  // `note` takes an upper limit, so the sign is turned: a quietest effect of -27 LUFS is noted as
  // 27, which is within 29.
  note('quietest effect on a small speaker: LU below full', -Math.min(...all('effect', 'small')), 29);
  // Music at -30 against a softest voice at -24 gives -6, which is within -4: the music has to
  // stay at least 4 LU below.
  note(
    'loudest music, over the softest voice: LU',
    Math.max(...all('music', 'whole')) - Math.min(...all('voice', 'whole')),
    -4,
  );
  const { most, names } = layOver(await hearGame(), clips);
  note(`highest peak of the whole game's effects (${[...new Set(names)].join(', ')})`, most, 1);
};
