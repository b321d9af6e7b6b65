/** Where the engine reports what is wrong; the game puts its own logger here. */
export const report = {
  error: (text: string, ...more: unknown[]): void => console.error(text, ...more),
};

/** Runs a hook or a callback so that its exception costs only itself. */
export const guarded = (what: string, fn: () => void): void => {
  try {
    fn();
  } catch (error) {
    report.error(`${what} failed`, error);
  }
};
