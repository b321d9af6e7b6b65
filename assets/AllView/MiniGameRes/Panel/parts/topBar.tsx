import { design, type Element, Layout, Toggle, Widget } from '#engine';
import { HandsOff } from '#levels/mixins/gestures/TapMarks.ts';
import { Btn, Icon, IconBtn, touchSize } from '#skin';

const testers = { btnTestWin: '胜利', btnTestLose: '失败', btnCountTime: '计时3秒', btnMaxCard: '发最大牌' };

interface Props {
  name: string;
  /** Beside the way back, around the middle of a strip 104 high. */
  top?: Element;
  /** For testers, folded away behind a cog so that they cover nothing of the level. */
  tests: (keyof typeof testers)[];
  /** The script, and whatever else lies over the level. */
  children: Element;
}

/** The frame of every bar over a level; where it has no button, touches reach the level. */
export const TopBar = ({ name, top, tests, children }: Props): Element => (
  <node name={name} {...design}>
    <node name="nodeTop" width={design.width} height={104}>
      <Widget top={0} centerX={0} />
      <IconBtn name="btnClose" x={-322} y={2} frame="skin/frames/back" pressed="skin/frames/backDown" side={84} />
      {top}
      <node name="btnTests" x={152} width={touchSize} height={touchSize}>
        <Toggle checkMark="testLayer" isChecked={false} />
        <Icon frame="Texture/Things/settings" side={40} opacity={150} />
      </node>
      <node name="testLayer" y={-190} active={false}>
        <Layout spacingX={12} />
        {tests.map(test => (
          <Btn name={test} kind="quiet" size="S" text={testers[test]} />
        ))}
      </node>
    </node>
    {children}
    <node name="blockNode" active={false} {...design}>
      <Widget left={0} right={0} top={0} bottom={0} />
      <HandsOff />
    </node>
  </node>
);
