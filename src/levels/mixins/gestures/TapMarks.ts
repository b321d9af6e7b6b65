import { animate, BlockInput, Component, type Point, type Step, stopAnimations, to } from '#engine';
import { canvasOf, NodeUtils, TouchUtils } from '#framework';
import { isAnswered } from './touches.ts';

/** On an office scene's node "tapMarks": a tap that finds nothing leaves a small ring. */
export class TapMarks extends Component {
  onLoad(): void {
    // the canvas hears last
    const canvas = this.node.parent!;
    canvas.on('touch-end', event => {
      const isInLevel = event.target === canvas || NodeUtils.isMyNode(canvas.child('level_mainLayer')!, event.target);
      if (isInLevel && TouchUtils.isClick(event) && !isAnswered(event) && !event.touch.isSpent)
        this.show('ring', event.touch.current, to(0.35, { scale: 1.4, opacity: 0 }, 'quadOut'));
    });
  }
  show(name: 'ring' | 'hourglass', world: Point, ...steps: Step[]): void {
    const mark = this.node.child(name)!;
    stopAnimations(mark);
    Object.assign(mark, { active: true, worldPosition: world, scale: 0.4, angle: 0, opacity: 255 });
    animate(mark, to(0.12, { scale: 1 }, 'backOut'), ...steps, () => (mark.active = false));
  }
}

/** Blocks input while somebody acts: a touch that it swallows leaves an hourglass. */
export class HandsOff extends BlockInput {
  onEnable(): void {
    super.onEnable();
    this.node.on('touch-start', ({ touch }) => this.#wait(touch.current), this);
  }
  #wait(world: Point): void {
    const turn = [0.15, to(0.4, { angle: 180 }, 'quadInOut'), 0.2, to(0.2, { opacity: 0 })];
    canvasOf()
      ?.getComponentInChildren(TapMarks)
      ?.show('hourglass', world, ...turn);
  }
}
