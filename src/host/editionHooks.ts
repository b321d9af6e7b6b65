/** Moments of the game at which an edition has something of its own to do. */
export const editionHooks = { onHallStart(): void {} };
