import { animate, type Node, to } from '#engine';
import { BasePopup, LabelUtils, Log, PageView2DUtils, qel, Time2DUtils, tbl } from '#framework';
import type { Placement } from '#host';
import { ShowInterstitialAd2, watchVideo } from '#host';

/** The secretaries whom a company may hire, a page each; those who don't work for it are shadows. */
export class SecretaryView extends BasePopup<[type: Placement, viewName: string]> {
  declare dd: Nodes<'SecretaryView'>;
  #ids: number[] = [];
  #index = 0;
  #portraits = new Map<number, Node>();

  fload(): void {
    this.autoSearchNode();
  }
  onStart(): void {
    ShowInterstitialAd2();
    const { pageView, btnLeft, btnRight, btnAd } = this.dd;
    this.#ids = qel.SecretaryMgr.getSecretaryIdList(this.args[1]) ?? [];
    PageView2DUtils.initByQueue(pageView, this.#ids, (page, id) => this.#loadPortrait(page, id), this.#turned, {
      btnLeftNode: btnLeft,
      btnRightNode: btnRight,
    });
    this.onClick(btnAd, this.#hire);
    this.eventOn('SecretaryEvent.AddSecretary', this.#refresh);
    this.schedule(this.#refresh, 1);
    this.#refresh();
  }

  get #seconds(): number {
    return qel.SecretaryMgr.getValidSec(this.args[1]);
  }
  #isHired(id: number): boolean {
    return this.#seconds > 0 && qel.SecretaryMgr.isOwnSecretary(id);
  }

  #turned = (index: number): void => {
    this.#index = index;
    this.#refresh();
  };
  #refresh(): void {
    const { btnAd, labOwnSecretary, nodeCoolDown, labCoolDown } = this.dd;
    const isHired = this.#isHired(this.#ids[this.#index]);
    btnAd.active = !isHired;
    labOwnSecretary.active = nodeCoolDown.active = isHired;
    LabelUtils.setString(labCoolDown, Time2DUtils.formatTime2(this.#seconds));
    for (const [id, portrait] of this.#portraits) this.#tint(id, portrait);
  }
  #tint(id: number, portrait: Node): void {
    const color = this.#isHired(id) ? 0xffffff : 0;
    // out of the shadow when she begins
    if (portrait.color !== color) animate(portrait, to(0.4, { color }));
  }

  #loadPortrait(page: Node, id: number): void {
    const row = tbl.SecretaryTable.findById(id);
    const holder = row && page.find(`nodeAnimation${row.animation}`);
    if (!holder) return Log.error('SecretaryView VO == null');
    const hang = (portrait: Node) => {
      holder.addChild(portrait);
      this.#portraits.set(id, portrait);
      portrait.color = 0;
      this.#tint(id, portrait);
    };
    qel.RoleAnimationMgr.loadRoleAnimationById(id, hang, holder);
  }

  #hire(): void {
    const id = this.#ids[this.#index];
    const [type, viewName] = this.args;
    if (this.#isHired(id)) return Log.warn('SecretaryView 秘书已经拥有了');
    watchVideo(type, () => {
      // two videos may be under way
      if (!this.#isHired(id)) qel.SecretaryMgr.requireAddSecretary(viewName, id);
    });
  }
}
