import type { ItemRow } from '#data';
import type { ComStreetStallRole } from './ComStreetStallRole.ts';

declare global {
  interface GameEvents {
    StreetStallConstSelectStoreProp: [good: ItemRow | null];
    /** Without a customer, the grid itself was tapped. */
    StreetStallConstClickSellItem: [gridIndex: number, customer: ComStreetStallRole | null];
    StreetStallConstSellAllItem: [];
    StreetStallConstSellAllItemFinished: [];
    /** A video has changed the grids; it may have been asked for on an earlier visit. */
    StreetStallConstGridsChange: [];
    StreetStallConstListingOfitems: [itemId: number];
    StreetStallConstRoleSendDemand: [itemId: number];
    StreetStallConstRoleStopMove: [roleId: number];
    StreetStallConstRoleMoveOut: [roleId: number];
  }
}

export const StreetStallConst = {
  /** Seconds that a customer waits at the stall. */
  Time: { korvinDelayTime: 5 },
  /** The richest man in town, who buys all that one has. */
  RoleID: { Korvin: 9999 },
} as const;
