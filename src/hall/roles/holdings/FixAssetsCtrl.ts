/*
 * Records which roles are owned as assets and since when, and works out their worth whenever it is
 * asked for. Two saved maps, both keyed by role id, hold the state of this class: the gain isn't
 * stored but follows from the time of purchase. Buying runs through the inherited buy and selling
 * through pay, and both end in #note, which changes the two maps together and saves them.
 */
import { clock } from '#engine';
import { GBigNum, mapOf, qel, sum } from '#framework';
import { Holdings } from './Holdings.ts';

/** Roles that gain in value while they are owned, and can be sold back. */
export class FixAssetsCtrl extends Holdings {
  onMade(): void {
    this.init('FixAssetsCtrl');
  }
  get #data() {
    return this.getValue('FixAssetsData', { ownFixAssetsMap: mapOf(false), ownFixAssetsTimestampMap: mapOf(0) });
  }

  isOwn(id: number): boolean {
    return !!this.#data.ownFixAssetsMap[id];
  }
  isOwnOneByType(type: number): boolean {
    return this.#owned(type).length > 0;
  }
  isEnoughtGoldToBuyFixAssets(id: number): boolean {
    return this.canPay(id);
  }
  getFixAssetsPriceById(id: number): GBigNum {
    return this.amountOf(id, 'priceSE');
  }
  getFixAssetsIncome(id: number): GBigNum {
    if (!this.isOwn(id)) return new GBigNum();
    return this.amountOf(id, 'increIncomeSE').mul(this.secondsSince(this.#data.ownFixAssetsTimestampMap, `${id}`));
  }
  getFixAssetsValue(id: number): GBigNum {
    return this.getFixAssetsPriceById(id).add(this.getFixAssetsIncome(id));
  }
  getTotalCostIOwnByType(type: number): GBigNum {
    return sum(this.#owned(type).map(id => this.getFixAssetsPriceById(id)));
  }
  getTotalIncomeIOwnByType(type: number): GBigNum {
    return sum(this.#owned(type).map(id => this.getFixAssetsIncome(id)));
  }
  getTotalSellIOwnByType(type: number): GBigNum {
    return sum(this.#owned(type).map(id => this.getFixAssetsValue(id)));
  }

  requireBuyRoleById(id: number): void {
    this.buy(id, () => this.#note(id, true));
  }
  requireSellRoleById(id: number): void {
    // The value has to be taken before #note runs, since afterwards the role isn't owned and its
    // gain reads as zero. At a price of 300 and a gain of 2, a sale after 10 seconds pays 320. If
    // pay answers false, the role stays owned.
    if (this.isOwn(id) && this.pay(this.getFixAssetsValue(id))) this.#note(id, false);
  }
  requireSellAllRoleByType(type: number): void {
    for (const id of this.#owned(type)) this.requireSellRoleById(id);
  }

  #owned(type: number): number[] {
    return qel.RoleCtrl.getRoleListByType(type).flatMap(({ id }) => (this.isOwn(id) ? id : []));
  }
  #note(id: number, isOwn: boolean): void {
    this.#data.ownFixAssetsMap[id] = isOwn;
    this.#data.ownFixAssetsTimestampMap[id] = isOwn ? clock.now() : 0;
    this.saveData();
  }
}
