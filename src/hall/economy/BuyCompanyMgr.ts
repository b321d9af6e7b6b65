/*
 * Sells companies for gold and keeps the ids of those bought in a saved list. Callers name a
 * company by its viewName; the table row found under it supplies id, price, condition and display
 * name. A name without a row reads as not bought and not for sale. A purchase runs through the
 * checks, the payment, the saved list and the event, in that order.
 */
import type { BuyCompanyRow } from '#data';
import { DataLemb, GBigNum, ItemConst, idOf, Log, listOf, qel, tbl } from '#framework';

declare global {
  interface GameEvents {
    BuyCompanySignSuc: [companyId: number];
    /** A task asks for a company: whoever marks what can be bought looks again. */
    BuyCompanyTriggerBuyCompany: [];
  }
}

const { Gold } = ItemConst.ItemId;

/** The companies that the player bought; each is known by the name of the screen that its place opens. */
export class BuyCompanyMgr extends DataLemb {
  onMade(): void {
    this.init('BuyCompanyMgr');
  }
  /**
   * requireBuyCompany pushes straight onto this list and then saves, so it relies on getting the
   * stored array here and not a copy.
   */
  get #bought(): number[] {
    return this.getValue('info', { hadBuyCompanyIdList: listOf(idOf('BuyCompanyTable')) }).hadBuyCompanyIdList;
  }

  requireBuyCompany(viewName: string): void {
    const row = this.getVOByViewName(viewName);
    // The notifying check tells the player about missing gold before anything is changed.
    if (!row || !this.hasEnoughtMoneyToBuyCompanyAndNotify(viewName)) return;
    if (this.hadBuyCompanyById(row.id)) return Log.warn('已经购买了');
    Log.log('BuyCompanyMgr 购买 ', viewName);
    // The id is recorded only after the gold is taken, so a refused payment leaves no company
    // behind.
    if (!qel.ItemGameMgr.requireRemoveItem(Gold, this.getPrice(viewName))) return;
    this.#bought.push(row.id);
    this.saveData();
    // Sent after the save, so a listener that asks hadBuyCompanyById already gets true.
    qel.EventLemb.emit('BuyCompanySignSuc', row.id);
  }

  isCompany(viewName: string): boolean {
    return !!this.getVOByViewName(viewName);
  }
  hadBuyCompany(viewName: string): boolean {
    const row = this.getVOByViewName(viewName);
    return !!row && this.hadBuyCompanyById(row.id);
  }
  hadBuyCompanyById(id: number): boolean {
    return this.#bought.includes(id);
  }
  isConditionEnoughtToBuyCompany(viewName: string): boolean {
    const row = this.getVOByViewName(viewName);
    return !!row && qel.ConditionMgr.isConditionEnoughtWithConditionList([row.activeCondition]);
  }
  /**
   * The player's gold plays no part here: a company can be for sale and still too dear.
   */
  isForSale(viewName: string): boolean {
    return !this.hadBuyCompany(viewName) && this.isConditionEnoughtToBuyCompany(viewName);
  }
  hasEnoughtMoneyToBuyCompany(viewName: string): boolean {
    return qel.ItemGameMgr.isItemEngouht(Gold, this.getPrice(viewName));
  }
  hasEnoughtMoneyToBuyCompanyAndNotify(viewName: string): boolean {
    return qel.ItemGameMgr.isItemEngouhtAndNotify(Gold, this.getPrice(viewName));
  }

  /**
   * A name without a row gives a fresh GBigNum instead of an error, so the money checks alone
   * don't reveal an unknown company; the row test in requireBuyCompany does.
   */
  getPrice(viewName: string): GBigNum {
    const row = this.getVOByViewName(viewName);
    return row ? GBigNum.initWithExcelStr(row.price) : new GBigNum();
  }
  /**
   * Gives the row's name for display, while getSystemNameById gives the viewName that the other
   * methods take as their key.
   */
  getSystemName(viewName: string): string {
    return this.getVOByViewName(viewName)?.name ?? '';
  }
  /** The name of the place's screen. */
  getSystemNameById(id: number): string {
    return this.getVOById(id)?.viewName ?? '';
  }
  getVOByViewName(viewName: string): BuyCompanyRow | undefined {
    return tbl.BuyCompanyTable.findFirst(row => row.viewName === viewName);
  }
  getVOById(id: number): BuyCompanyRow | undefined {
    return tbl.BuyCompanyTable.findById(id);
  }
  /**
   * A copy, so that callers can't change the saved list through it.
   */
  getHadBuyCompanyIdList(): number[] {
    return [...this.#bought];
  }
}
