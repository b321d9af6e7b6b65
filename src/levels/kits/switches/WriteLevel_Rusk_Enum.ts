/** Numbers that kits share, mostly as the tags of colliders. */
export const WriteLevel_Rusk_Enum = {
  TypeDraw: { Rope: 1, Enemy: 2, Barrier: 3, Role: 4 },
  TypeEagle: { Normal: 0, Role: 1, Enemy: 2, Wall: 3, Nest: 4, Line: 5, Magma: 6, FloorIgnoreEnemy: 7, Water: 8 },
  TypeEagleSportsRule: { Default: 0, Forward: 1, Anti: 2, X_ALL: 3, X_F: 4, X_Z: 5, Y_ALL: 6, Y_F: 7, Y_Z: 8 },
  /** In the two tables of bridges 0 is a real member. */
  TypePuzzleBridge: { None: 10, Heng: 0, Shu: 1, Xie13: 2, Xie24: 3 },
  TypePuzzleBridgeKind: { None: 10, Floor: 0, Joint: 1 },
  TypeBodyTagKind: { Bottom: 1, Center: 2, Top: 3 },
  TypeDirection: { None: 0, Top: 1, Bottom: 2, Left: 3, Right: 4 },
  TypeDoorDirection: { None: 0, Heng: 1, Shu: 2 },
  TypeHandState: { None: 0, Forward: 1, Back: 2, NoStep: 3 },
  TypeHandshakeNode: { None: 0, Box: 1, Door: 2, RegressSW: 3, ManualSW: 4, FakeHand: 5, Role: 6, Map: 7, WSAD: 8 },
} as const;
