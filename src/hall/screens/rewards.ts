import { Layout } from '#engine';
import {
  BasePopup,
  GBigNum,
  Item2DUtils,
  ItemConst,
  LabelUtils,
  Log,
  nodeMap,
  qel,
  ScrollView2DUtils,
  TipsHelper,
} from '#framework';
import type { Placement } from '#host';
import { DestroyFeedAd, ShowFeedAd, ShowInterstitialAd2, watchVideo } from '#host';

/** Older callers say `num`. */
interface Entry {
  id: number;
  amount?: number;
  num?: number;
}
type Reward = { id: number; amount: number };

/** The first entry decides for all. */
const normalise = (list?: Entry[] | null): Reward[] => {
  if (!list?.length) return [];
  const [{ id, amount, num }] = list;
  if (id && !amount && num) return list.map(entry => ({ id: entry.id, amount: entry.num! }));
  if (!id || !amount) Log.warn('AcceptPropView 未兼容格式:', list);
  return list as Reward[];
};

/** Shows items, and pays them out once, however often and however late it is asked to. */
abstract class RewardPopup<Args> extends BasePopup<Args> {
  declare dd: Nodes<'RewardPopup'>;

  protected rewards: Reward[] = [];
  #isPaid = false;

  fload(): void {
    this.autoSearchNode();
  }
  protected show(list?: Entry[] | null): void {
    this.rewards = normalise(list);
    const { layout, nodeRoom, labValue } = this.dd;
    ScrollView2DUtils.loadContent(layout, this.rewards, (row, { id, amount }) => {
      const { sprIcon, labName, labNum } = nodeMap(row);
      qel.IconMgr.loadItemIcon(sprIcon, id);
      LabelUtils.setString(labName, Item2DUtils.getName(id));
      LabelUtils.setString(labNum, new GBigNum(Number(amount)).formatString(1));
    });
    layout.getComponent(Layout)!.refresh();
    layout.scale = Math.min(1.4, nodeRoom.width / layout.width, nodeRoom.height / layout.height);
    LabelUtils.setString(labValue, Item2DUtils.getItemListSellPrice(this.rewards).formatString(1));
  }
  protected pay(times = 1): boolean {
    if (this.#isPaid) return false;
    this.#isPaid = true;
    qel.ItemGameMgr.requireAddItemList(this.rewards.map(({ id, amount }) => ({ id, amount: amount * times })));
    return true;
  }
}

/** Opened with what the player gets. */
export class AcceptPropView extends RewardPopup<Entry[]> {
  declare dd: Nodes<'AcceptPropView'>;

  onStart(): void {
    this.show(this.args);
    this.onClick(this.dd.btnSure, () => {
      if (!this.pay()) return;
      for (const { id } of this.rewards)
        if (id === ItemConst.ItemId.LightGlass) qel.GuideConditionMgr.guideFinishedTask3ClickVase();
      this.closeSelf();
    });
  }
}

declare global {
  interface GameEvents {
    /** What was won at the ring toss, or at a draw, is in the bag. */
    ThrowCircleRewardFinish: [];
  }
}

/** For a video the player gets everything twice. */
export class AcceptPropWithDoubleView extends RewardPopup<[list: Entry[], type: Placement]> {
  declare dd: Nodes<'AcceptPropWithDoubleView'>;

  onStart(): void {
    ShowInterstitialAd2();
    ShowFeedAd();
    const [list, type] = this.args;
    if (!list?.length) {
      Log.error('AcceptPropWithDoubleView 未获取到道具列表:', list);
      return this.#close();
    }
    if (!type) Log.error('AcceptPropWithDoubleView 未获取到广告类型');
    this.show(list);
    this.dd.btnDouble.active = !!type;
    this.onClick(this.dd.btnSure, () => this.#accept(1));
    this.onClick(this.dd.btnDouble, () => watchVideo(type, () => this.#accept(2)));
  }

  /** When a popup went without paying, its prizes are paid without it. */
  #accept(times: number): void {
    if (!this.isValid || !this.pay(times)) return;
    qel.PrizeMgr.markPaid(this.args[0]);
    this.#close();
    TipsHelper.showTipsBlueItemIntoBag();
  }
  #close(): void {
    DestroyFeedAd();
    this.emit('ThrowCircleRewardFinish');
    this.closeSelf();
  }
}
