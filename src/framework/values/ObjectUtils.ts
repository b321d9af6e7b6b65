export const ObjectUtils = {
  /** Keys that were never set read as the default. */
  createDict: <T>(initial: T): Record<string, T> =>
    new Proxy<Record<string, T>>({}, { get: (dict, key: string) => (Object.hasOwn(dict, key) ? dict[key] : initial) }),
  forEachDict<T>(dict: Record<string, T>, visit: (key: string, value: T) => void): void {
    for (const [key, value] of Object.entries(dict)) visit(key, value);
  },
};
