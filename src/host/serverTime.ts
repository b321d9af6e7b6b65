/*
 * Answers the question of what time it is, in milliseconds, through callbacks. ServerTimeCtrl asks
 * the publisher's service, gathers everybody who waits behind one question and asks again after a
 * failure. RealTimeCtrl takes its first time from there, adds to it with a timer and refreshes it
 * when the game is shown again. Both keep a list of waiting requests that answerAll empties.
 */
import { clock, guarded, loop } from '#engine';
import { EventSingleton, Log, qel, Singleton, WEvent } from '#framework';
import { zindo } from '#sdk';

interface TimeRequest {
  /** Milliseconds since 1970. */
  onGet?: (answer: { timestamp: number }) => void;
  onError?: (error: unknown) => void;
}

/**
 * The list is emptied before the first callback runs, so a request added by a callback waits for
 * the next answer instead of joining this round. Each callback is guarded on its own.
 */
const answerAll = (requests: TimeRequest[], answer: (request: TimeRequest) => void): void => {
  for (const request of requests.splice(0)) guarded('An answer about the time', () => answer(request));
};

/** The publisher's time, or the device's where there is no service. One question at a time, for all who wait. */
export class ServerTimeCtrl extends EventSingleton {
  #hasService = !!zindo();
  #isReady = qel.ServerLemb.isSdkInit();
  #isAsking = false;
  #waiting: TimeRequest[] = [];

  onMade(): void {
    // Requests made before the service was ready have only been queued; this sends the question
    // for them.
    this.eventOn(WEvent.TorvaSdkInitFinish, () => {
      this.#isReady = true;
      this.#ask();
    });
  }

  getNow({ onGet, onError }: TimeRequest, retries = 5): void {
    if (!this.#hasService) {
      // Without a service the answer still comes later and never within the call, after 250 to
      // 1000 milliseconds.
      clock.after(250 + 750 * Math.random(), () => onGet?.({ timestamp: clock.now() }));
      return;
    }
    // Each retry goes through getNow again with one less to spare, so the default of 5 allows six
    // questions in all before onError is told.
    const retry = (error: unknown) => {
      if (retries > 0) {
        Log.warn('请求服务器时间失败，重新请求');
        clock.after(50, () => this.getNow({ onGet, onError }, retries - 1));
      } else {
        Log.error('请求服务器时间失败次数过多，不再重新请求');
        onError?.(error);
      }
    };
    this.#waiting.push({ onGet, onError: retry });
    if (this.#isReady) this.#ask();
  }

  #ask(): void {
    // Whoever arrives during a question stays in the list and gets the answer to that question.
    if (this.#isAsking || !this.#waiting.length) return;
    const fail = (error: unknown) => {
      this.#isAsking = false;
      answerAll(this.#waiting, ({ onError }) => onError?.({ error }));
    };
    const sdk = zindo();
    if (!sdk?.getServeTime) return fail(new Error('ZindoSDK.getServeTime == null'));
    this.#isAsking = true;
    sdk.getServeTime({
      success: seconds => {
        // Released before the callbacks run, so that one of them can start a new question.
        this.#isAsking = false;
        // The service answers in seconds, as a number or as text: '1700' becomes 1700000.
        const timestamp = Number.parseInt(`${seconds}`, 10) * 1000;
        answerAll(this.#waiting, ({ onGet }) => onGet?.({ timestamp }));
      },
      fail,
    });
  }
}

const tick = 100;

/** A clock that runs on from the publisher's time, whatever happens to the device's. */
export class RealTimeCtrl extends Singleton {
  /** Not a number when nobody could tell the first time. */
  #now?: number;
  #offset = 0;
  #waiting: TimeRequest[] = [];
  #isRefreshing = false;
  #hasStarted = false;
  #stopTicking?: () => void;

  getNow(request: TimeRequest): void {
    this.#waiting.push(request);
    // Once a first result is in, even a failed one, the answer is given within the call; before
    // that, the first caller starts the question and later ones just wait.
    if (this.#now !== undefined) this.#answer();
    else if (!this.#hasStarted) {
      this.#hasStarted = true;
      this.refreshNow();
      loop.events.on('show', this.#catchUp, this);
    }
  }
  #catchUp(): void {
    this.refreshNow();
    this.initTimeData();
  }

  /** False when it is being done already. */
  refreshNow({ getNowOptions }: { getNowOptions?: TimeRequest } = {}): boolean {
    if (this.#isRefreshing) return false;
    this.#isRefreshing = true;
    const answer = () => {
      if (getNowOptions) this.#waiting.push(getNowOptions);
      this.#answer();
    };
    ServerTimeCtrl.getInstance().getNow({
      onGet: ({ timestamp }) => {
        this.#isRefreshing = false;
        const isFirst = this.#now === undefined;
        // never back; what is not a number gives way
        if (isFirst || !(timestamp <= this.#now!)) this.#now = timestamp;
        if (isFirst) answer();
        // Ticking starts with the first time received, and the check keeps later refreshes from
        // starting a second chain of timers.
        if (!this.#stopTicking) this.#tick();
      },
      onError: () => {
        this.#isRefreshing = false;
        // A time that is already known survives a failed refresh; only a missing one becomes NaN,
        // which #answer turns into onError. A later success replaces the NaN, since no comparison
        // with it holds.
        this.#now ??= Number.NaN;
        answer();
      },
    });
    return true;
  }

  /** How far the device's clock is behind. */
  initTimeData(): void {
    this.getNow({
      onGet: ({ timestamp }) => {
        this.#offset = Math.max(0, timestamp - clock.now());
      },
    });
  }
  getLoaclServerOffsetTime(): number {
    return this.#offset;
  }
  destroy(): void {
    this.#stopTicking?.();
    loop.events.off('show', this.#catchUp, this);
  }

  #answer(): void {
    const timestamp = this.#now!;
    answerAll(this.#waiting, ({ onGet, onError }) =>
      Number.isNaN(timestamp) ? onError?.(new Error('无法获取时间')) : onGet?.({ timestamp }),
    );
  }
  /**
   * Each tick sets the next timer and stores its stop function, so destroy always cancels the one
   * that is pending.
   */
  #tick(): void {
    this.#stopTicking = clock.after(tick, () => {
      this.#now! += tick;
      this.#tick();
    });
  }
}
