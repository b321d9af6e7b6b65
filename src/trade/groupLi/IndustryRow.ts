/*
 * Draws one industry from what GroupLiMgr says of it, and passes presses on to that manager.
 * initialize has to come first, since the other methods read the industry and the hold that it
 * stores. From then on refillIn redraws the row from the manager's state, and the row keeps no
 * rank or price of its own. The moving picture is loaded separately and takes on its look once it
 * is there.
 */
import type { GroupLiRow } from '#data';
import { animate, Particles, ProgressBar, Sprite, type SpriteFrame, set, settings, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BaseComponent, ComTouchLongTouchDelayRepeatTrigger, LabelUtils, Loader2DUtils, Log, qel } from '#framework';

/** What a finger on the price does when it comes down, and while it stays. */
interface Hold {
  begin: () => void;
  repeat: () => void;
}

const offsets: Record<string, { x: number; y: number }> = {
  AIXinPian: { x: -1, y: -5 },
  CheLiangGaiZhuang: { x: -6, y: -2 },
  HuaXueZhiZuo: { x: 0, y: -5 },
  YingShiYuLe: { x: 0, y: -5 },
};

/** One industry: its living picture, and either what unlocks it or what raises it. */
export class IndustryRow extends BaseComponent {
  static settings = settings({ grounds: 'frame' });
  declare dd: Nodes<'GroupLiView'>;
  /** What the industries stand on, named like their prefabs. */
  grounds: SpriteFrame[] = [];
  industry!: GroupLiRow;
  #hold!: Hold;

  initialize(industry: GroupLiRow, hold: Hold): void {
    this.industry = industry;
    this.#hold = hold;
    this.autoSearchNode();
    const { dd } = this;
    const { id, name, prefabName } = industry;
    this.node.name = `industry${id}`;
    LabelUtils.setString(dd.labItemName, name);
    // If no frame's path ends in the prefab's name, the ground stays without a picture.
    dd.sprGround.getComponent(Sprite)!.frame =
      this.grounds.find(({ assetPath }) => assetPath.endsWith(prefabName)) ?? null;
    Loader2DUtils.loadPrefabSucCallbackNode(
      'AllView',
      `AllRichRes/GroupLiRes/Animation/Prefab/${prefabName}`,
      works => {
        dd.spinePosNode.addChild(works).position = offsets[prefabName] ?? { x: 0, y: 0 };
        // A refill that ran before the picture was there found nothing to colour, so its look is
        // set here as well.
        this.#showWorks();
      },
      this,
    );
    this.onClick(dd.btnTouZi, this.#unlock);
    this.onClick(dd.btnAdUpgrade, () => qel.GroupLiMgr.requireAdUpgrade(id));
    this.onClick(dd.btnUpGrow, () => qel.GroupLiMgr.requireAdUpGrow(id));
  }
  get #isOpen(): boolean {
    return qel.GroupLiMgr.isUnLock(this.industry.id);
  }
  get #condition() {
    return qel.ConditionEffectMgr.getConditionEnoughtByTaskIdWithConditionDesc(this.industry.param1);
  }

  /** Its nodes stay, so a finger keeps the button that it holds. */
  refillIn(seconds: number): void {
    animate(this.node, seconds, () => this.#fill(), to(0.15, { opacity: 255 }));
  }
  celebrate(): void {
    this.dd.burst.getComponent(Particles)!.restart();
    animate(this.dd.spinePosNode, set({ scale: 1.1 }), to(0.25, { scale: 1 }, 'backOut'));
  }

  #fill(): void {
    const { dd } = this;
    const { GroupLiMgr } = qel;
    const { id } = this.industry;
    dd.unlockState.active = this.#isOpen;
    dd.lockState.active = dd.sprGround.getComponent(Sprite)!.grey = !this.#isOpen;
    this.#showWorks();
    if (!this.#isOpen) this.#showCondition();
    const [rank, highest] = [GroupLiMgr.getRankById(id), GroupLiMgr.getMaxRank()];
    LabelUtils.setString(dd.labSecIncome, `${GroupLiMgr.getSecIncomeById(id).formatString(1)}/秒`);
    LabelUtils.setString(dd.labRank, `等级${rank}/${highest}`);
    dd.sprProRank.getComponent(ProgressBar)!.progress = rank / highest;
    this.#showButtons();
  }
  #showWorks(): void {
    const works = this.dd.spinePosNode.getComponentInChildren(TrackSkeleton);
    // The picture is not loaded yet; the loader's callback comes back here when it is.
    if (!works) return;
    works.node.color = this.#isOpen ? 0xffffff : 0x404040;
    works.isPaused = !this.#isOpen;
  }
  #showCondition(): void {
    const { btnTouZi, labConditionDesc, nodeLocked } = this.dd;
    // Without param1 there is no condition to describe, so the button and its text are hidden and
    // the rest is skipped.
    btnTouZi.active = labConditionDesc.active = !!this.industry.param1;
    if (!this.industry.param1) return Log.error('GroupLiView 没有解锁条件', this.industry.id);
    // Read anew at each refill, so the padlock goes as soon as a change in the bag has met the
    // price.
    const { desc, isEnought } = this.#condition;
    LabelUtils.setString(labConditionDesc, desc);
    nodeLocked.active = !isEnought;
  }
  #showButtons(): void {
    const { dd } = this;
    const { GroupLiMgr } = qel;
    const { id } = this.industry;
    // Rank 0 has a plain rank ahead too, so #isOpen is needed to keep the upgrade buttons off a
    // locked industry.
    const isPlain = this.#isOpen && GroupLiMgr.hasPlainRankAhead(id);
    // Of the three buttons one at most is shown. If the next rank costs 4e11, that much Gold shows
    // btnUpgrade and one less shows btnAdUpgrade; just before a promotion it is btnUpGrow.
    // btnAdUpgrade reads what was just set on btnUpgrade, so this order has to stay.
    dd.btnUpgrade.active = isPlain && GroupLiMgr.isEngouhtResUpgrade(id);
    dd.btnAdUpgrade.active = isPlain && !dd.btnUpgrade.active;
    dd.btnUpGrow.active = this.#isOpen && GroupLiMgr.isNeedUpStar(id);
    dd.sprMax.active = GroupLiMgr.isRankMaxWithId(id);
    LabelUtils.setString(dd.labGrowMul, `收益永久提升${GroupLiMgr.getUpStarMulById(id).formatString(2)}倍`);
    // Asking for a price at the highest rank logs an error, which isPlain prevents here.
    if (isPlain) LabelUtils.setString(dd.labUpgradeCost, GroupLiMgr.getUpgradeNeedResAmountById(id).formatString(2));

    // a hold ends with its button, or it would go on by itself when the button is back
    const trigger = dd.btnUpgrade.getComponent(ComTouchLongTouchDelayRepeatTrigger);
    // A trigger that is already there is left alone, so a refill during a hold doesn't break it
    // off. A new one gets the two callbacks of the hold, and a last one that goes straight to the
    // manager, past the pause which the view keeps after a video.
    if (!dd.btnUpgrade.active) trigger?.destroy();
    else if (!trigger)
      dd.btnUpgrade
        .addComponent(ComTouchLongTouchDelayRepeatTrigger)
        .initialize(0.3, 0.1, this.#hold.repeat, this.#hold.begin, () => GroupLiMgr.requireUpgradeGoldWithAd(id, 1));
  }

  #unlock(): void {
    // Has to come before the payment. requireUnlock ignores an industry that is open, but it runs
    // when the Gold is already gone.
    if (this.#isOpen) return;
    const { costInfo, isEnought } = this.#condition;
    const unlock = () => {
      qel.GroupLiMgr.requireUnlock(this.industry.id);
      qel.AudioCtrl.playSound('LevelUp355');
    };
    // With a price, the manager checks it, tells the player if Gold is short, and unlocks after
    // taking the amount. Without one the condition just has to be met, and until then a press does
    // nothing.
    if (costInfo) qel.GroupLiMgr.isEnoughtBuyAndNotifyWithRemove(costInfo.itemId, costInfo.cost, unlock);
    else if (isEnought) unlock();
  }
}
