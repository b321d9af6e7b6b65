/** Undefined for a text that is no JSON. */
export const parsed = (text: string | null): any => {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return undefined;
  }
};
