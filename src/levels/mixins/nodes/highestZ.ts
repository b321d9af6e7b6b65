/** The z-order over all others: of what is held, and of blockers. */
export const highestZ = 32767;
