/** Where the engine reports what is wrong; the game puts its own logger here. */
export const report = {
  error: (text: string, ...more: unknown[]): void => console.error(text, ...more),
};

/** One line for an error, and where it came from. */
export const complain = ({ message, cause }: Error): void =>
  cause ? report.error(message, cause) : report.error(message);

/** Runs a hook or a callback so that its exception costs only itself. */
export const guarded = (what: string, fn: () => void): void => {
  try {
    fn();
  } catch (error) {
    report.error(`${what} failed`, error);
  }
};
