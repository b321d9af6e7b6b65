import { fetchFile, once } from './files.ts';
import { scriptEnd } from './manifest.ts';

/**
 * Where the built page's scripts are imported from, by their addresses. Each is fetched as a text first: nobody can end
 * an import that hangs, some browsers never repeat one that failed, and some ask the server again for what they have.
 */
const sources = new Map<string, Promise<string>>();

const sourceOf = (url: string): Promise<string> =>
  once(sources, url, async () =>
    // those with a tag come by themselves
    [...document.scripts].some(({ src }) => src === url) ? url : link(url),
  );

const imports = /\b(from|import)"(\.\/[^"]+)"/g;

/** Kept until all that a script needs has come, too. */
const texts = new Map<string, Promise<string>>();
const textOf = (url: string): Promise<string> =>
  once(texts, url, () =>
    fetchFile(url, async file => {
      const text = await file.text();
      // it broke off, or a network that wants a login answers everything with its own page
      if (!scriptEnd.test(text)) throw new Error(`What lies at ${url} is no whole script`);
      return text;
    }),
  );

const addressOf = (text: string): string => URL.createObjectURL(new Blob([text], { type: 'text/javascript' }));
/** A page with a strict content policy imports its scripts from nowhere but where they lie. */
const isStrict = import(/* @vite-ignore */ addressOf('')).then(
  () => false,
  () => true,
);

/** A text that lies elsewhere has to say where it lay, and where the scripts lie that it needs. */
const link = async (url: string): Promise<string> => {
  const text = await textOf(url);
  const needed = [...text.matchAll(imports)].map(([, , file]) => sourceOf(new URL(file, url).href));
  const found = (await Promise.all(needed)).values();
  texts.delete(url);
  if (await isStrict) return url;
  const linked = text
    .replace(imports, (_, word) => `${word}"${found.next().value}"`)
    .replaceAll('import.meta.url', `"${url}"`);
  return addressOf(`${linked}\n//# sourceURL=${url}`);
};

/** Called by the built page wherever the code says `import()`, with all files that this needs. */
export const importFetched = async <T>(
  load: (get: (file: string) => Promise<unknown>) => Promise<T>,
  files: string[] = [],
): Promise<T> => {
  const find = (file: string) => sourceOf(new URL(file, import.meta.url).href);
  await Promise.all(files.map(find)).catch(error => {
    dispatchEvent(new Event('script-missing'));
    throw error;
  });
  return load(async file => import(/* @vite-ignore */ await find(file)));
};
