import { clock } from '#engine';
import { Singleton } from '../core/Singleton.ts';
import { HttpUtils } from '../utils/HttpUtils.ts';
import { Log } from '../utils/Log.ts';
import { DaskUtils } from './DaskUtils.ts';

/** Fetches JSON files; it tries until one comes, with pauses that grow to a second. */
export class RemoteConfigRequireMgr extends Singleton {
  loadRemoteJson(url: string, onJson: (json: any) => void, pause = 50): void {
    const retry = () => {
      Log.error('ConfigLemb Failed to load configuration table:', url);
      clock.after(pause, () => this.loadRemoteJson(url, onJson, Math.min(1000, pause * 2)));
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
