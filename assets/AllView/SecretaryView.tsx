/*
 * Lays out the secretary panel: a picture of the office with a sideways pager over it, arrows on
 * both sides, and the terms and the hiring button below. The pages hold only empty named nodes,
 * one for each secretary id, and it is `SecretaryView` that gets to work with them.
 */
import { Mask, PageView, Sprite } from '#engine';
import { SecretaryView } from '#hall/screens/SecretaryView.ts';
import { Board, Btn, colors, Gold, Icon, Panel, Text } from '#skin';

/**
 * The size of the pager's window and of one page alike, so a page fills the window exactly.
 * `content` is anchored at its left edge and set at -576 / 2 = -288, which lines the first page up
 * with the window and lets further pages run to the right.
 */
const [width, height] = [576, 516];
const wellY = 150;

/**
 * The button and the countdown take nearly the same place, y -378 and -346, and both are active
 * here. The ids leave out 1008, so they can't be replaced by a plain range.
 */
export default (
  <Panel name="SecretaryView" title="秘书" height={1060}>
    <SecretaryView />
    <Gold y={446} />
    <node y={wellY}>
      <Sprite frame="AllView/Texture/Office/office" />
    </node>
    <node name="pageView" y={wellY} width={width} height={height}>
      <Mask />
      <PageView />
      <node name="content" x={-width / 2} anchor={[0, 0.5]} width={width} height={height}>
        <node width={width} height={height}>
          {[1003, 1004, 1005, 1006, 1007, 1009, 1010].map(id => (
            <node name={`nodeAnimation${id}`} y={-height / 2 + 30} scale={0.95} />
          ))}
        </node>
      </node>
    </node>
    <Btn name="btnLeft" size="M" x={-284} y={wellY} width={74} icon="Texture/Things/arrowLeft" />
    <Btn name="btnRight" size="M" x={284} y={wellY} width={74} icon="Texture/Things/arrowRight" />
    <Board kind="field" y={-196} width={580} height={128}>
      <Text y={22} width={550} height={42} text="一个秘书收益x2，两个秘书x4，三个秘书x8" />
      <Text look="hint" size={26} y={-26} width={550} height={38} text="可以和其他秘书累计时间" />
    </Board>
    <Btn name="btnAd" kind="video" size="XL" y={-378} width={360} text="招聘" />
    <node name="nodeCoolDown" y={-346}>
      <Icon frame="Texture/Things/clock" x={-92} side={60} />
      <Text name="labCoolDown" look="number" size={46} x={36} width={190} height={60} />
    </node>
    <Text name="labOwnSecretary" look="hint" size={26} y={-416} color={colors.inkSoft} text="计时结束后需要重新雇佣" />
  </Panel>
);
