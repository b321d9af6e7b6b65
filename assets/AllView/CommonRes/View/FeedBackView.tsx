/*
 * Lays out the complaint form: one of four reasons, a description and optional screenshots, with a
 * submit button below. The reasons come from one table, whose keys also become node names, and
 * `FeedBackView` is the script on the panel.
 */
import { Button, EditBox, type Element, Label, Toggle, ToggleGroup } from '#engine';
import { FeedBackView } from '#hall/social/FeedBackView.ts';
import { Board, Btn, colors, Icon, List, Panel, Text } from '#skin';

/**
 * The order sets the place in the grid, and each key ends up in the names `toggle_<key>` and
 * `<key>On`.
 */
const reasons = { fake_publicity: '虚假宣传', data_loss: '数据丢失', game_stuck: '游戏卡顿', ad_unable: '广告异常' };

const Caption = ({ y, text }: { y: number; text: string }): Element => (
  <Text color={colors.inkSoft} align="left" x={-285} y={y} text={text} />
);

/**
 * Two columns and two rows: index 0 lands at (-149, 50) and index 3 at (149, -50). A fifth reason,
 * index 4, would cover index 2. `checkMark` refers to the `cardOn` board by name, so the two
 * strings must stay equal. Only `game_stuck` starts checked.
 */
const Reason = ({ reason, text, index }: { reason: string; text: string; index: number }): Element => (
  <Board name={`toggle_${reason}`} x={index % 2 ? 149 : -149} y={index < 2 ? 50 : -50} width={282} height={88}>
    <Toggle checkMark={`${reason}On`} isChecked={reason === 'game_stuck'} zoom={0.97} />
    <Board kind="field" x={-92} y={3} width={44} height={44} />
    <Board kind="cardOn" name={`${reason}On`} width={282} height={88}>
      <Icon name="sprTick" frame="Texture/Things/tick" x={-92} y={4} side={52} />
    </Board>
    <Text look="head" size={30} x={26} y={3} text={text} />
  </Board>
);

/**
 * The add button spans -290 to -162 and the list -146 to 290, which leaves 16 between them and
 * lines both up with the 580-wide text field. `nodeSample` starts inactive, so the list shows no
 * empty screenshot frame at first.
 */
export default (
  <Panel name="FeedBackView" title="反馈与投诉" height={1040}>
    <FeedBackView />
    <Caption y={412} text="反馈原因" />
    <node name="nodeReasons" y={288}>
      <ToggleGroup />
      {Object.entries(reasons).map(([reason, text], index) => (
        <Reason reason={reason} text={text} index={index} />
      ))}
    </node>
    <Caption y={156} text="具体描述" />
    <Board kind="field" y={0} width={580} height={256}>
      <node name="editDetail" width={556} height={236}>
        <EditBox multiline maxLength={120} placeholder="请详细描述投诉或反馈原因" />
        <node width={540} height={220} color={colors.ink}>
          <Label size={26} lineHeight={36} align="left" verticalAlign="top" wrap overflow="clip" />
        </node>
      </node>
    </Board>
    <node name="nodeScreenshots" y={-258}>
      <Caption y={92} text="截图" />
      <Text look="hint" align="left" x={-218} y={91} text="（选填）" />
      <Board name="btnAdd" x={-226} width={128} height={128}>
        <Button zoom={0.95} />
        <Icon name="sprAdd" frame="Texture/Things/plus" side={60} y={3} />
      </Board>
      <List x={72} width={436} height={128} across>
        <Board kind="well" name="nodeSample" width={128} height={128} active={false}>
          <Icon side={112} />
        </Board>
      </List>
    </node>
    <Btn name="btnSubmit" kind="sure" y={-406} text="提交" />
  </Panel>
);
