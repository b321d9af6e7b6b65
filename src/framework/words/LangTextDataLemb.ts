/*
 * Loads numbered JSON files from a bundle named after the language and hands their texts to
 * labels. The bundle name is built once, in onMade, so ovs.LangMgr has to be set before this
 * instance is made; without it the Chinese bundle is used.
 */
import { assets, type Label } from '#engine';
import { Log } from '../core/Log.ts';
import { DataLemb } from '../saves/DataLemb.ts';
import { ovs } from './ovs.ts';

/** The texts of one language, loaded by number. */
export class LangTextDataLemb extends DataLemb {
  #bundle = '';

  override onMade(): void {
    this.init('LangTextDataLemb');
    this.#bundle = `text_data_${ovs.LangMgr?.getLangName() ?? 'cn'}`;
  }

  getTextDataBundleName(): string {
    return this.#bundle;
  }
  preloadTextData(number: number): void {
    this.#load(number);
  }
  setLabelText(number: number, label: Label, key: string): void {
    // The label is written inside the callback, so it keeps its old text until the load has
    // succeeded.
    this.#load(number, tips => {
      label.text = tips[key];
    });
  }

  /**
   * After a failed load the error is logged and done isn't called.
   */
  #load(number: number, done?: (tips: Record<string, string>) => void): void {
    assets.load(`${this.#bundle}/TextData${number}`, 'json', (error, asset) => {
      if (error) Log.error('LangTextDataLemb 预加载TextData失败:', number);
      else done?.((asset!.data as { tips: Record<string, string> }).tips);
    });
  }
}
