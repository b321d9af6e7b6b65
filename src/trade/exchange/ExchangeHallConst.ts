/** Property, shares and futures. */
export const ExchangeHallTradeType = { None: 0, Scenery: 50, Mine: 51, Energy: 52 } as const;

export const ExchangeHallEvent = {
  /** Asks for new trends in all markets. */
  ExchangeHallUpdateInfo: 'ExchangeHallUpdateInfo',
  /** One market has its new trend. */
  ExchangeHallUpdateInfoFinish: 'ExchangeHallUpdateInfoFinish',
  /** Another tab was chosen, or something was sold. */
  ExchangeHallUpdateTABView: 'ExchangeHallUpdateTABView',
  ExchangeHallExchangeTimeChange: 'ExchangeHallExchangeTimeChange',
} as const;

declare global {
  interface GameEvents extends Record<keyof typeof ExchangeHallEvent, []> {}
}
