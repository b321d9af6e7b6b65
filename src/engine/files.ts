/** Milliseconds in which nothing came until a request counts as failed. */
const patience = 15_000;

/** Answers the whole file, or fails. One that keeps coming may take as long as it needs. */
const fetchWhole = async (url: string): Promise<Blob> => {
  const abort = new AbortController();
  let late: ReturnType<typeof setTimeout> | undefined;
  const wait = <T>(next: Promise<T>): Promise<T> => {
    clearTimeout(late);
    late = setTimeout(() => abort.abort(new Error(`Nothing more came of ${url}`)), patience);
    return next;
  };
  try {
    const answer = await wait(fetch(url, { signal: abort.signal }));
    if (!answer.ok) throw new Error(`There is nothing at ${url}`);
    const parts: Uint8Array<ArrayBuffer>[] = [];
    const reader = answer.body!.getReader();
    for (let part = await wait(reader.read()); !part.done; part = await wait(reader.read())) parts.push(part.value);
    return new Blob(parts);
  } finally {
    clearTimeout(late);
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

export const fetchFile = (url: string): Promise<Blob> => {
  const coming = early.get(url) ?? fetchWhole(url);
  early.delete(url);
  return coming;
};
