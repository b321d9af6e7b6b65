/** The steps of the new player's guide. Most are only counted; `src/story/guide` says which it shows, and when. */
export const GuideConst = {
  // biome-ignore format: a line for each stretch of the way
  ID: {
    // the prologue
    G1: 1, G2: 2, G3: 3, G4: 4, G5: 5, G6: 6, G31: 31, G32: 32, G33: 33, G34: 34, G35: 35,
    // the chapter map and the first room
    G101: 101, G102: 102, G103: 103, G104: 104, G105: 105, G106: 106, G107: 107, G108: 108,
    // to the store and home again
    G201: 201, G202: 202, G203: 203, G204: 204, G205: 205, G206: 206, G207: 207, G208: 208, G209: 209, G210: 210,
    // the phone, the watch and the stall
    G301: 301, G302: 302, G303: 303, G304: 304, G305: 305, G306: 306, G307: 307,
    // the rubbish and the task button
    G401: 401, G402: 402, G403: 403, G404: 404, G405: 405,
    // how long a newcomer stays
    G2001: 2001, G2002: 2002, G2003: 2003, G2004: 2004, G2005: 2005, G2006: 2006, G2007: 2007, G2008: 2008, G2009: 2009,
  },
} as const;
