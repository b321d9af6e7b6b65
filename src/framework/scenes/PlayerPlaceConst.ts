/**
 * Gives each place a fixed number, which the compiler keeps as a literal type.
 */
export const PlayerPlaceConst = { Place: { Loading: -1, Any: 0, Home: 1, OutSide: 2, LegWashing: 3 } } as const;
