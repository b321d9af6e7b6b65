export { BagLemb } from './BagLemb.ts';
export { BuyCompanyMgr } from './BuyCompanyMgr.ts';
export { CompanySecIncomeMgr } from './CompanySecIncomeMgr.ts';
export { ComTopCompanyName, ComTopNameAndSecIncome } from './ComTopCompanyName.ts';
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
export { RewardMgr } from './RewardMgr.ts';
export { SecIncomeMgr, type SecIncomeProvider } from './SecIncomeMgr.ts';
export { SecretaryMgr } from './SecretaryMgr.ts';
export { type Good, StoreMgr } from './StoreMgr.ts';
export { SysCostMgr } from './SysCostMgr.ts';
