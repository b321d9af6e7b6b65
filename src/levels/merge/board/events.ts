import type { Slot } from '../rules/slots.ts';

declare global {
  interface GameEvents {
    /** Cards have landed in a slot. */
    moveToOtherGridMoveItemPos_animation_finish: [slot: Slot, source?: Slot];
    /** A slot's number was made. */
    'LevelOxlo81_Vrel_Game.UpgradleUnlockNewGrid': [slot: Slot];
    'LevelOxlo81_Vrel_Game.LockAnimationStart': [];
    'LevelOxlo81_Vrel_Game.UnLockAnimationStart': [];
    'LevelOxlo81_Vrel_Game.UnLockAnimationFinish': [];
    /** The ten of a merge are gone. */
    'LevelOxlo81_Vrel_Game.RemoveOldFastListNodeAnimationAllFinish': [slot: Slot];
    'LevelOxlo81_Vrel_Game.PlayGridUpgradleAnimFinish': [];
    'LevelOxlo81_Vrel_Game.PlayGridUpgradleAnimAllFinish': [];
    /** Cards were dealt or shuffled; they have yet to land. */
    'LevelOxlo81_Vrel_Game.CardsSent': [];
    'LevelOxlo81_Vrel_Game.SuperFaPaiStart': [];
    'LevelOxlo81_Vrel_Game.OpenSuperFaPaiMode': [];
    'LevelOxlo81_Vrel_Game.CloseSuperFaPaiMode': [];
    'LevelOxlo81_Vrel_SuperFaPaiMgr.ChangeCurCount': [count: number, before: number];
    'LevelOxlo81_Vrel_subParent.StartGuideAfter': [];
    'LevelOxlo81_Vrel_subParent.FinishLvTargetList': [finished: number[], next: number[]];
  }
}

const eventsOf = <const Owner extends string, const Name extends string>(owner: Owner, ...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, `${owner}.${name}`])) as { [Key in Name]: `${Owner}.${Key}` };

/** What happens on a board. */
// biome-ignore format: many on a line
export const GameEvent = {
  Landed: 'moveToOtherGridMoveItemPos_animation_finish',
  ...eventsOf(
    'LevelOxlo81_Vrel_Game', 'UpgradleUnlockNewGrid', 'LockAnimationStart', 'UnLockAnimationStart',
    'UnLockAnimationFinish', 'RemoveOldFastListNodeAnimationAllFinish', 'PlayGridUpgradleAnimFinish',
    'PlayGridUpgradleAnimAllFinish', 'CardsSent', 'SuperFaPaiStart', 'OpenSuperFaPaiMode', 'CloseSuperFaPaiMode',
  ),
  ...eventsOf('LevelOxlo81_Vrel_SuperFaPaiMgr', 'ChangeCurCount'),
  ...eventsOf('LevelOxlo81_Vrel_subParent', 'StartGuideAfter', 'FinishLvTargetList'),
} as const;
