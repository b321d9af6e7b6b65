import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, stat, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { resolve } from 'node:path';

const folder = resolve('.cache');
export const placeOf = (name: string): string => `${folder}/${name}`;

export const hash = (...parts: unknown[]): string =>
  createHash('sha1').update(parts.join('\0')).digest('base64url').slice(0, 16).replace(/[-_]/g, 'x');

/** Whole or not at all, since several tools share the folder. */
export const write = async (name: string, content: string | Uint8Array): Promise<void> => {
  await mkdir(folder, { recursive: true });
  const draft = placeOf(`${name}.${process.pid}.${Math.random().toString(36).slice(2)}`);
  await writeFile(draft, content);
  await rename(draft, placeOf(name));
};

/** Keeps a text under a name made from its content. */
export const keep = async (text: string, ending: string): Promise<string> => {
  const name = `${hash(text)}.${ending}`;
  if (!(await stat(placeOf(name)).catch(() => null))) await write(name, text);
  return name;
};

const coming = new Map<string, Promise<Buffer>>();
/** What was made before under that name, or is made now, once. */
export const cached = (name: string, make: () => Promise<Uint8Array>): Promise<Buffer> => {
  let content = coming.get(name);
  if (!content) {
    content = readFile(placeOf(name))
      .catch(async () => {
        const made = Buffer.from(await make());
        await write(name, made);
        return made;
      })
      .finally(() => coming.delete(name));
    coming.set(name, content);
  }
  return content;
};

let idleCores = availableParallelism();
const waiting: (() => void)[] = [];
/** Heavy work waits for its turn, which bounds the memory. */
export const onACore = async <T>(work: () => Promise<T>): Promise<T> => {
  if (idleCores) idleCores--;
  else await new Promise<void>(goOn => waiting.push(goOn));
  try {
    return await work();
  } finally {
    if (waiting.length) waiting.shift()!();
    else idleCores++;
  }
};

/** Works on so many at a time, which bounds the memory. */
export const inTurn = async <T>(
  items: Iterable<T>,
  atOnce: number,
  work: (item: T) => Promise<unknown>,
): Promise<void> => {
  const queue = [...items];
  const worker = async () => {
    while (queue.length) await work(queue.shift()!);
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
};
