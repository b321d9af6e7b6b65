/*
 * Sends single requests and hands their text to callbacks instead of returning it. `get2` passes
 * through `get3`, which accepts 200 alone within 5 seconds, while `get` and `post` share `send`,
 * which accepts 200 to 399 within 3. `requestHttp` doesn't look at the status at all. Nothing here
 * repeats a failed request.
 */
import { guarded, type HttpRequest, http } from '#engine';
import { Log } from '../core/Log.ts';
import { TimeUtils } from '../time/TimeUtils.ts';

const fresh = { 'If-Modified-Since': '0' };

const send = async (
  name: string,
  url: string,
  request: HttpRequest,
  onText: (text: string) => void,
  onError?: () => void,
  onTimeout?: () => void,
): Promise<void> => {
  const start = TimeUtils.getTotalTimeMill();
  const { status, text } = await http.request(url, { ...request, seconds: 3 });
  // Status 0 doesn't tell a timeout from another failure, so the time taken decides: 0 after 3000
  // ms calls `onTimeout`, 0 after 200 ms calls `onError`. A status of 400 or more calls neither.
  const end = TimeUtils.getTotalTimeMill();
  if (status >= 200 && status < 400) onText(text);
  else if (status === 0 && end - start >= 3000) {
    Log.warn(`请求超时, ${name} 开始时间:`, start, ',结束时间:', end);
    onTimeout?.();
  } else if (status === 0) {
    Log.error('[HttpUtils] Error. %o', url);
    onError?.();
  }
};

export interface HttpOptions {
  openUrl?: string;
  openMethod?: HttpRequest['method'];
  requestHeader?: Record<string, string>;
  /** Milliseconds. */
  timeout?: number;
  send?: boolean;
  responseTextDefault?: string;
  onReadyStateDone?: (text: string | undefined) => void;
}

/** Requests whose answers come once, within seconds. */
export const HttpUtils = {
  /** Status 200 alone is a success. */
  get2: (url: string, onText: (text: string) => void, onFail?: () => void): Promise<void> =>
    HttpUtils.get3(url, {}, onText, onFail),
  async get3(
    url: string,
    { withCredentials = false }: { withCredentials?: boolean },
    onText: (text: string) => void,
    onFail?: () => void,
  ): Promise<void> {
    const credentials = withCredentials ? 'include' : 'same-origin';
    const { status, text } = await http.request(url, { headers: fresh, credentials, seconds: 5 });
    if (status === 200) return onText(text);
    // A 304 ends here too, and so does the 0 of a request that ran out of time.
    Log.error('参数获取失败:', url, status);
    onFail?.();
  },
  get: (url: string, onText: (text: string) => void, onError?: () => void, onTimeout?: () => void): Promise<void> =>
    send('get', url, {}, onText, onError, onTimeout),
  /** The body is JSON text. */
  post: (
    url: string,
    body: string,
    onText: (text: string) => void,
    onError?: () => void,
    onTimeout?: () => void,
  ): Promise<void> => {
    const headers = { 'content-type': 'application/json' };
    return send('post', url, { method: 'POST', headers, body }, onText, onError, onTimeout);
  },
  /** Ends whatever the answer is. */
  async requestHttp(options: HttpOptions): Promise<void> {
    const { openUrl, openMethod, requestHeader, timeout = 5000, responseTextDefault, onReadyStateDone } = options;
    // Without `send: true` nothing goes out and the callback stays silent.
    if (!openUrl || !options.send) return;
    // `fresh` comes last, so it wins over a header of the same name from the caller.
    const headers = { ...requestHeader, ...fresh };
    const { text } = await http.request(openUrl, { method: openMethod, headers, seconds: timeout / 1000 });
    // An empty text counts as none: '' with the default '{}' gives '{}', and without a default
    // `undefined`.
    guarded('onReadyStateDone', () => onReadyStateDone?.(text || responseTextDefault));
  },
};
