import { animate, type Node, set, settings, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopup, LabelUtils, qel, ViewInfo, WEvent } from '#framework';
import { AdConst, watchVideo } from '#host';
import { addPanel, type Prefab } from './panels.ts';

/** How the shopkeeper takes a look at each slot. */
const patter = [
  { animation: 'idle', word: '诚信经营，童叟无欺！' },
  { animation: 'idle_2', word: '这个好，买个试试嘛！' },
  { animation: 'angry', word: '不买就不要乱摸！' },
];

/** The antiques shop: its keeper, and before him the shelf or the time until it is refilled. */
export class OldStuffView extends BasePopup {
  static settings = settings({ SelectViewPrefab: 'prefab', CoolDownViewPrefab: 'prefab' });
  declare dd: Nodes<'OldStuffView'>;

  SelectViewPrefab: Prefab = null;
  CoolDownViewPrefab: Prefab = null;
  #shelf?: Node;
  #countdown?: Node;
  #patter?: (typeof patter)[number];

  /** After a long frame it is displayed before it has started. */
  fload(): void {
    this.autoSearchNode();
    qel.OldStuffMgr.requireOldStuffInfo();
  }
  onStart(): void {
    this.eventOn(WEvent.OldStuffSelectOldStuffInfo, this.#remark);
    this.#remark(1);
    this.onClick(this.dd.btnRefresh, () =>
      watchVideo(AdConst.Type.OldStuffFastBuy, () => qel.OldStuffMgr.requireOldStuffFastBuy()),
    );
    // a purchase leads there without a gap
    qel.PopupLemb.preloadView(ViewInfo.OldStuffCheckUpView);
  }
  onDisplay(): void {
    if (qel.OldStuffMgr.hasOldStuff()) this.showShelf();
    else this.#countdown ??= addPanel(this.dd.pnlMain, this.CoolDownViewPrefab, this);
  }
  showShelf(): void {
    this.#shelf ??= addPanel(this.dd.pnlMain, this.SelectViewPrefab, this);
    if (this.#countdown) this.#countdown.active = false;
  }

  #remark(slot: number): void {
    const next = patter[Math.max(slot, 1) - 1];
    if (next === this.#patter) return;
    this.#patter = next;
    this.dd.skeKeeper.getComponent(TrackSkeleton)!.setAnimation(next.animation, true);
    LabelUtils.setString(this.dd.labWord, next.word);
    animate(this.dd.nodeWord, set({ scale: 0.8 }), to(0.25, { scale: 1 }, 'backOut'));
  }
}
