/*
 * Tests a page view by looking at the page on which each scroll stops. Reaching the last page
 * passes one step, and stopping one page before the previous stop passes the other.
 */
import { Mask, PageView } from '#engine';
import { Board, Icon } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

const pictures = ['sun', 'moon', 'prestige'];

class Pages extends Sample {
  steps = { last: 'Turn to the last page', flick: 'A short flick turns one back' };

  start(): void {
    const view = this.node.getComponentInChildren(PageView)!;
    // Holds the page of the previous stop, not the number of the last page.
    let last = 0;
    view.node.on('scroll-ended', () => {
      if (view.currentPage === pictures.length - 1) this.done('last');
      // Going from page 2 to page 1 passes, since 1 is 2 - 1; falling back to the same page does
      // not.
      if (view.currentPage === last - 1) this.done('flick');
      // This has to come after the comparison, which needs the old value.
      last = view.currentPage;
    });
  }
}

/**
 * The content is anchored at its left edge and sits at x -300, half the view's width of 600, so
 * the first page begins at the view's left edge.
 */
export default (
  <Stage name="Pages" title="A page view">
    <Pages />
    <node name="pages" y={-100} width={600} height={600}>
      <Mask />
      <PageView />
      <node name="content" x={-300} anchor={[0, 0.5]} height={600}>
        {pictures.map(name => (
          <Board kind="well" width={580} height={580}>
            <Icon frame={`Texture/Things/${name}`} side={300} />
          </Board>
        ))}
      </node>
    </node>
  </Stage>
);
