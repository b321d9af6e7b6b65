// Tables as JSON, from the game's own files or from the configuration server.
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { tryLater } from '../core/tryLater.ts';
import { DaskUtils } from '../start/DaskUtils.ts';
import { HttpUtils } from './HttpUtils.ts';

type Loaded = (content: unknown) => void;

export class SuperConfigLocalLoader {
  load(name: string, done: Loaded): void {
    qel.BundleLemb.loadBundleInnerResByBundleName('LocalConfig', name, 'json', (_, json) => json && done(json.data));
  }
}

export class SuperConfigWebLoader {
  /** Tries until it has the table; an answer that is no JSON counts as none. */
  load(name: string, done: Loaded, tries = 0): void {
    const url = DaskUtils.getOssConfigUrlByName(`${name}.json`);
    const again = () => {
      Log.error('ConfigLemb Failed to load configuration table:', url);
      tryLater(tries, next => this.load(name, done, next));
    };
    const read = (text: string) => {
      let content: unknown;
      try {
        content = JSON.parse(text);
      } catch {
        return again();
      }
      done(content);
    };
    HttpUtils.get2(url, read, again);
  }
}

export class SuperConfigLoader extends SuperConfigWebLoader {}
