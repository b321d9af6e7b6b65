// Tables as JSON, from the game's own files or from the configuration server.
import { qel } from '../core/qel.ts';
import { DaskUtils } from '../start/DaskUtils.ts';

type Loaded = (content: unknown) => void;

export class SuperConfigLocalLoader {
  load(name: string, done: Loaded): void {
    qel.BundleLemb.loadBundleInnerResByBundleName('LocalConfig', name, 'json', (_, json) => json && done(json.data));
  }
}

export class SuperConfigWebLoader {
  load(name: string, done: Loaded): void {
    qel.RemoteConfigRequireMgr.loadRemoteJson(DaskUtils.getOssConfigUrlByName(`${name}.json`), done);
  }
}

export class SuperConfigLoader extends SuperConfigWebLoader {}
