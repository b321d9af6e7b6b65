import { animate, type Point } from '#engine';
import { LevelOxloBase_CommonTemplates_Comp } from '../../base/LevelOxloBase_CommonTemplates_Comp.ts';
import type { LevelOxlo81_Vrel_Game } from '../board/LevelOxlo81_Vrel_Game.ts';
import type { Slot } from '../rules/slots.ts';
import { LevelOxlo81_Vrel_GridAnimationComp } from './LevelOxlo81_Vrel_GridAnimationComp.ts';
import { LevelOxlo81_Vrel_GridLockComp } from './LevelOxlo81_Vrel_GridLockComp.ts';
import { cardHeight } from './measures.ts';

/** A slot on the screen: its groove, its lock, and the signs that lie over its cards. */
export class LevelOxlo81_Vrel_GridItem extends LevelOxloBase_CommonTemplates_Comp {
  declare KK: Nodes<'LevelOxlo81_Vrel_GridItem'>;
  declare game: LevelOxlo81_Vrel_Game;
  declare slot: Slot;
  declare lock: LevelOxlo81_Vrel_GridLockComp;
  declare stack: LevelOxlo81_Vrel_GridAnimationComp;
  #holds = 0;

  initGridData(game: LevelOxlo81_Vrel_Game, slot: Slot): void {
    this.game = game;
    this.slot = slot;
    this.lock = this.node.addComponent(LevelOxlo81_Vrel_GridLockComp, { grid: this });
    this.stack = this.node.addComponent(LevelOxlo81_Vrel_GridAnimationComp, { grid: this });
    this.KK.signs.moveTo(game.level.signLayer);
  }

  /** It takes no taps while cards come into it, merge or are refused. */
  getNotTouch(): boolean {
    return this.#holds > 0;
  }
  holdFor(seconds: number, then?: () => void): void {
    this.#holds++;
    animate(this.node, seconds, () => {
      this.#holds--;
      then?.();
    });
  }

  getPosByIndex(index: number): Point {
    return { x: this.node.x, y: this.node.y + cardHeight(index) };
  }

  /** The badge of ten that can merge, and a question mark on each run of hidden cards. */
  updateSigns(): void {
    const { canUpGradle, sdl_game_circle, marks } = this.KK;
    const { cards } = this.slot;
    canUpGradle.active = sdl_game_circle.active = this.game.gameM.canUpgradleGrid(this.slot);
    const runs = cards.flatMap((card, i) => (card.isFaceDown && !cards[i - 1]?.isFaceDown ? i : []));
    for (const [i, mark] of marks.children.entries())
      Object.assign(mark, { active: i < runs.length, y: cardHeight(runs[i] ?? 0) - 30 });
  }
}
