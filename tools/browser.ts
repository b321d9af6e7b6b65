import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';

/** The first of these programs that is installed. */
export const findProgram = (...names: string[]): string | undefined =>
  names.map(name => spawnSync('which', [name], { encoding: 'utf8' }).stdout?.trim()).find(Boolean);

export const findChromium = (): string | undefined =>
  process.env.CHROMIUM || findProgram('chromium', 'chromium-browser', 'google-chrome');

/** Throws at once where there is none. */
export const launchBrowser = (): Promise<Browser> => {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('Chromium is missing: install it, or name it in CHROMIUM');
  return chromium.launch({
    executablePath,
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-background-networking',
      '--no-first-run',
    ],
  });
};

/** How long a page may take to come, in milliseconds: on a busy machine it takes several times as long as alone. */
export const patience = 90_000;

export interface Game {
  browser: Browser;
  /**
   * The page at an address like "?look=main/Title", on a phone's screen, with texts in its storage.
   * What it complains about is handed on.
   */
  open(
    complain: (text: string) => void,
    address?: string,
    options?: BrowserContextOptions,
    save?: Record<string, string>,
  ): Promise<Page>;
  /** Takes notice of changed files. */
  refresh(): void;
  close(): Promise<void>;
}

/** On any free port. */
export const startServer = (): Promise<ViteDevServer> =>
  createServer({
    logLevel: 'warn',
    // tests prepare the libraries differently; in one folder they would take them away from a tool that runs beside them
    cacheDir: `node_modules/.vite/${process.env.VITEST ? 'tests' : 'tools'}`,
    server: { host: '127.0.0.1', port: 0, hmr: false, watch: null },
  }).then(server => server.listen());

/** A server of its own, and a browser. */
export const openGame = async (): Promise<Game> => {
  const [browser, server] = await Promise.all([launchBrowser(), startServer()]);
  const root = server.resolvedUrls!.local[0];
  let seen = Date.now();
  return {
    browser,
    refresh() {
      const last = seen;
      seen = Date.now();
      const { moduleGraph } = server.environments.client;
      const files = [...moduleGraph.fileToModulesMap.keys()].filter(file => file.startsWith('/'));
      for (const file of files)
        if ((statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? seen) >= last) moduleGraph.onFileChange(file);
      // these list files, and there may be new ones
      for (const file of ['tests/examples.ts', 'assets/FrameWorkMain/index.ts'])
        moduleGraph.onFileChange(`${server.config.root}/${file}`);
      server.watcher.emit('all', 'change', '');
    },
    async open(complain, address = '', options = {}, save = {}) {
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        deviceScaleFactor: 2,
        hasTouch: true,
        isMobile: true,
        ...options,
      });
      await context.addInitScript(texts => {
        for (const [key, text] of Object.entries(texts)) localStorage.setItem(key, text);
      }, save);
      const page = await context.newPage();
      const tell = (text: string) => complain(text.split('\n').slice(0, 4).join('\n'));
      page.on('pageerror', error => tell(error.stack ?? error.message));
      page.on('console', message => {
        if (['error', 'warning'].includes(message.type())) tell(message.text());
      });
      await page.goto(root + address, { timeout: patience });
      return page;
    },
    async close() {
      await browser.close();
      await server.close();
    },
  };
};

/** Calls what one of the project's modules exports, inside the page: the same module that runs the game there. */
export const call = async <T>(page: Page, module: string, name: string, ...args: unknown[]): Promise<T> => {
  const late = setTimeout(() => page.close(), patience);
  try {
    return await page.evaluate(`import('${module}').then(it => it.${name}(...${JSON.stringify(args)}))`);
  } finally {
    clearTimeout(late);
  }
};
