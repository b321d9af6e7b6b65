import type { LangLemb } from './LangLemb.ts';

/** Who speaks other languages. The game ships in Chinese, so nobody does. */
export const ovs: { LangMgr?: LangLemb } = {};
