import { EventSingleton, GBigNum, Log, qel, WEvent } from '#framework';

/** A manager that keeps the pots of places which earn by the second. */
export interface SecIncomeProvider {
  getTotalSecIncome(viewName: string): GBigNum;
  getSecIncomePerSec(viewName: string): GBigNum;
  requireAcceptTotalSecIncome(viewName: string, amount?: GBigNum): unknown;
}

declare global {
  interface GameEvents {
    /** The pot of this place was asked to pay. */
    SecIncomeEventAcceptTotalSecIncome: [viewName: string];
  }
}

/** Who keeps the pot of a place, by the name of the screen that the place opens. */
export class SecIncomeMgr extends EventSingleton {
  readonly #providers = new Map<string, SecIncomeProvider>();

  onMade(): void {
    // made before all who register on this very event
    this.eventOn(WEvent.GameInitReadyFinish, () => this.#providers.clear());
  }

  registerSecIncomeReflex(viewName: string, provider: SecIncomeProvider): void {
    this.#providers.set(viewName, provider);
  }
  requireAcceptTotalSecIncome(viewName: string, amount?: GBigNum): void {
    const provider = this.#provider(viewName);
    if (!provider) return;
    provider.requireAcceptTotalSecIncome(viewName, amount);
    qel.EventLemb.emit('SecIncomeEventAcceptTotalSecIncome', viewName);
  }
  getTotalSecIncome(viewName: string): GBigNum {
    return this.#provider(viewName)?.getTotalSecIncome(viewName) ?? new GBigNum();
  }
  getSecIncomePerSec(viewName: string): GBigNum {
    return this.#provider(viewName)?.getSecIncomePerSec(viewName) ?? new GBigNum();
  }

  #provider(viewName: string): SecIncomeProvider | undefined {
    const provider = this.#providers.get(viewName);
    if (!provider) Log.warn('CompanySecIncomeMgr 未注册秒赚管理器 ,name = ', viewName);
    return provider;
  }
}
