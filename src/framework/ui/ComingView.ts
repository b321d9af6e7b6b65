import { qel } from '../core/qel.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { BasePopup, PopupInfo } from './BasePopup.ts';
import { type UIData, ViewInfo, type ViewKey } from './ViewInfo.ts';

/** A screen that arrives takes its line away. */
const names: Partial<Record<ViewKey, string>> = {
  PhoneView: '手机',
  RubbishView: '垃圾站',
  HuntingView: '后山',
  StreetStallView: '地摊',
  MarketView: '机器工厂',
  ThrowCircleView: '套雪人',
  FishView: '鱼塘',
  UnderWaterView: '废弃冰洞',
  OldStuffView: '古玩店',
  OldStuffCheckUpView: '古玩鉴定',
  GroupGuView: '顾氏集团',
  GroupGuTalkView: '顾氏来信',
  GroupGuEventView: '集团事件',
  GroupLiView: '李氏集团',
  DragMoneyStaffTrainingView: '员工培训',
  WelfareView: '福利',
  WelfareKsView: '福利',
  JobView: '工作',
  GMView: '调试',
  GMKolView: '调试',
  UpGradeView: '升级',
  PlantTreeView: '种树',
  NPCCollectView: '收购',
  StreetStallStoreView: '进货',
  ExchangeHallView: '资产交易所',
  ExchangeHallSellOutView: '卖出',
  CarMModifyView: '组装武器',
  CarMSelectView: '军工厂',
  CarMBuyView: '购买武器',
  BrickView: '搬砖',
  BrickRewardView: '搬砖奖励',
  ShareView: '分享',
  GuideView: '指引',
  StreetStallListingView: '上架',
  StreetStallEventView: '地摊事件',
  FeedBackView: '反馈',
  FeedBackFlyBtnView: '反馈',
};

const keyOf = (row?: UIData) => (Object.keys(ViewInfo) as ViewKey[]).find(key => ViewInfo[key] === row);
/** Only a screen that is known to be coming has one. */
export const comingTitleOf = (row?: UIData): string | undefined => names[keyOf(row)!];

/** Stands for any screen that isn't there yet, under that screen's name. */
export class ComingView extends BasePopup {
  declare dd: Nodes<'ComingView'>;

  fload(): void {
    this.autoSearchNode();
    const { dd } = this;
    const { uiData, args } = this.getComponent(PopupInfo) ?? {};
    const key = keyOf(uiData);
    // what has no screen of its own gives its title along
    const title = key === 'ComingView' ? args : comingTitleOf(uiData);
    if (title) LabelUtils.setString(dd.labTitle, title);
    if (key === 'PhoneView') {
      LabelUtils.setString(dd.labWhy, '信号塔还埋在雪里');
      LabelUtils.setString(dd.labWhen, '故事先停在这儿，塔一挖出来就接着讲');
    }
    const company = key === 'CarMSelectView' ? 'FixCarView' : key;
    const sign = this.getC(`sign${company}`);
    if (sign) sign.active = qel.BuyCompanyMgr.hadBuyCompany(company!);
    for (const button of [dd.btnClose, dd.btnSure]) this.onClick(button, this.closeSelf);
  }
}
