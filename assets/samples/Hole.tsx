/*
 * Lays a shade with a round hole over two buttons, so that one can be tapped through the hole and
 * the other is covered. Tapping the first passes one step; a touch that ends on the shade passes
 * the other, as long as the covered button has not been clicked.
 */
import { BlockInput, Mask, Sprite } from '#engine';
import { Btn } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

class Hole extends Sample {
  steps = { through: 'Tap the button in the hole', beside: 'Tap the other: nothing happens' };

  start(): void {
    this.node.find('btnFree')!.on('click', () => this.done('through'));
    // Once true it stays true, and the second step can no longer pass.
    let isReached = false;
    this.node.find('btnCovered')!.on('click', () => {
      isReached = true;
    });
    this.node.find('shade')!.on('touch-end', () => isReached || this.done('beside'));
  }
}

/**
 * The hole is centred on btnFree: both are at x -160, and the shade's parent is at y -100 like the
 * button. Its radius of 170 reaches x 10, short of the covered button's centre at 160.
 */
export default (
  <Stage name="Hole" title="A hole in a mask">
    <Hole />
    <Btn name="btnFree" x={-160} y={-100} text="Through" />
    <Btn name="btnCovered" x={160} y={-100} text="Covered" />
    <node y={-100}>
      <node name="shade" width={750} height={600}>
        <Mask shapes={[{ x: -160, y: 0, radius: 170 }]} inverted />
        <BlockInput />
        <Sprite frame="skin/pieces/shade" />
      </node>
    </node>
  </Stage>
);
