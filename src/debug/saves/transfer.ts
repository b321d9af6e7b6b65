import { storage } from '#engine';
import { isSaveRecord, Log, Map2DUtils, parsed, qel, type SaveRecord, TipsUtils, WEvent } from '#framework';
import { LoadDownFileUtils } from './LoadDownFileUtils.ts';
import { LoadFileDataUtils } from './LoadFileDataUtils.ts';

const recordsAmong = (entries: [string, unknown][]): Record<string, SaveRecord> =>
  Object.fromEntries(entries.filter((entry): entry is [string, SaveRecord] => isSaveRecord(entry[1])));

/** Also those without a living manager. Plain keys, such as the sound's, are no records. */
const storedRecords = () => recordsAmong(storage.keys().map(key => [key, parsed(storage.get(key))]));

export const clearSave = (): void => {
  qel.EventLemb.emit(WEvent.ClearCache);
  qel.EventLemb.emit(WEvent.ClearUserData);
  for (const key in storedRecords()) storage.remove(key);
};

/** Every record on the device as one text, which is also offered as a file. */
export const exportSave = (): string => {
  const records = storedRecords();
  Map2DUtils.clearAllNull(records);
  const text = JSON.stringify(records);
  TipsUtils.showTips('显示数据成功');
  Log.log('GMConst 数据:', text);
  LoadDownFileUtils.creatJosnDataFile(text);
  return text;
};

const take = (save: unknown, success: string): boolean => {
  const records = recordsAmong(Array.isArray(save) ? [] : Object.entries(save ?? {}));
  const isSave = Object.keys(records).length > 0;
  const isTaken = isSave && qel.UserDataCtrl.setUserDataByGm(records);
  if (isTaken) qel.EventLemb.emit(WEvent.GMRequireImportData);
  TipsUtils.showTips(isTaken ? success : isSave ? '存档太大，手机里放不下' : '这不是存档数据');
  return isTaken;
};

/** Stores the records of an exported text for the next start; without a text, those of the testers' shared save. */
export const importSave = (text: string): void => {
  if (!text) {
    Log.error('GMConst >>>>>>>> 文本框内没有数据, 远程读档');
    return LoadFileDataUtils.loadRemoteDataConfig(save => take(save, '填充测试数据成功!'));
  }
  Log.error('GMConst >>>>>>>> 文本框内有数据, 优先使用');
  if (take(parsed(text), '填充数据成功')) Log.log('GMConst 数据:', text);
};
