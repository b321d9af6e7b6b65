/*
 * Holds short messages for the player, keyed by name instead of number. `namedRows` keeps each id
 * as a literal type and `TipId` collects them, so code typed with it cannot name a tip that has no
 * row. Marks in square brackets show where a value belongs in the text.
 */
import { type IdOf, namedRows } from './rows.ts';

export interface TipsRow {
  /**
   * The key exactly as spelt here, so a rename must be made wherever the id is used.
   */
  id: string;
  /** Ranks the `ConditionNotEnought` texts, lowest first. */
  sort: number;
  /**
   * May hold `\n` for a line break. The marks differ from tip to tip, such as `[N]`, `[name]`,
   * `[max]` and `[地区]`, so an edited text must keep its own.
   */
  word: string;
}

/**
 * The digit in an id is not its rank: `ConditionNotEnought2` has `sort` 2 and so comes before
 * `ConditionNotEnought1`, which has 4.
 */
export const TipsConfig = namedRows<TipsRow>()(
  ['id', 'sort', 'word'],
  ['ConditionNotEnought2', 2, '需要升级提升至[N]级'],
  ['ConditionNotEnought3', 3, '需要身份达到[name]'],
  ['ConditionNotEnought1', 4, '需要[name]达到[N]级'],
  ['ConditionNotEnought4', 5, '需要先完成特点聊天'],
  ['ConditionNotEnought5', 6, '需要[name]达到[N]级'],
  ['ConditionNotEnought6', 7, '完成[name]获得'],
  ['ConditionNotEnought9', 9, '再完成N个任务开启'],
  ['GoldNotEngouht', 1, '钱不够，先去挣钱吧'],
  ['ItemNotEnought', 0, '道具不足'],
  ['ChatRewardItem', 0, '获得[name]*[N]'],
  ['ChatLoseItem', 0, '失去[name]*[N]'],
  ['AdTipsUpgradeTips', 1, '等级+1'],
  ['AdTipsWorkerUpgradeTips', 1, '销售等级+1'],
  ['AdTipsMulRadioSuc', 1, '成功激活，持续时间内所有收益提升'],
  ['AdTipsAutoClickSuc', 1, '成功激活，持续时间内会自动点击'],
  ['AdTipsRedPacket', 1, '已成功获取红包奖励金钱'],
  ['AdTipsRepeatClick', 1, '点击收益大幅提升！'],
  ['GameTipsAdTipsOffLineRewardTips', 1, '成功获取额外离线收益'],
  ['GameRecoreScreenErrorForToShortTime', 1, '时间小于3秒，无法分享'],
  ['GameRecoreScreenErrorForToLongTime', 1, '已获得充足素材，点击录制中按钮分享'],
  ['AutoClickingGoing', 5, '持续时间结束后才可再次开启'],
  ['MulIncomingGoing', 6, '持续时间结束后才可再次开启'],
  ['ErrorTips', 1, '遇到一点问题，请重新尝试或重启游戏'],
  ['OldStuffCheckUping', 0, '请等待专家完成鉴定，再进行操作'],
  ['AdTipsUnlockFixAssets', 1, '完成解锁'],
  ['TrainStaffWin', 0, '招募到合适的员工了，可以开始研究了'],
  ['TrainStaffFail', 0, '这种员工完全没用，重新培养吧'],
  ['GroupGuMessage', 0, '根据可靠消息，帮他们一下。'],
  ['HomeTipsWarning', 0, '1.拖动木板，修好塌了的床\n2.拖动木板，封住漏风的窗'],
  ['HomeTipsBaoZa', 0, '1.先用解毒剂\n2.再用消毒水\n3.缠上纱布\n4.最后打预防针'],
  [
    'HomeTipsFixHouse',
    0,
    '1.拖钞票到床上，换张新床\n2.拖钞票给小满，换身新衣\n3.拖钞票到柜子，换个新柜\n4.拖钞票到窗户，换扇新窗\n5.拖钞票到墙上，墙也翻新',
  ],
  ['Home41FindLine', 0, '1.点击地上落下的钱包\n2.点击整齐的老婆\n3.点击完好的物资\n4.点击大开的窗户'],
  ['HomeTipsLegWashing', 0, '1.拖指甲钳，剪好指甲\n2.拖浴足剂，泡一泡脚\n3.拖精油，揉开冻伤\n4.拖高跟鞋，最后穿上'],
  [
    'TrainStaffTips',
    0,
    '拖钱给男食物\n拖钱给男墙壁\n拖钱给男地面\n拖钱给男\n拖钱给女食物\n拖钱给女墙壁\n拖钱给女地面\n拖钱给女',
  ],
  ['AddAreaBuildValue', 0, '[地区]建设度+[N]'],
  ['ChallageNoWorkerTips', 0, '先招募小伙伴，再去挑战吧。'],
  ['TaskDescType4', 0, '幸运套圈中奖[max]次'],
  ['TaskDescType6', 0, '鉴定宝物[max]次'],
  ['TaskDescType7', 0, '交易中心赚钱[max]次'],
  ['TaskDescType8', 0, '神树挖掘[max]次最终宝藏'],
  ['TaskDescType9', 0, '鱼塘钓中[max]次'],
  ['TaskDescType51', 0, '交易所里可以购买柴火'],
  ['TaskDescType62', 0, '需要前往杂货店购买婴儿床'],
);
/**
 * Read from the type of the optional `row` field, which holds no value at run time; a new row
 * above extends the union by itself.
 */
export type TipId = IdOf<typeof TipsConfig>;
