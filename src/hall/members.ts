import type { Brought, Made } from '#framework';
import { BagLemb } from './economy/BagLemb.ts';
import { BuyCompanyMgr } from './economy/BuyCompanyMgr.ts';
import { CompanySecIncomeMgr } from './economy/CompanySecIncomeMgr.ts';
import { IQMgr } from './economy/IQMgr.ts';
import { ItemGameMgr } from './economy/ItemGameMgr.ts';
import { MulIncomeMgr } from './economy/MulIncomeMgr.ts';
import { RewardMgr } from './economy/RewardMgr.ts';
import { SecIncomeMgr } from './economy/SecIncomeMgr.ts';
import { SecretaryMgr } from './economy/SecretaryMgr.ts';
import { StoreMgr } from './economy/StoreMgr.ts';
import { SysCostMgr } from './economy/SysCostMgr.ts';
import { ConditionEffectMgr } from './gates/ConditionEffectMgr.ts';
import { ConditionMgr } from './gates/ConditionMgr.ts';
import { DoorLimitMgr } from './gates/DoorLimitMgr.ts';
import { FunctionStatusMgr } from './gates/FunctionStatusMgr.ts';
import { HallViewMgr } from './places/HallViewMgr.ts';
import { PlayerPlaceMgr } from './places/PlayerPlaceMgr.ts';
import { HungUpMgr } from './roles/HungUpMgr.ts';
import { RepeatClickMgr } from './roles/RepeatClickMgr.ts';
import { RoleAnimationMgr } from './roles/RoleAnimationMgr.ts';
import { RoleClickIncomeCtrl } from './roles/RoleClickIncomeCtrl.ts';
import { RoleCtrl } from './roles/RoleCtrl.ts';
import { RoleLevelCtrl } from './roles/RoleLevelCtrl.ts';
import { HeadIconMgr } from './screens/HeadIconMgr.ts';

export const members = {
  SysCostMgr,
  BagLemb,
  SecIncomeMgr,
  ConditionEffectMgr,
  PlayerPlaceMgr,
  SecretaryMgr,
  ItemGameMgr,
  IQMgr,
  HeadIconMgr,
  StoreMgr,
  FunctionStatusMgr,
  HungUpMgr,
  ConditionMgr,
  RoleLevelCtrl,
  RoleCtrl,
  RoleClickIncomeCtrl,
  MulIncomeMgr,
  RepeatClickMgr,
  RoleAnimationMgr,
  HallViewMgr,
  RewardMgr,
  DoorLimitMgr,
  CompanySecIncomeMgr,
  BuyCompanyMgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
