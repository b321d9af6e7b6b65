export { DebugAutoTestLevelLemb } from './DebugAutoTestLevelLemb.ts';
export { GMCtrl } from './GMCtrl.ts';
export { KeyboardLemb } from './KeyboardLemb.ts';
