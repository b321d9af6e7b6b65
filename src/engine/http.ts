import { clock } from './clock.ts';

export interface HttpAnswer {
  /** 0 when nothing came: no network, or too late. */
  status: number;
  text: string;
}

export interface HttpRequest {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string | URLSearchParams | FormData;
  credentials?: RequestCredentials;
  /** How long it may take. */
  seconds?: number;
}

class Http {
  /** What carries the requests; tests put their own here. */
  fetch: (url: string, request: RequestInit) => Promise<Response> = (url, request) => fetch(url, request);

  /** Answers once and never throws. */
  request(url: string, { seconds = 5, ...request }: HttpRequest = {}): Promise<HttpAnswer> {
    return new Promise(resolve => {
      const abort = new AbortController();
      const finish = (answer: HttpAnswer) => {
        cancel();
        resolve(answer);
      };
      const cancel = clock.after(seconds * 1000, () => {
        abort.abort();
        resolve({ status: 0, text: '' });
      });
      this.fetch(url, { ...request, signal: abort.signal })
        .then(async response => finish({ status: response.status, text: await response.text() }))
        .catch(() => finish({ status: 0, text: '' }));
    });
  }
}

export const http = new Http();
