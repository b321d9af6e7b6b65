/**
 * Gathers the status numbers and fixed names of the client, and makes the refusal that SdkHttp
 * throws when a request needs a session before the first login is complete. `as const` guards the
 * values at compile time only.
 */
export const SdkConst = {
  LOC_STATUS: { CLOSE: 0, SHARE: 1, VIDEO_AD: 2, BOTH: 3, SHARE_EXCEED_LIMIT: 4, VIDEO_AD_CLOSE_BEFORE_FINISH: 5 },
  FAKE_CALLBACK: { FAIL: 0, SUCCESS: 1, EXCEED_LIMIT: 2 },
  VIDEO_STATUS: { FAIL: 0, SUCCESS: 1, CLOSE_BEFORE_FINISH: 2 },
  SHARE_STATUS: { FAIL: 0, SHARE_FIRST_GROUP: 1, SHARE_PERSONAL: 2, SHARE_SAME_GROUP: 3 },
  NAVIGATE_TO_PROGRAM_FAIL: { FAIL: 1, CANCEL: 2 },
  LOAD_ERROR_CODE: { SUCCESS: 0, NO_RESOURCE: 1, NETWORK_ERROR: 2, TIME_OUT: 3, SKIPPED: 4, OTHER: 5 },
  APP_ENV: 'toutiao',
  PRAX_VER: '1.43.1',
} as const;

/** The refusal of what is asked before the start. */
export const tooEarly = (name: string) => ({ c: 10013, m: `非法调用！请确认 ${name} 在初始化回调之后调用！` });
