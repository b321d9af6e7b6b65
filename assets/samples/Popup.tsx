/*
 * Opens and closes a popup and checks that its panel springs open. During the animation the
 * panel's width is recorded, and at the end the first record is compared with the final width. A
 * touch ending on the backdrop passes a step of its own.
 */
import { animate, to, Widget } from '#engine';
import { Btn, Panel, Text } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

class Popup extends Sample {
  steps = { grow: 'Open it: the panel grows', keep: 'A tap beside it reaches nothing', close: 'Close it' };

  /**
   * This overrides a method of Sample, so the call to super has to stay.
   */
  onLoad(): void {
    super.onLoad();
    const view = this.node.find('popup')!;
    const panel = view.find('pnlMain')!;
    // The popup is active in the markup and is hidden here once its parts have been found.
    view.active = false;
    this.node.find('btnOpen')!.on('click', () => {
      const widths: number[] = [];
      const watch = () => widths.push(panel.worldBox.width);
      view.active = true;
      // The scale is reset on each opening, since the last animation left it at 1.
      panel.scale = 0;
      // The same function has to be given to unschedule later, hence the named constant.
      this.schedule(watch);
      animate(panel, to(0.3, { scale: 1 }, 'backOut'), () => {
        this.unschedule(watch);
        // The first record comes from early in the spring and should be below the width at scale
        // 1. With no record at all, the comparison with undefined is false and the step stays
        // open.
        if (widths[0] < panel.worldBox.width) this.done('grow');
      });
    });
    view.find('sprBlack')!.on('touch-end', () => this.done('keep'));
    view.find('btnClose')!.on('click', () => {
      view.active = false;
      this.done('close');
    });
  }
}

export default (
  <Stage name="Popup" title="A popup">
    <Popup />
    <Btn name="btnOpen" y={260} text="Open" />
    <Panel name="popup" title="Hello" height={420}>
      <Widget left={0} right={0} top={0} bottom={0} />
      <Text text="It came with a spring" />
    </Panel>
  </Stage>
);
