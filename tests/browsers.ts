/** The browsers that players have, each with one window of a phone's size, driven alike. */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { createInterface } from 'node:readline';
import type { Readable } from 'node:stream';
import { Builder } from 'selenium-webdriver';
import * as bidi from 'selenium-webdriver/bidi/index.js';
import { DriverService } from 'selenium-webdriver/remote';
import { findProgram, launchBrowser } from '../tools/browser.ts';
import { fingerOn, type Point } from './page.ts';

/** The module is the class; its types say otherwise. */
const Bidi = (bidi as unknown as { default: typeof bidi.Index }).default;

export interface Window {
  goto(url: string): Promise<unknown>;
  /** What an expression comes to; a promise is waited for. */
  evaluate<T>(code: string): Promise<T>;
  screenshot(): Promise<Buffer>;
  /** A finger goes down, on to the other points, and up. */
  touch(points: Point[]): Promise<unknown>;
  close(): Promise<void>;
}

/** No window of WebKit's is smaller. */
const size = { width: 450, height: 800 };

/** Both protocols have the same words for it. */
const fingers = ([start, ...way]: Point[]) => {
  const actions = [
    { type: 'pointerMove', ...start, duration: 0 },
    { type: 'pointerDown', button: 0 },
    ...way.map(point => ({ type: 'pointerMove', ...point, duration: 100 })),
    { type: 'pointerUp', button: 0 },
  ];
  return [{ type: 'pointer', id: 'finger', parameters: { pointerType: 'touch' }, actions }];
};

/** What a program says when it is ready. */
const firstMatch = (output: Readable, wanted: RegExp): Promise<string> =>
  new Promise((done, failed) => {
    const lines = createInterface(output);
    lines.on('line', line => wanted.test(line) && done(line.match(wanted)![1]));
    lines.on('close', () => failed(new Error(`It ended before it said ${wanted}`)));
  });

const openChromium = async (): Promise<Window> => {
  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: size, hasTouch: true });
  return {
    goto: url => page.goto(url),
    evaluate: code => page.evaluate(code),
    screenshot: () => page.screenshot(),
    touch: await fingerOn(page),
    close: () => browser.close(),
  };
};

/** `setpriv` with these options runs a program that ends with this process, however that ends. */
const bound = ['--pdeathsig', 'KILL'];

/** Without a screen neither of the others draws, and with it they end. Programs find it by the environment. */
const openScreen = async () => {
  const screen = spawn('setpriv', [...bound, 'Xvfb', '-displayfd', '1', '-screen', '0', '1200x1200x24']);
  const env = { ...process.env, DISPLAY: `:${await firstMatch(screen.stdout, /^(\d+)/)}` } as Record<string, string>;
  return { env, close: () => screen.kill() };
};

const openFirefox = async (): Promise<Window> => {
  const screen = await openScreen();
  const profile = mkdtempSync(`${tmpdir()}/firefox-`);
  const options = ['--remote-debugging-port=0', '--profile', profile];
  const program = spawn('firefox-esr', options, { env: screen.env });
  const driver = new Bidi(`${await firstMatch(program.stderr, /BiDi listening on (\S+)/)}/session`);
  const send = async (method: string, params: object = {}): Promise<any> => {
    const { result, message } = (await driver.send({ method, params })) as { result: unknown; message?: string };
    if (message) throw new Error(`${method}: ${message}`);
    return result;
  };
  await send('session.new', { capabilities: {} });
  const [{ context }] = (await send('browsingContext.getTree')).contexts;
  await send('browsingContext.setViewport', { context, viewport: size });
  return {
    goto: url => send('browsingContext.navigate', { context, url, wait: 'complete' }),
    async evaluate(code) {
      const expression = `Promise.resolve(${code}).then(JSON.stringify)`;
      const answer = await send('script.evaluate', { expression, target: { context }, awaitPromise: true });
      if (answer.exceptionDetails) throw new Error(answer.exceptionDetails.text);
      return JSON.parse(answer.result.value ?? 'null');
    },
    screenshot: async () => Buffer.from((await send('browsingContext.captureScreenshot', { context })).data, 'base64'),
    touch: points => send('input.performActions', { context, actions: fingers(points) }),
    async close() {
      await send('browser.close').catch(() => {});
      await new Promise(done => program.on('close', done));
      screen.close();
      rmSync(profile, { recursive: true, force: true });
    },
  };
};

/** Its driver knows no fingers: to the game a mouse is one. */
const openWebkit = async (): Promise<Window> => {
  const screen = await openScreen();
  const service = new DriverService.Builder(findProgram('setpriv')!)
    .addArguments(...bound, 'WebKitWebDriver')
    .setLoopback(true)
    .setEnvironment(screen.env)
    .build();
  const driver = await new Builder()
    .usingServer(await service.start())
    .withCapabilities({ browserName: 'MiniBrowser' })
    .build();
  await driver.manage().setTimeouts({ script: 120_000 });
  const window = driver.manage().window();
  await window.setRect(size);
  const inner: number = await driver.executeScript('return innerHeight');
  await window.setRect({ ...size, height: 2 * size.height - inner });
  return {
    goto: url => driver.get(url),
    async evaluate(code) {
      const answer = '([it, error]) => arguments[0]({ it, error: error && String(error) })';
      const { it, error } = await driver.executeAsyncScript<any>(
        `const answer = ${answer}; Promise.resolve(${code}).then(it => answer([it]), error => answer([null, error]));`,
      );
      if (error) throw new Error(error);
      return it;
    },
    screenshot: async () => Buffer.from(await driver.takeScreenshot(), 'base64'),
    async touch([start, ...way]) {
      const finger = driver
        .actions()
        .move({ ...start, duration: 0 })
        .press();
      for (const point of way) finger.move({ ...point, duration: 100 });
      await finger.release().perform();
    },
    async close() {
      await driver.quit();
      await service.kill();
      screen.close();
    },
  };
};

const programs = { Chromium: [], Firefox: ['firefox-esr', 'Xvfb'], WebKit: ['WebKitWebDriver', 'Xvfb'] };
export const browsers = { Chromium: openChromium, Firefox: openFirefox, WebKit: openWebkit };
export type BrowserName = keyof typeof browsers;
/** All that are installed here; `npm test` says which are missing. */
export const installed = (Object.keys(browsers) as BrowserName[]).filter(name =>
  programs[name].every(program => findProgram(program)),
);
