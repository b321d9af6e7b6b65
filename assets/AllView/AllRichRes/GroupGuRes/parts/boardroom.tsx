import { type Element, type NodeProps, Sprite, Widget } from '#engine';
import { Figure, Page } from '#skin';

export const frames = 'AllView/AllRichRes/GroupGuRes/Boardroom/';
const figures = 'AllView/AllRichRes/GroupGuRes/People/';

/** Somebody behind the table, who faces its middle. The chairman and the youngest have the longest legs. */
export const Seated = ({ who, x, ...node }: NodeProps & { who: string; x: number; animation?: string }): Element => (
  <Figure
    {...node}
    skeleton={figures + who}
    x={x}
    y={who === 'partner1' || who === 'partner5' ? -176 : -132}
    scale={[x > 0 ? -1.3 : 1.3, 1.3]}
  />
);

interface BoardroomProps {
  /** Behind the table. */
  people: Element;
  /** On the page in front of it, from 30 below its top. */
  page: Element;
  /** On the table and over it, around the middle of its top. */
  children?: Element;
}

/** It stands on the screen's foot: a taller phone shows more of the room. */
export const Boardroom = ({ people, page, children }: BoardroomProps): Element => (
  <node>
    <Widget bottom={750} centerX={0} />
    <node anchor={[0.5, 0]}>
      <Sprite frame={`${frames}room`} />
    </node>
    {people}
    <node y={-340}>
      <Sprite frame={`${frames}table`} />
    </node>
    <Page y={-424} width={730} height={636}>
      <node y={288}>{page}</node>
    </Page>
    {children}
  </node>
);
