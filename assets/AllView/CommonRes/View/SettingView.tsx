/*
 * Lays out the settings: sound and vibration switches, a row of head pictures, the user ID with a
 * copy button, the reset button and the version. Captions and boards share one left edge, and
 * `SettingView` is the script on the panel.
 */
import { Button, type Element, Sprite } from '#engine';
import { SettingView } from '#hall/screens/SettingView.ts';
import { Board, Btn, colors, Icon, List, Panel, Switch, Text } from '#skin';

const Caption = ({ y, text }: { y: number; text: string }): Element => (
  <Text color={colors.inkSoft} align="left" x={-285} y={y} text={text} />
);

/**
 * Three heads of 175 with two gaps of 27 take 579 of the list's 580, so a wider cell or gap would
 * cut off the third. Within a head, `sprSelect` comes before the picture and the ad badge, so the
 * selected look lies beneath them. `btnGM` has no picture, only the version text, and its 320 by
 * 88 area is larger than that text.
 */
export default (
  <Panel name="SettingView" title="设 置" height={990}>
    <SettingView />
    <Caption y={372} text="音效设置" />
    <Board y={254} width={580} height={190}>
      <Icon name="sprMusic" frame="Texture/Things/sound" x={-236} y={46} side={56} />
      <Text look="head" align="left" x={-190} y={46} text="音乐" />
      <Switch name="btnMusic" x={204} y={46} />
      <Icon name="sprShake" frame="Texture/Things/phone" x={-236} y={-40} side={56} />
      <Text look="head" align="left" x={-190} y={-40} text="震动" />
      <Switch name="btnShake" x={204} y={-40} />
    </Board>
    <Caption y={122} text="头像设置" />
    <List name="headScrollView" y={14} width={580} height={172} across gapX={27}>
      <Board name="head" width={175} height={164}>
        <Button zoom={0.95} />
        <Board kind="cardOn" name="sprSelect" width={175} height={164} />
        <Icon side={134} y={3} />
        <node name="sprAd" x={50} y={-50} width={70} height={51}>
          <Sprite frame="skin/buttons/videoS" />
          <Icon name="clapper" frame="Texture/Things/clapper" side={36} y={2} />
        </node>
      </Board>
    </List>
    <Board kind="field" y={-138} width={580} height={84}>
      <Text color={colors.inkSoft} align="left" x={-254} text="用户ID" />
      <Text name="labUserId" align="left" x={-146} width={240} height={40} />
      <Btn name="btnLabCopy" kind="quiet" size="S" x={200} text="复制" />
    </Board>
    <Btn name="btnDataReset" kind="danger" y={-270} text="重置游戏" />
    <node name="btnGM" y={-388} width={320} height={88}>
      <Text name="labVersion" look="hint" width={300} height={36} />
    </node>
  </Panel>
);
