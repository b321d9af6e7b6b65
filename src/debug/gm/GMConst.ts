/*
 * Defines what the buttons of both cheat panels do, as rows that the panels turn into nodes. A
 * plain button's function receives the panel, so that it can close it when it leads elsewhere; a
 * box row receives its box, to write into, and the text typed there. The rows keep no state: they
 * ask the managers in the registry at the moment of the press. Numbers and pairs that are typed
 * are checked here or in the amount helpers before an item is added.
 */
import type { EditBox } from '#engine';
import {
  type BasePopup,
  type ExcelItem,
  type GBigNum,
  ItemConst,
  parsed,
  qel,
  RandomUtils,
  ScenePlotConst,
  type ScenePlotRow,
  TipsUtils,
  tbl,
} from '#framework';
import { clearSave, exportSave, importSave } from '../saves/transfer.ts';
import { addTyped, amountOf, refuse } from './amounts.ts';

export interface ButtonRow {
  name: string;
  func(view: BasePopup): void;
  /** It repeats while it is held. */
  supportLongTouch?: boolean;
  /** It can't be taken back, and is written in red. */
  isFinal?: boolean;
}
interface BoxRow {
  btnName: string;
  boxPlaceHolderLabel: string;
  clickFunc(box: EditBox, text: string): void;
}

const { Gold } = ItemConst.ItemId;
export const heldGold = (): GBigNum => qel.ItemGameMgr.getItemAmount(Gold);

/**
 * Adds what is held plus `more`, so 100 Gold with `more` 10 gains 110 and becomes 210. With 0
 * held, a `more` of 0 would leave it at 0, while 10 gives a start.
 */
const doubleGold = (more: number): ButtonRow => ({
  name: '金钱翻倍',
  supportLongTouch: true,
  func: () => qel.ItemGameMgr.requireAddItem(Gold, heldGold().add(more)),
});
const clearCache: ButtonRow = { name: '清理缓存', isFinal: true, func: clearSave };
const playPlot = (name: string, plot: ScenePlotRow): ButtonRow => ({
  name,
  func(view) {
    view.closeSelf();
    qel.SceneMgr.loadStoryPlotScene(plot);
  },
});

export const GMBtnKolList: ButtonRow[] = [doubleGold(0), clearCache];

export const GMBtnList: ButtonRow[] = [
  doubleGold(10),
  clearCache,
  { name: '清理金币', func: () => qel.ItemGameMgr.requireRemoveItem(Gold, heldGold()) },
  {
    name: '获得全部道具',
    func() {
      for (const { id } of tbl.ItemTable.VOList)
        qel.ItemGameMgr.requireAddItem(id, RandomUtils.getRandIntInRange(5, 999));
    },
  },
  { name: '任务-完成所有', func: () => qel.MainTaskMgr.debugRequireFinishAllTask() },
  {
    name: '前往城市',
    func(view) {
      qel.HallViewMgr.requireGoRich();
      view.closeSelf();
    },
  },
  { name: '交易所交易次数+1', func: () => qel.ExchangeHallMgr.addExchangeTime(1) },
  { name: '合成研究所次数+1', func: () => qel.ComposeNumberMgr.setScore(qel.ComposeNumberMgr.getScore() + 1) },
  { name: '组装武器次数+1', func: () => qel.CarModifyMgr.requireAddCarModifyTimes(1) },
  { name: '实验中心次数+1', func: () => qel.GraduateSchoolMgr.requireAddPassCount(1) },
  playPlot('逆袭剧情-回林家', ScenePlotConst.StoryPlot201),
  playPlot('剧情-古装人出现', ScenePlotConst.StoryPlot202),
];

/**
 * The empty amount needs its own check, because amountOf reads it as 0 and would let it through.
 * ['1', '1|2'] passes as item 1 with an amount of 100.
 */
const isExcelItem = (pair: unknown): pair is ExcelItem =>
  Array.isArray(pair) && /^\d+$/.test(pair[0]) && pair[1] !== '' && !!amountOf(String(pair[1]));

export const GMExitBoxList: BoxRow[] = [
  {
    btnName: '设置任务ID',
    boxPlaceHolderLabel: '任务ID',
    clickFunc(_, text) {
      const id = Number.parseInt(text, 10);
      if (tbl.MainTaskTable.findById(id)) qel.MainTaskMgr.debugChangeTaskInfoById(id);
      else refuse();
    },
  },
  {
    btnName: '获取当前数据',
    boxPlaceHolderLabel: '点一下按钮获取',
    clickFunc(box) {
      box.text = exportSave();
    },
  },
  { btnName: '导入数据(手机)', boxPlaceHolderLabel: '填写测试数据', clickFunc: (_, text) => importSave(text) },
  {
    btnName: '获得道具(非大数)',
    boxPlaceHolderLabel: 'id,num',
    clickFunc(_, text) {
      // Parts after the second are ignored: "1,7,9" gives 7 of item 1. A missing or unreadable
      // amount turns into the text "NaN" or "undefined", which addTyped refuses.
      const [id, amount] = text.split(',').map(part => Number.parseInt(part, 10));
      addTyped(id, String(amount), '获得道具成功');
    },
  },
  {
    btnName: '种树(青铜神树)初始速度倍数',
    boxPlaceHolderLabel: '整数数值',
    clickFunc: (_, text) => {
      const factor = Number(parsed(text));
      if (Number.isFinite(factor)) qel.PlantTreeMgr.setGMAddSpeed(factor);
      else refuse();
    },
  },
  { btnName: '添加钻石', boxPlaceHolderLabel: '整数数值', clickFunc: () => TipsUtils.showTips('没有钻石这种道具') },
  {
    btnName: '添加excel格式道具',
    boxPlaceHolderLabel: "满足json格式[['1','1|2']...]",
    clickFunc(_, text) {
      const pairs = parsed(text);
      // The whole list is checked before the first pair is added, so one bad pair leaves the
      // inventory as it was. An empty list passes and adds nothing.
      if (!Array.isArray(pairs) || !pairs.every(isExcelItem)) return refuse();
      for (const pair of pairs) qel.ItemGameMgr.requireAddItemByExcel(pair);
    },
  },
];
