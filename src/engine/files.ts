/** Files that were asked for before whoever shows them was there. */
const early = new Map<string, Promise<Response>>();

export const fetchEarly = (url: string): void => {
  const coming = fetch(url);
  early.set(url, coming);
  // who needs it hears of that
  coming.catch(() => {});
};

export const fetchFile = (url: string): Promise<Response> => {
  const coming = early.get(url) ?? fetch(url);
  early.delete(url);
  return coming;
};
