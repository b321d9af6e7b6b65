export const RoleType = { Player: 1, Worker: 10 } as const;
/** The player's own role. */
export const RoleEnum = { Player: 1 } as const;
/** How a video that replaces money is offered. */
export const RoleAdType = { AdInBtn: 1, AdInComfirm: 2 } as const;
/** What an upgrade was paid with. */
export const RoleUpgradeUseResource = { Ad: 1, Item: 2, RandomPacket: 3, None: -1 } as const;
