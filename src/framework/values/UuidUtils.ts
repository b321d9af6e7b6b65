/**
 * Counts up from 2 and starts again at 0 after 1999999.
 */
let last = 1;

export const UuidUtils = {
  getAutoUuid(): number {
    last = (last + 1) % 2000000;
    return last;
  },
};
