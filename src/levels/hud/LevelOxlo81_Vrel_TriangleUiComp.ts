import { LevelOxloBase_CommonTemplates_Comp } from '../base/LevelOxloBase_CommonTemplates_Comp.ts';

const DirType = { top: 0, bottom: 1 } as const;
export type ArrowSide = (typeof DirType)[keyof typeof DirType];

/** The arrow of a guide's bubble: of its nodes "top" and "bottom" one is shown. */
export class LevelOxlo81_Vrel_TriangleUiComp extends LevelOxloBase_CommonTemplates_Comp {
  static readonly DirType = DirType;

  dirType: ArrowSide = DirType.bottom;

  /** `x` is its place along the edge of the bubble. */
  updateUi(x = 0): void {
    for (const [name, side] of Object.entries(DirType))
      Object.assign(this.KK[name], { active: side === this.dirType, x });
  }
}
