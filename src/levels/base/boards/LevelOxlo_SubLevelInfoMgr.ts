import { type AssetTypes, assets } from '#engine';
import { BundleConst, Log, looseEqual } from '#framework';
import type { LevelOxloBase } from '../LevelOxloBase.ts';
import { LevelCCC_BundleMgr } from '../loading/LevelCCC_BundleMgr.ts';
import { Level_CCC_ResFindUtils } from '../tools/Level_CCC_ResFindUtils.ts';
import type { LevelOxlo_LevelTopicSceneBase } from './LevelOxlo_LevelTopicSceneBase.ts';

export interface SubLevelInfo {
  /** From 1. */
  levelIndex: number;
  /** Also the name of its script, and of its row in the table of pictures. */
  prefabName: string;
  resUtils: Record<string, string>;
  /** These come with the prefab. */
  textData?: unknown;
  subLevelPrefab?: AssetTypes['prefab'];
  gameScene?: LevelOxlo_LevelTopicSceneBase;
}

declare global {
  interface GameEvents {
    /** All boards of the level have come, with their pictures. */
    loadSubPrefabFinish: [];
  }
}

/**
 * The boards of a level, and their loading. A board's script comes with its prefab, so that a level brings only its
 * own; the script's pictures are asked for after that.
 */
export class LevelOxlo_SubLevelInfoMgr {
  static readonly EventName = { loadSubPrefabFinish: 'loadSubPrefabFinish' } as const;

  readonly level: LevelOxloBase;
  readonly AllSubLevelInfoList: SubLevelInfo[] = [];
  bundleName: string = BundleConst.Name.LevelsExtRes;
  loadFinishCount = 0;
  /** Of its own: the level doesn't count these loads. */
  readonly bundleMgr = new LevelCCC_BundleMgr();

  constructor(level: LevelOxloBase) {
    this.level = level;
  }

  getBundleMgr = () => this.bundleMgr;
  getSubLevelInfoList = () => this.AllSubLevelInfoList;
  getSubLevelInfoByKey(key: keyof SubLevelInfo, value: unknown): SubLevelInfo | undefined {
    return this.AllSubLevelInfoList.find(info => looseEqual(info[key], value));
  }
  getSubLevelInfoByLevelIndex(index: number): SubLevelInfo | undefined {
    return this.getSubLevelInfoByKey('levelIndex', index);
  }
  getSubLevelInfoByPrefabName(name: string): SubLevelInfo | undefined {
    return this.getSubLevelInfoByKey('prefabName', name);
  }
  /** "LevelOxlo81_98_A" lies in "Prefab/LevelOxlo81/". */
  getPrefabUrl(name: string): string {
    return `Prefab/${name.split('_')[0]}/`;
  }

  /** A board that the game doesn't have is passed over. */
  addSubLevelPrefabInfo(index: number | string, prefabName: string): void {
    if (!this.hasBoard(prefabName)) return Log.pLog('没找到这个脚本==>', prefabName);
    const info: SubLevelInfo = { levelIndex: Number(index), prefabName, resUtils: {} };
    this.AllSubLevelInfoList.push(info);
    this.loadBoard(prefabName, prefab => this.#take(info, prefab));
  }
  protected hasBoard(name: string): boolean {
    return assets.bundle(this.bundleName)?.has(this.getPrefabUrl(name) + name, 'prefab') !== false;
  }
  protected loadBoard(name: string, done: (prefab: AssetTypes['prefab']) => void): void {
    this.bundleMgr.loadPrefab(this.bundleName, this.getPrefabUrl(name) + name, (_, prefab) => prefab && done(prefab));
  }

  #take(info: SubLevelInfo, prefab: AssetTypes['prefab']): void {
    const { prefabName: name } = info;
    for (const { component } of prefab.data.components) assets.classes.set(component.name, component);
    const shared = (this.level.resUtils[name] ??= {});
    info.resUtils = { ...Object.assign(shared, Level_CCC_ResFindUtils.getResUtilsByJSFileName(name)) };
    info.textData = Level_CCC_ResFindUtils.getTextDataByJSFileName(name);
    info.subLevelPrefab = prefab;

    const pictures = Object.entries(info.resUtils).filter(([, url]) => url);
    let coming = pictures.length + 1;
    const came = () => {
      if (--coming || ++this.loadFinishCount < this.AllSubLevelInfoList.length || !this.level.isValid) return;
      this.updateSubLevelInfo_L_P_TIP();
      this.level.emit(LevelOxlo_SubLevelInfoMgr.EventName.loadSubPrefabFinish);
    };
    for (const [key, url] of pictures) this.level.addLoadImg(key, url, came);
    came();
  }

  /** The level's `L_P_TIP_URL`, `L_P_TIP_URL2` … are the picture tips of its boards. */
  updateSubLevelInfo_L_P_TIP(): void {
    this.level.useTipImage();
    for (const [i, { resUtils }] of this.AllSubLevelInfoList.entries())
      Reflect.set(this.level, `L_P_TIP_URL${i ? i + 1 : ''}`, resUtils.L_P_TIP ?? resUtils.L_P_TIP2);
  }
}
