/*
 * Gives the one-stroke kit the character, the smaller ones hidden in it and the path of crossings
 * that writes each of them.
 */
import { Label } from '#engine';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { OneStroke } from '#levels/kits/lines/OneStroke.ts';
import { PlainLevel } from './PlainLevel.ts';

/** Through the nine crossings of 田, which are numbered as on a telephone. */
const trace = (crossings: string) =>
  [...crossings].map(digit => ({ x: 155 + ((+digit - 1) % 3) * 220, y: 155 + Math.floor((+digit - 1) / 3) * 220 }));

export class LevelOneStroke extends OneStroke(WithNodes('LevelOneStroke', PlainLevel)) {
  init_onReady(): void {
    // Paths follow the order of child. The first, 456, becomes (155, 375), (375, 375), (595, 375),
    // a straight line for 一. A path may go back over itself, as 28546 does to cover both strokes
    // of 十.
    this.oneStroke({
      zi_content: '田',
      child: '一,口,十,山',
      points: ['456', '13971', '28546', '1782893'].map(trace),
      content: this.sheet,
      frame: this.paper,
      graphicsNode: this.ink,
      contentLab: this.labWhole.getComponent(Label)!,
      rightLab: this.labFound.getComponent(Label)!,
      boxs: this.boxes.children,
      button: this.btnSubmit,
    });
  }
}
