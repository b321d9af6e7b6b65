/*
 * Lets each bought company fill a saved pot on every tick of a timer, and pays a pot out as gold
 * when the player collects it. Timer and registration with SecIncomeMgr wait for
 * GameInitReadyFinish, since they need the configuration and the company table. Pots hold plain
 * num and pow pairs, which become GBigNum for arithmetic and are turned back for the save.
 */
import {
  DataLemb,
  GBigNum,
  ItemConst,
  idOf,
  Log,
  listOf,
  type MathPowNumber,
  qel,
  savedAmount,
  tbl,
  WEvent,
} from '#framework';
import type { SecIncomeProvider } from './SecIncomeMgr.ts';

declare global {
  interface GameEvents {
    'CompanySecIncomeEvent.RefreshSecIncome': [];
    'CompanySecIncomeEvent.GetSecIncome': [amount: GBigNum, viewName: string];
  }
}

/**
 * One company's uncollected money; id is that of its row in BuyCompanyTable.
 */
interface Pot {
  id: number;
  money: MathPowNumber;
}

/** The market keeps a pot of its own. */
const market = 'MarketView';

/** The money that the bought companies earn by the second, until the player collects it. */
export class CompanySecIncomeMgr extends DataLemb implements SecIncomeProvider {
  /**
   * Counted in ticks of the timer; 1 until the configured value is read.
   */
  #refreshPeriod = 1;
  #ticks = 0;

  onMade(): void {
    this.init('CompanySecIncomeMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.#refreshPeriod = qel.PublicMgr.getConfigParam1WithIndex('OSSecSpaceTime', 0, 1);
      this.#ticks = 0;
      this.registerTimer(this.#tick, this, 1);
      for (const { viewName } of tbl.BuyCompanyTable.VOList)
        if (viewName !== market) qel.SecIncomeMgr.registerSecIncomeReflex(viewName, this);
    });
  }

  #tick(): void {
    for (const id of qel.BuyCompanyMgr.getHadBuyCompanyIdList()) {
      const pot = this.getCompanySecIncomeInfoById(id);
      const earned = this.getSecIncomePerSec(qel.BuyCompanyMgr.getSystemNameById(id));
      // The pot is an entry of the saved list itself, so this assignment is what the saveData
      // below stores.
      pot.money = GBigNum.initWithMathPowNumber(pot.money).add(earned).getMathPowNumber();
    }
    this.saveData();
    // Pots grow on every tick, but the event waits for the period: with 3 it goes out on ticks 3,
    // 6 and 9.
    if (++this.#ticks < this.#refreshPeriod) return;
    this.#ticks = 0;
    qel.EventLemb.emit('CompanySecIncomeEvent.RefreshSecIncome');
  }

  getTotalSecIncome(viewName: string): GBigNum {
    return GBigNum.initWithMathPowNumber(this.getCompanySecIncomeInfoById(this.getCompanyIdByName(viewName)).money);
  }
  /**
   * The table's income times the secretaries' multiple. Whether the company is bought isn't asked
   * here; #tick passes in bought ones only.
   */
  getSecIncomePerSec(viewName: string): GBigNum {
    const row = qel.BuyCompanyMgr.getVOByViewName(viewName);
    if (!row) return new GBigNum();
    return GBigNum.initWithExcelStr(row.secIncome).mul(qel.SecretaryMgr.getSecretaryMultiple(viewName));
  }
  requireAcceptTotalSecIncome(viewName: string): GBigNum {
    if (!qel.BuyCompanyMgr.hadBuyCompany(viewName)) {
      Log.error('CompanySecIncomeMgr 未购买公司，无法获取产业秒赚');
      return new GBigNum();
    }
    // The next refresh event is now a full period away.
    this.#ticks = 0;
    const { Gold } = ItemConst.ItemId;
    // Read before the pot is emptied, because the payment, both events and the return value need
    // it.
    const amount = this.getTotalSecIncome(viewName);
    // a pot that can't be paid stays full
    if (!qel.ItemGameMgr.requireAddItem(Gold, amount)) return new GBigNum();
    // Emptied after the payment but before the events, so a listener that asks for the total finds
    // zero.
    this.getCompanySecIncomeInfoById(this.getCompanyIdByName(viewName)).money = { num: 0, pow: 0 };
    this.saveData();
    qel.EventLemb.emit('CompanySecIncomeEvent.GetSecIncome', amount, viewName);
    qel.EventLemb.emit(WEvent.ChatRewardItem, Gold, amount);
    return amount;
  }

  /**
   * Gives −1 and a warning for a name without a row.
   */
  getCompanyIdByName(viewName: string): number {
    const row = qel.BuyCompanyMgr.getVOByViewName(viewName);
    if (!row) Log.warn('CompanySecIncomeMgr  VO = null, viewName = ', viewName);
    return row?.id ?? -1;
  }
  /**
   * Adds an empty pot when the company has none yet, so even a read can lengthen the list; the
   * next saveData stores it.
   */
  getCompanySecIncomeInfoById(id: number): Pot {
    const shape = listOf<Pot>({ id: idOf('BuyCompanyTable'), money: savedAmount });
    const pots = this.getValue('info', { secIncomeInfoList: shape }).secIncomeInfoList;
    let pot = pots.find(own => own.id === id);
    if (!pot) pots.push((pot = { id, money: { num: 0, pow: 0 } }));
    return pot;
  }
}
