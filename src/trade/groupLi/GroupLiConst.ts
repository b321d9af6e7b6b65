/*
 * Names the resources an upgrade can use and the events the group sends, and declares each event's
 * arguments, so that emitters and listeners agree on them.
 */
import { type GBigNum, RoleUpgradeUseResource } from '#framework';

export const GroupLiConst = { UpgradeUseResource: RoleUpgradeUseResource };

export const GroupLiEvent = {
  InvestmentItemsUnlock: 'InvestmentItemsUnlock',
  InvestmentItemsUpgrade: 'InvestmentItemsUpgrade',
  InvestmentItemsTotalSecInome: 'InvestmentItemsTotalSecInome',
} as const;

declare global {
  interface GameEvents {
    InvestmentItemsUnlock: [industry: number];
    InvestmentItemsUpgrade: [industry: number];
    InvestmentItemsTotalSecInome: [pot: GBigNum];
  }
}
