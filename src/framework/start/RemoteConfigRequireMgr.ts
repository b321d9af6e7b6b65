import { HttpUtils } from '../assets/HttpUtils.ts';
import { Log } from '../core/Log.ts';
import { Singleton } from '../core/Singleton.ts';
import { tryLater } from '../core/tryLater.ts';
import { parsed } from '../values/parsed.ts';
import { DaskUtils } from './DaskUtils.ts';

const fewTries = 3;

/** Fetches JSON files. It tries until one comes, or a few times for a caller who wants to hear of a failure. */
export class RemoteConfigRequireMgr extends Singleton {
  loadRemoteJson(url: string, onJson: (json: any) => void, onFail?: () => void, tries = 0): void {
    const retry = () => {
      Log.error('ConfigLemb Failed to load configuration table:', url);
      if (onFail && tries + 1 >= fewTries) onFail();
      else tryLater(tries, next => this.loadRemoteJson(url, onJson, onFail, next));
    };
    const read = (text: string) => {
      const json = parsed(text);
      if (json === undefined) retry();
      else onJson(json);
    };
    HttpUtils.get2(url, read, retry);
  }

  loadConfigByName(name: string, onJson: (json: any) => void): void {
    this.loadRemoteJson(DaskUtils.getOssConfigUrlWithProjectByName(`${name}.json`), onJson);
  }
}
