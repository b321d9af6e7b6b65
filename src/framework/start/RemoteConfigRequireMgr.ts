import { HttpUtils } from '../assets/HttpUtils.ts';
import { Log } from '../core/Log.ts';
import { Singleton } from '../core/Singleton.ts';
import { tryLater } from '../core/tryLater.ts';
import { DaskUtils } from './DaskUtils.ts';

/** Fetches JSON files; it tries until one comes. */
export class RemoteConfigRequireMgr extends Singleton {
  loadRemoteJson(url: string, onJson: (json: any) => void, tries = 0): void {
    const retry = () => {
      Log.error('ConfigLemb Failed to load configuration table:', url);
      tryLater(tries, next => this.loadRemoteJson(url, onJson, next));
    };
    const read = (text: string) => {
      let json: unknown;
      try {
        json = JSON.parse(text);
      } catch {
        return retry();
      }
      onJson(json);
    };
    HttpUtils.get2(url, read, retry);
  }

  loadConfigByName(name: string, onJson: (json: any) => void): void {
    this.loadRemoteJson(DaskUtils.getOssConfigUrlWithProjectByName(`${name}.json`), onJson);
  }
}
