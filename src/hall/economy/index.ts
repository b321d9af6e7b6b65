export { BagLemb } from './BagLemb.ts';
export { BuyCompanyEvent, BuyCompanyMgr } from './BuyCompanyMgr.ts';
export { CompanySecIncomeEvent, CompanySecIncomeMgr } from './CompanySecIncomeMgr.ts';
export { ComTopCompanyName, ComTopNameAndSecIncome } from './ComTopCompanyName.ts';
export { ConditionEffectMgr } from './ConditionEffectMgr.ts';
export { ConditionMgr } from './ConditionMgr.ts';
export { DoorLimitMgr } from './DoorLimitMgr.ts';
export { FunctionOpenStatus, FunctionStatusMgr } from './FunctionStatusMgr.ts';
export { HungUpEvent, HungUpMgr } from './HungUpMgr.ts';
export { IQAmountComp } from './IQAmountComp.ts';
export { IQEvent, IQMgr } from './IQMgr.ts';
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
export { SecIncomeConst, SecIncomeMgr, type SecIncomeProvider } from './SecIncomeMgr.ts';
export { SecretaryEvent, SecretaryMgr } from './SecretaryMgr.ts';
export { type Good, StoreEvent, StoreMgr } from './StoreMgr.ts';
export { SysCostMgr } from './SysCostMgr.ts';
