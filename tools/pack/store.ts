import { createHash, randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';

const folder = resolve('.cache');
export const placeOf = (name: string): string => `${folder}/${name}`;

export const hash = (...parts: unknown[]): string =>
  createHash('sha1').update(parts.join('\0')).digest('base64url').slice(0, 16).replace(/[-_]/g, 'x');

/** Whole or not at all, since several tools share the folder. */
export const write = (name: string, content: string | Uint8Array): void => {
  mkdirSync(folder, { recursive: true });
  const draft = placeOf(`${name}.${randomUUID()}`);
  writeFileSync(draft, content);
  renameSync(draft, placeOf(name));
};

/** Keeps a text under a name made from its content. */
export const keep = (text: string, ending: string): string => {
  const name = `${hash(text)}.${ending}`;
  if (!existsSync(placeOf(name))) write(name, text);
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
        write(name, made);
        return made;
      })
      .finally(() => coming.delete(name));
    coming.set(name, content);
  }
  return content;
};

export const cachedJson = async <T>(name: string, make: () => Promise<T>): Promise<T> =>
  JSON.parse(`${await cached(name, async () => Buffer.from(JSON.stringify(await make())))}`);
