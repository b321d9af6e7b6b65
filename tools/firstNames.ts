import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import type { Plugin } from 'vite';

/** Milliseconds without a request after which the page stands. */
const quiet = 3000;

/** A fresh clone lacks what `npm run types` tells the compiler, and editors would show hundreds of errors. */
export const firstNames = (): Plugin => ({
  name: 'first-names',
  apply: 'serve',
  configureServer({ config, middlewares }) {
    // tools have servers of their own
    if (config.server.hmr === false || existsSync('src/names.d.ts')) return;
    let waiting: NodeJS.Timeout;
    let open = 0;
    let isWritten = false;
    const write = () => {
      isWritten = true;
      spawn(process.execPath, ['--import', 'tsx', 'tools/names.ts'], { stdio: 'inherit' });
    };
    middlewares.use((_, response, next) => {
      open++;
      clearTimeout(waiting);
      response.once('close', () => {
        open--;
        if (!open && !isWritten) waiting = setTimeout(write, quiet);
      });
      next();
    });
  },
});
