/** Seconds of silence until a request counts as failed. */
const patience = 15;
/** How many parts of any files have come: on a slow line some wait until others are through. */
let come = 0;

/** The game doesn't have it, unlike what a network holds back. */
export class Missing extends Error {}
/** Nothing comes of it now, also when it is asked for once more. */
class Withheld extends Error {}

/** What a server answers that is in trouble or counts requests, as it does with all from 500 on. */
const passing = [408, 425, 429];

/** Answers the whole file, or fails. One that keeps coming may take as long as it needs. */
export const fetchWhole = async (url: string, cache?: RequestCache): Promise<Blob> => {
  const abort = new AbortController();
  let [known, silence] = [come, 0];
  // counted, since a page that is busy for long hears of nothing meanwhile
  const watch = setInterval(() => {
    silence = known === come ? silence + 1 : 0;
    known = come;
    if (silence === patience) abort.abort(new Withheld(`Nothing more came of ${url}`));
  }, 1000);
  try {
    const answer = await fetch(url, { cache, signal: abort.signal });
    const { ok, status } = answer;
    if (!ok) throw new (status < 500 && !passing.includes(status) ? Missing : Withheld)(`There is nothing at ${url}`);
    const parts: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body!.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      come++;
      parts.push(part.value);
    }
    return new Blob(parts, { type: answer.headers.get('Content-Type') ?? '' });
  } finally {
    clearInterval(watch);
  }
};

/** Files that were asked for before whoever shows them was there. */
const early = new Map<string, Promise<Blob>>();

export const fetchEarly = (url: string): void => {
  const coming = fetchWhole(url);
  early.set(url, coming);
  // who needs it hears of that
  coming.catch(() => {});
};

/**
 * Answers what is read from a file. A browser may keep for good what the server had only in part, or not yet: what is
 * missing or can't be read is asked for once more past its cache.
 */
export const fetchFile = <T>(url: string, read: (file: Blob) => T | Promise<T>): Promise<T> => {
  const coming = early.get(url) ?? fetchWhole(url);
  early.delete(url);
  return coming.then(read).catch(async error => {
    if (error instanceof Withheld) throw error;
    return read(await fetchWhole(url, 'reload'));
  });
};

/** What is made for an address is made once; what failed may be asked for again. */
export const once = <T>(known: Map<string, Promise<T>>, url: string, make: () => Promise<T>): Promise<T> => {
  let coming = known.get(url);
  if (!coming) {
    coming = make();
    known.set(url, coming);
    coming.catch(() => known.get(url) === coming && known.delete(url));
  }
  return coming;
};
