/*
 * Picks the language from the device when the instance is made and holds it in a private field.
 * The key of a text map and the folder of a picture are derived from that field on each call, so a
 * change of language shows in the next answer.
 */
import { loop } from '#engine';
import { Log } from '../core/Log.ts';
import { DataLemb } from '../saves/DataLemb.ts';
import { LangConst, type LangName } from './LangConst.ts';

/** The language of the texts: Chinese where the device speaks it, else English. */
export class LangLemb extends DataLemb {
  #lang: LangName = LangConst.Language.China;

  override onMade(): void {
    this.init('LangLemb');
    const code = navigator.language ?? '';
    Log.log('LangLemb 当前语言环境:', code);
    // 'zh-CN' and 'zh-TW' both give cn; 'ja' or an empty code gives en.
    this.#lang = code.includes('zh') ? 'cn' : 'en';
  }

  isCn(): boolean {
    return this.#lang === 'cn';
  }
  getLangName(): LangName {
    return this.#lang;
  }
  getTipLangName(): string {
    return `lang_${this.#lang}`;
  }
  requireChangeLanguage(lang: LangName): void {
    // Set before the event goes out, so that a listener that calls isCn() already gets the new
    // language.
    this.#lang = lang;
    loop.events.emit(LangConst.Event.ChangEvent, lang);
  }

  /** The same picture in the folder of the language. */
  switchImageLink(url?: string | null): string | undefined {
    // Replaces the first '/cn/' only. A link without it, such as 'c.png', comes back unchanged,
    // and null gives undefined.
    return url?.replace('/cn/', `/${this.#lang}/`);
  }
  switchImageListLink(urls: readonly string[]): (string | undefined)[] {
    return urls.map(url => this.switchImageLink(url));
  }
  isSwitchImageLink(url: string): boolean {
    return url.includes(`/${this.#lang}/`);
  }
}
