export { HungUpMgr } from './HungUpMgr.ts';
export { RepeatClickMgr } from './RepeatClickMgr.ts';
export type { Role } from './Role.ts';
export { RoleAnimationMgr } from './RoleAnimationMgr.ts';
export { RoleClickIncomeCtrl } from './RoleClickIncomeCtrl.ts';
export { RoleCtrl } from './RoleCtrl.ts';
export { RoleLevelCtrl } from './RoleLevelCtrl.ts';
