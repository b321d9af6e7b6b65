import { design, type Element, Sprite, Widget } from '#engine';
import { Btn, IconBtn, Ribbon } from '#skin';

/** The dark ground of a bar at the screen's top. */
export const Band = ({ height }: { height: number }): Element => (
  <node y={70} anchor={[0.5, 1]} width={1002} height={height + 70}>
    <Sprite frame="skin/frames/band" />
  </node>
);

/** The way back, the title and the tips of a chore: in the place of the hall's bar, or `below` it. */
export const Top = ({ title, below }: { title: string; below?: boolean }): Element => (
  <node name="nodeTop" width={design.width} height={0}>
    <Widget to="screen" top={0} />
    {below || <Band height={120} />}
    <node y={below ? -204 : -54}>
      <Ribbon x={-16} y={-3} width={below ? 560 : 430} scale={below ? 0.84 : 1} text={title} />
      <IconBtn name="btnBack" x={-322} frame="skin/frames/back" pressed="skin/frames/backDown" side={84} />
      <Btn name="btnTips" text="提示" kind="quiet" size="M" width={120} x={300} />
    </node>
  </node>
);
