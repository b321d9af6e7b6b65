/**
 * The language codes, their Chinese display names and the event for a switch.
 */
export const LangConst = {
  Language: { China: 'cn', English: 'en' },
  LanguageCName: { cn: '中文', en: '英文' },
  Event: { ChangEvent: 'LangConst.Event.ChangEvent' },
} as const;

export type LangName = keyof typeof LangConst.LanguageCName;
