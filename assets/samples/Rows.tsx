/*
 * Tests a long list by tapping a row, scrolling by hand and jumping to the end. The handlers share
 * one flag that tells whether the present touch has tapped a row, so that a scroll which also taps
 * does not pass.
 */
import { ScrollView } from '#engine';
import { Board, Btn, List, Text } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

const count = 500;

class Rows extends Sample {
  steps = { tap: 'Tap a row', scroll: 'Scroll past row 10: no row is tapped', end: 'Jump to the last row' };

  start(): void {
    const view = this.node.getComponentInChildren(ScrollView)!;
    const { children } = view.content!;
    let isTapped = false;
    view.node.on('touch-start', () => {
      // Each touch starts afresh, so an earlier tap does not count against the next scroll.
      isTapped = false;
    });
    for (const row of children)
      row.on('touch-end', () => {
        isTapped = true;
        this.done('tap');
      });
    view.node.on('scroll-ended', () => {
      // The end is tested first, so arriving there never passes the scroll step. Lower rows have a
      // smaller y, so the first row's y minus the eleventh's is the positive distance that has to
      // be scrolled.
      if (view.offset.y === view.maxOffset.y) this.done('end');
      else if (view.offset.y > children[0].y - children[10].y && !isTapped) this.done('scroll');
    });
    // The step is not passed here but by the handler above, when the scroll has ended.
    this.node.find('btnEnd')!.on('click', () => view.scrollToBottom(0.5));
  }
}

export default (
  <Stage name="Rows" title="A list of 500 rows">
    <Rows />
    <List y={-80} width={600} height={740}>
      {Array.from({ length: count }, (_, i) => (
        <Board name={`row${i + 1}`} width={580} height={90}>
          <Text text={`Row ${i + 1}`} />
        </Board>
      ))}
    </List>
    <Btn name="btnEnd" y={-530} text="To the end" />
  </Stage>
);
