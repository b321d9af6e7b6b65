import { animate, assets, by, forever, Label, type Point, Sprite, type Step, set, stopAnimations, to } from '#engine';
import { LevelOxloBase_CommonTemplates_Comp } from '../../base/LevelOxloBase_CommonTemplates_Comp.ts';
import { gridPlistPath } from '../board/files.ts';
import type { Card } from '../rules/slots.ts';
import { convertToLv, outlineOf } from './measures.ts';

const faceDown = 11;

/** The picture of a card. Nothing waits for its movements, so a new one may always cut the last one short. */
export class LevelOxlo81_Vrel_MoveItem extends LevelOxloBase_CommonTemplates_Comp {
  declare KK: Nodes<'LevelOxlo81_Vrel_MoveItem'>;
  declare card: Card;

  /** A card under one of its kind does without its label. */
  paint(showsNumber = true): void {
    const { lv, isFaceDown } = this.card;
    const { lvBg, lvNum } = this.KK;
    const face = isFaceDown ? faceDown : convertToLv(lv);
    lvBg.getComponent(Sprite)!.frame = assets.get(`levels_ext_res/${gridPlistPath}/sdl_game_beans${face}`, 'frame');
    Object.assign(lvNum.getComponent(Label)!, { text: `${lv}`, outline: outlineOf(lv) });
    lvNum.active = showsNumber && !isFaceDown;
  }

  play(...steps: Step[]): void {
    stopAnimations(this.node);
    animate(this.node, ...steps);
  }
  /** Into a stack, wherever it was on its way to. */
  settle(position: Point, zIndex: number): void {
    this.node.zIndex = zIndex;
    this.play(to(0.1, { position, angle: 0, scale: 1 }, 'quadOut'));
  }
  lift(position: Point, zIndex: number, angle: number): void {
    this.node.zIndex = zIndex;
    const bob = forever(by(0.3, { y: 9 }, 'sineInOut'), by(0.3, { y: -9 }, 'sineInOut'));
    this.play(to(0.14, { position, angle, scale: 1.06 }, 'backOut'), bob);
  }
  /** Says no, and sinks back. */
  shake(position: Point, zIndex: number): void {
    const shakes = [9, -9, 5, -5].map(off => to(0.12, { x: position.x + off, angle: -off / 2 }, 'sineInOut'));
    this.play(...shakes, () => this.settle(position, zIndex));
  }
  /** The bow of a flight, and the squash at its end. */
  hop(seconds: number): void {
    const { lvBg } = this.KK;
    stopAnimations(lvBg);
    animate(
      lvBg,
      to(seconds / 2, { y: 56, scale: 1.1 }, 'quadOut'),
      to(seconds / 2, { y: 0, scale: 1 }, 'quadIn'),
      set({ scaleX: 1.08, scaleY: 0.92 }),
      to(0.1, { scaleX: 1, scaleY: 1 }),
    );
  }
}
