/*
 * Finds a text by its key in a map that holds the Chinese texts at the top and other languages
 * nested under keys such as lang_en. A key that the nested texts lack falls through to the Chinese
 * one.
 */
import { Log } from '../core/Log.ts';
import { ovs } from './ovs.ts';

type Texts = { [key: string]: string | Texts };

export const MLangUtils = {
  isSupportMLanguage: (): boolean => !!ovs.LangMgr,
  /** From the texts of the language, else the Chinese one. */
  getTipsStrByKey(textMap: Texts, key: string): string | undefined {
    // Chinese skips the nested texts, as does a game without a LangMgr.
    if (ovs.LangMgr && !ovs.LangMgr.isCn()) {
      const lang = ovs.LangMgr.getTipLangName();
      const texts = textMap[lang] as Texts | undefined;
      if (!texts) Log.log('MLangUtils 无法从textMap找到对应的语种,返回中文:', lang, JSON.stringify(textMap));
      else if (key in texts) return texts[key] as string;
    }
    if (key in textMap) return textMap[key] as string;
    Log.log('TextManager  没有找到提示语 ', key);
    return undefined;
  },
};
