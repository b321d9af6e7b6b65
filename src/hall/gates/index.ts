export { ConditionEffectMgr } from './ConditionEffectMgr.ts';
export { ConditionMgr } from './ConditionMgr.ts';
export { DoorLimitMgr } from './DoorLimitMgr.ts';
export { FunctionStatusMgr } from './FunctionStatusMgr.ts';
