import type { Made } from '#framework';

export { DebugAutoTestLevelLemb } from './DebugAutoTestLevelLemb.ts';
export { GMCtrl } from './GMCtrl.ts';
export { KeyboardLemb } from './KeyboardLemb.ts';

declare global {
  interface Members extends Made<typeof import('./members.ts')> {}
}
