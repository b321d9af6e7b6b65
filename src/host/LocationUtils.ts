import { HttpUtils, parsed, qel } from '#framework';
import { zindo } from '#sdk';

/** The player's address on the net and region; null when nobody knows. */
export const LocationUtils = {
  getLocation(callback: (info: unknown) => void): void {
    const fail = () => callback(null);
    try {
      zindo()!.getIpAndRegion!({ success: callback, fail });
    } catch {
      fail();
    }
  },
  /** Tries once more with the page's credentials. */
  getLacationByNetwork(callback: (info: unknown) => void, withCredentials = false): void {
    const { host } = qel.Platform.getSdkConfig();
    if (!host) return callback(null);
    HttpUtils.get3(
      `${host}/api/ip_region`,
      { withCredentials },
      text => callback(parsed(text)?.d ?? null),
      () => (withCredentials ? callback(null) : LocationUtils.getLacationByNetwork(callback, true)),
    );
  },
};
