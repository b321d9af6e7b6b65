/*
 * Sends HTTP requests with a time limit and reports by callback. All the public functions run
 * through one inner function that races fetch against a timer and hands over the first outcome: a
 * reply, an error, or neither when the time is up. They differ in their limits, in the statuses
 * they accept and in what they tell the caller.
 */
import { clock, guarded } from '#engine';
import { Log } from './Log.ts';
import { TimeUtils } from './TimeUtils.ts';

interface Reply {
  url: string;
  status: number;
  statusText: string;
  text: string;
}

/**
 * Asks for a full answer rather than a 304 from a cache.
 */
const fresh = { 'If-Modified-Since': '0' };

/** Answers once: with the reply, or without one after an error or when the time is up. */
const ask = (
  url: string,
  init: RequestInit,
  ms: number,
  done: (reply: Reply | null, error?: unknown) => void,
): void => {
  let isDone = false;
  const end = (reply: Reply | null, error?: unknown) => {
    // The timer does not abort the fetch, so a reply may still come after the time is up; it is
    // dropped here.
    if (isDone) return;
    isDone = true;
    callOff();
    guarded(`The answer of ${url}`, () => done(reply, error));
  };
  const callOff = clock.after(ms, () => end(null));
  fetch(url, init)
    .then(async reply => {
      // Reading the body falls within the time limit too.
      const text = await reply.text();
      end({ url: reply.url, status: reply.status, statusText: reply.statusText, text });
    })
    .catch(error => end(null, error));
};

const send = (
  name: string,
  url: string,
  init: RequestInit,
  onText: (text: string) => void,
  onError?: (error: unknown) => void,
  onTimeout?: () => void,
): void => {
  const start = TimeUtils.getTotalTimeMill();
  ask(url, init, 3000, (reply, error) => {
    if (reply) {
      // A 304 passes here, unlike in get3. onError is for requests that failed altogether, not for
      // a status.
      if (reply.status >= 200 && reply.status < 400) onText(reply.text);
    } else if (error) {
      Log.error('[HttpUtils] Error. %o', error);
      onError?.(error);
    } else {
      Log.warn(`请求超时, ${name} 开始时间:`, start, ',结束时间:', TimeUtils.getTotalTimeMill());
      onTimeout?.();
    }
  });
};

export interface HttpOptions {
  openUrl?: string;
  openMethod?: string;
  requestHeader?: Record<string, string>;
  timeout?: number;
  send?: boolean;
  responseTextDefault?: string;
  onReadyStateDone?: (text: string | undefined, reply: Reply | null) => void;
}

export const HttpUtils = {
  /** Succeeds with status 200 alone, within 5 seconds. */
  get2: (url: string, onText: (text: string) => void, onFail?: (statusText: string) => void): void =>
    HttpUtils.get3(url, {}, onText, onFail),
  get3(
    url: string,
    { withCredentials = false }: { withCredentials?: boolean },
    onText: (text: string) => void,
    onFail?: (statusText: string) => void,
  ): void {
    const credentials = withCredentials ? 'include' : 'same-origin';
    ask(url, { headers: fresh, credentials }, 5000, reply => {
      // After an error or a timeout there is no reply, so the log shows status 0 and onFail gets
      // an empty text.
      if (reply?.status === 200) return onText(reply.text);
      Log.error('参数获取失败:', reply?.url ?? url, reply?.status ?? 0, reply?.statusText ?? '');
      onFail?.(reply?.statusText ?? '');
    });
  },
  get: (
    url: string,
    onText: (text: string) => void,
    onError?: (error: unknown) => void,
    onTimeout?: () => void,
  ): void => send('get', url, {}, onText, onError, onTimeout),
  /** The body is JSON text. */
  post: (
    url: string,
    body: string,
    onText: (text: string) => void,
    onError?: (error: unknown) => void,
    onTimeout?: () => void,
  ): void =>
    send(
      'post',
      url,
      { method: 'POST', headers: { 'content-type': 'application/json' }, body },
      onText,
      onError,
      onTimeout,
    ),
  /** Ends once, whatever the answer. */
  requestHttp(options: HttpOptions): void {
    const {
      openUrl,
      openMethod = 'GET',
      requestHeader,
      timeout = 5000,
      responseTextDefault,
      onReadyStateDone,
    } = options;
    // `send` has no default: unless it is true, nothing is requested and onReadyStateDone is not
    // called.
    if (!openUrl || !options.send) return;
    // `fresh` comes last and wins over the same key in requestHeader. An empty body is replaced by
    // the default text just as a missing reply is; the second argument, null without a reply,
    // tells them apart.
    ask(openUrl, { method: openMethod, headers: { ...requestHeader, ...fresh } }, timeout, reply =>
      onReadyStateDone?.(reply?.text || responseTextDefault, reply),
    );
  },
};
