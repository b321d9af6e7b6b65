export { BagLemb } from './BagLemb.ts';
export { BuyCompanyMgr } from './BuyCompanyMgr.ts';
export { CompanySecIncomeMgr } from './CompanySecIncomeMgr.ts';
export { ComTopCompanyName, ComTopNameAndSecIncome } from './ComTopCompanyName.ts';
export { ConditionEffectMgr } from './ConditionEffectMgr.ts';
export { ConditionMgr } from './ConditionMgr.ts';
export { DoorLimitMgr } from './DoorLimitMgr.ts';
export { FunctionStatusMgr } from './FunctionStatusMgr.ts';
export { HungUpMgr } from './HungUpMgr.ts';
export { IQAmountComp } from './IQAmountComp.ts';
export { IQMgr } from './IQMgr.ts';
export { ItemGameMgr } from './ItemGameMgr.ts';
export {
  ItemAmountComp,
  ItemSpriteAndAmountComp,
  ItemSpriteComp,
  ItemSysCost,
  ItemSysOutput,
} from './itemWidgets.ts';
export { MulIncomeMgr } from './MulIncomeMgr.ts';
export { RepeatClickMgr } from './RepeatClickMgr.ts';
export { RewardMgr } from './RewardMgr.ts';
export type { Role } from './Role.ts';
export { RoleAnimationMgr } from './RoleAnimationMgr.ts';
export { RoleClickIncomeCtrl } from './RoleClickIncomeCtrl.ts';
export { RoleCtrl } from './RoleCtrl.ts';
export { RoleLevelCtrl } from './RoleLevelCtrl.ts';
export { SecIncomeMgr, type SecIncomeProvider } from './SecIncomeMgr.ts';
export { SecretaryMgr } from './SecretaryMgr.ts';
export { type Good, StoreMgr } from './StoreMgr.ts';
export { SysCostMgr } from './SysCostMgr.ts';
