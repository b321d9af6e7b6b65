import type { Brought, Made } from '#framework';
import { DebugAutoTestLevelLemb } from './DebugAutoTestLevelLemb.ts';
import { GMCtrl } from './GMCtrl.ts';
import { KeyboardLemb } from './KeyboardLemb.ts';

export const members = { DebugAutoTestLevelLemb, GMCtrl, KeyboardLemb } satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
