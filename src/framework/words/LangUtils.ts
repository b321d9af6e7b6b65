/**
 * Holds one method, which does nothing and returns nothing.
 */
export const LangUtils = {
  getString(): void {},
};
