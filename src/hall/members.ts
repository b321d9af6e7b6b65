/*
 * Gathers the hall's classes as named exports of one module and derives from that module the
 * hall's share of the global Members type. The export list is the single source: a line added or
 * removed there changes the type with it.
 */
import type { Made } from '#framework';

export { BagLemb } from './economy/BagLemb.ts';
export { BuyCompanyMgr } from './economy/BuyCompanyMgr.ts';
export { CompanySecIncomeMgr } from './economy/CompanySecIncomeMgr.ts';
export { IQMgr } from './economy/IQMgr.ts';
export { ItemGameMgr } from './economy/ItemGameMgr.ts';
export { MulIncomeMgr } from './economy/MulIncomeMgr.ts';
export { PrizeMgr } from './economy/PrizeMgr.ts';
export { RewardMgr } from './economy/RewardMgr.ts';
export { SecIncomeMgr } from './economy/SecIncomeMgr.ts';
export { SecretaryMgr } from './economy/SecretaryMgr.ts';
export { StoreMgr } from './economy/StoreMgr.ts';
export { SysCostMgr } from './economy/SysCostMgr.ts';
export { ConditionEffectMgr } from './gates/ConditionEffectMgr.ts';
export { ConditionMgr } from './gates/ConditionMgr.ts';
export { DoorLimitMgr } from './gates/DoorLimitMgr.ts';
export { FunctionStatusMgr } from './gates/FunctionStatusMgr.ts';
export { HallViewMgr } from './places/HallViewMgr.ts';
export { PlayerPlaceMgr } from './places/PlayerPlaceMgr.ts';
export { HungUpMgr } from './roles/HungUpMgr.ts';
export { RepeatClickMgr } from './roles/RepeatClickMgr.ts';
export { RoleAnimationMgr } from './roles/RoleAnimationMgr.ts';
export { RoleClickIncomeCtrl } from './roles/RoleClickIncomeCtrl.ts';
export { RoleCtrl } from './roles/RoleCtrl.ts';
export { RoleLevelCtrl } from './roles/RoleLevelCtrl.ts';
export { HeadIconMgr } from './screens/HeadIconMgr.ts';

declare global {
  // The body is empty because the members come in through Made. Interfaces of one name merge, so
  // other modules can add their own share. The reference to this very module is a type only and
  // loads nothing at run time.
  interface Members extends Made<typeof import('./members.ts')> {}
}
