/*
 * Builds a table of developer switches: named lists of entries, each with a caption and a
 * function. Building it changes nothing; the flags, events, stored values and items are touched
 * only when an entry's function is called. Entries that do the same thing share one of the helpers
 * above the table.
 */
import { DaskUtils, qel, UserUtils, WEvent } from '#framework';
import { shieldKey } from '#host';
import { lacks } from '../lacks.ts';

/**
 * Both fields may be missing, so whoever draws an entry needs a caption to fall back on and must
 * cope with having nothing to call.
 */
export interface DebugEntry {
  str?: string;
  func?(): void;
}

/** Keys were an item of the old bag, and have no id any more. */
const keyItem = 0;

/** The managers are told, or they would go on saving half of it. */
const clearAll = () => {
  qel.EventLemb.emit(WEvent.ClearUserData);
  UserUtils.clearAll();
};
/**
 * Called while the table is built, it only remembers isOn; the flag changes when the function it
 * returns is called.
 */
const screenshots = (isOn: boolean) => () => {
  DaskUtils.openUIScreenshot = isOn;
};
const fullScreenVideo = () => lacks('full-screen videos');

export const DebugConst = {
  LevelConfigs: [
    { str: '设为测试人员', func: () => DaskUtils.setTester(true) },
    { str: '关闭测试人员设定', func: () => DaskUtils.setTester(false) },
    { str: '设为 ui 截图功能', func: screenshots(true) },
    { str: '关闭 ui 截图功能', func: screenshots(false) },
  ],
  SdkConfigs: [],
  LocalDataConfigs: [
    { str: '清缓存', func: clearAll },
    { str: '清缓存+sdk数据', func: clearAll },
  ],
  AdConfigs: [
    { str: '免广告', func: () => qel.EventLemb.emit(WEvent.DebugNoVideo, true) },
    { str: '关闭免广告', func: () => qel.EventLemb.emit(WEvent.DebugNoVideo, false) },
    { str: '测试全屏:点击总数', func: fullScreenVideo },
    { str: '测试全屏:返回按钮', func: fullScreenVideo },
    { str: '测试全屏:成功界面触发', func: fullScreenVideo },
  ],
  OtherConfigs: [
    { str: '强行设置成保守区', func: () => UserUtils.setVal(shieldKey, '1') },
    { str: '强行设置成激进区', func: () => UserUtils.setVal(shieldKey, '0') },
    { str: '恢复成服务器返回的保守激进区', func: () => UserUtils.setVal(shieldKey, '-1') },
    { str: '测试弹窗', func: () => qel.EventLemb.emit(WEvent.LevelShowTipsAndContinueBtnView, '这是一条测试提示。') },
    { str: '增加1条钥匙', func: () => qel.BagLemb.requireAddItem(keyItem, 1) },
    { str: '增加10条钥匙', func: () => qel.BagLemb.requireAddItem(keyItem, 10) },
    { str: '将本周最好成绩变为过期成绩', func: () => lacks('weekly best') },
  ],
} satisfies Record<string, DebugEntry[]>;
