/*
 * Requests the shared test save by an address made of the common base and a fixed file name, and
 * hands the JSON to the caller's callback or tells of the failure by a toast and an error line.
 */
import { DaskUtils, Log, qel, TipsUtils } from '#framework';
import { AppConst } from '#host';

type Done = (json: unknown) => void;

/** Fetches the save that testers share on the configuration server. */
export const LoadFileDataUtils = {
  loadRemoteDataConfig(done: Done): void {
    TipsUtils.showTips('正在读取远程测试数据, 请勿操作');
    const url = LoadFileDataUtils.getOssConfigUrlByName(`${AppConst.testDataFileName}.json`);
    LoadFileDataUtils.loadConfigByName(url, done);
  },
  getOssConfigUrlByName: (fileName: string): string => `${DaskUtils.getCommonOssUrl()}testData/${fileName}`,
  loadConfigByName(url: string, done: Done): void {
    // The JSON is passed on unchecked; whether it is a save is for the callback to decide.
    qel.RemoteConfigRequireMgr.loadRemoteJson(url, done, () => {
      TipsUtils.showTips('读取远程测试数据失败, 稍后重试');
      Log.error('读取远程测试数据失败, 稍后重试! : ', url);
    });
  },
};
