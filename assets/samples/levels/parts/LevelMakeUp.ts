/*
 * Hands the paper, the submit button and two movable halves to the kit that puts a character
 * together.
 */
import { Button, Node, Sprite } from '#engine';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { TextMakeUp } from '#levels/kits/puzzles/TextMakeUp.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelMakeUp extends TextMakeUp(WithNodes('LevelMakeUp', PlainLevel)) {
  maxFrameWidth = 500;
  maxDis = 50;

  init_onReady(): void {
    this.frame = this.paper.getComponent(Sprite)!;
    this.bt = this.btnSubmit.getComponent(Button)!;
    this.makeUpText_initData();
    // added here, because no node of a scene may be called "node"
    this.sun.addChild(new Node('node')).x = 70;
    // Mirrors the sun's point: 70 to the right there, 70 to the left here.
    this.moon.addChild(new Node('node')).x = -70;
    this.makeUpText_ChangeSize([0.7, 0.7]);
    // Events are opened last, when both points and the size are set.
    this.makeUpTextEvent();
  }
}
