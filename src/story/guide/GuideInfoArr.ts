export interface GuideInfo {
  id: number;
  /** What is reported when the step finishes; 0 for nothing. */
  dotID: number;
  /** So many counts finish it. */
  times: number;
}

// biome-ignore format: a line for each stretch of the way
const dots = {
  1: 1, 2: 2, 3: 3, 4: 4, 5: 5, 6: 6, 31: 7, 32: 8, 33: 9, 34: 10, 35: 11,
  101: 12, 102: 13, 103: 14, 104: 15, 105: 16, 106: 17, 107: 18, 108: 19,
  201: 20, 202: 21, 203: 22, 204: 0, 205: 0, 206: 23, 207: 0, 208: 25, 209: 26, 210: 24,
  301: 30, 302: 31, 303: 32, 304: 33, 305: 34, 306: 35, 307: 36,
  401: 40, 402: 41, 403: 42, 404: 43, 405: 44,
  2001: 91, 2002: 92, 2003: 93, 2004: 94, 2005: 95, 2006: 96, 2007: 97, 2008: 98, 2009: 99,
};
/** The way to the stall is two taps long. */
const times: Record<string, number> = { 304: 2 };

export const GuideInfoArr: GuideInfo[] = Object.entries(dots).map(([id, dotID]) => ({
  id: Number(id),
  dotID,
  times: times[id] ?? 1,
}));

/** Records before version 3 counted other steps: which of today's each of them stands for. */
// biome-ignore format: a line for each stretch of the way
export const formerSteps: Record<string, number[]> = {
  10: [1, 2, 3, 4, 5, 6, 31, 32, 33, 34, 35, 101],
  11: [102], 12: [103], 13: [104], 14: [105], 15: [106], 16: [107], 17: [108],
  20: [201], 21: [202], 22: [203], 23: [204, 205, 206, 207, 210], 24: [208, 209],
  25: [301, 302], 26: [303], 27: [304], 28: [305], 29: [306, 307],
  31: [401, 402, 403], 32: [404], 33: [405],
};
