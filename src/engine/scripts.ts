import { fetchFile } from './files.ts';

/**
 * Where the built page's scripts are imported from, by their addresses. Each is fetched as a text first: nobody can end
 * an import that hangs, some browsers never repeat one that failed, and some ask the server again for what they have.
 */
const sources = new Map<string, Promise<string>>();

const sourceOf = (url: string): Promise<string> => {
  let source = sources.get(url);
  if (!source) {
    // those with a tag come by themselves
    source = [...document.scripts].some(({ src }) => src === url) ? Promise.resolve(url) : link(url);
    sources.set(url, source);
    source.catch(() => sources.delete(url));
  }
  return source;
};

const imports = /\b(from|import)"(\.\/[^"]+)"/g;

/** A text that lies elsewhere has to say where the scripts lie that it needs. */
const link = async (url: string): Promise<string> => {
  const file = await fetchFile(url);
  // a network that wants a login answers everything with its own page
  if (!file.type.includes('javascript')) throw new Error(`What lies at ${url} is no script`);
  const text = await file.text();
  const needed = [...text.matchAll(imports)].map(([, , file]) => sourceOf(new URL(file, url).href));
  const found = (await Promise.all(needed)).values();
  const linked = text.replace(imports, (_, word) => `${word}"${found.next().value}"`);
  return URL.createObjectURL(new Blob([linked, `\n//# sourceURL=${url}`], { type: 'text/javascript' }));
};

/** Called by the built page wherever the code says `import()`, with all files that this needs. */
export const importFetched = async <T>(
  load: (get: (file: string) => Promise<unknown>) => Promise<T>,
  files: string[] = [],
): Promise<T> => {
  const find = (file: string) => sourceOf(new URL(file, import.meta.url).href);
  try {
    await Promise.all(files.map(find));
    return await load(async file => import(/* @vite-ignore */ await find(file)));
  } catch (error) {
    dispatchEvent(new Event('script-missing'));
    throw error;
  }
};
