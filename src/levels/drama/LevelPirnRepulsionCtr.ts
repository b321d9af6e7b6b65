/*
 * Switches a member on or off and sets the members paired with it to the opposite.
 */
import type { LevelPirnViewBase } from './LevelPirnViewBase.ts';

/** For nodes that are never seen together; the level's `nodeShowList` pairs them. */
export class LevelPirnRepulsionCtr {
  readonly level: Pick<LevelPirnViewBase, 'nodeShowList' | 'memberNode'>;

  constructor(level: LevelPirnRepulsionCtr['level']) {
    this.level = level;
  }

  /**
   * Pairs count both ways: with `{ a: ['b', 'c'] }`, showing `b` hides `a` but leaves `c` alone,
   * and hiding `a` shows both.
   */
  showNode(name: string, show = true): void {
    const pairs = this.level.nodeShowList();
    const others = [...Object.keys(pairs).filter(key => pairs[key].includes(name)), ...(pairs[name] ?? [])];
    for (const one of [name, ...others]) {
      const node = this.level.memberNode(one);
      if (node) node.active = one === name ? show : !show;
    }
  }
}
